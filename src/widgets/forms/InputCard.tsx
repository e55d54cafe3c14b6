import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '../layout/Card';
import { InputRow } from './InputRow';

interface Field<Name> extends Pick<ComponentProps<typeof InputRow>, 'label' | 'placeholder' | 'type'> {
  name: Name;
}

interface Props<Name extends string> {
  fields: readonly Field<Name>[];
  form: Record<Name, string>;
  onChange: (form: Record<Name, string>) => void;
  /** Rows of the caller's own, above the inputs. */
  children?: ReactNode;
}

/** The width of its labels, which lets all inputs begin on one line. */
export const LABEL_WIDTH = 100;

/** A card with one row of input for each field of a table. */
export function InputCard<Name extends string>({ fields, form, onChange, children }: Props<Name>) {
  return (
    <Card style={styles.card}>
      {children}
      {fields.map(({ name, ...row }, index) => (
        <InputRow
          {...row}
          key={name}
          labelStyle={styles.label}
          last={index === fields.length - 1}
          value={form[name]}
          onChange={(text) => onChange({ ...form, [name]: text })}
        />
      ))}
    </Card>
  );
}

/** What the inputs show of a record: numbers as strings, nothing for what it lacks. */
export const fieldTexts = <Name extends string>(
  fields: readonly Field<Name>[],
  record: Partial<Record<NoInfer<Name>, string | number | null>>,
) => Object.fromEntries(fields.map(({ name }) => [name, String(record[name] ?? '')])) as Record<Name, string>;

const styles = StyleSheet.create({ card: { padding: 0 }, label: { width: LABEL_WIDTH, marginRight: 0 } });
