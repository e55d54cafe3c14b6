import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSubmit } from '@/widgets/hooks';
import { Chip, Chips } from '../../form/Chips';
import { CustomChip } from '../../form/CustomChip';
import { FormSheet } from '../../form/FormSheet';
import { ChoiceRow, Label } from '../../form/rows';
import type { AttributeItem } from '../../model/draft';
import type { Form } from './useGoodsForm';

export function Attributes({ form: { draft, editOffer, needOffer } }: { form: Form }) {
  const [open, setOpen] = useState(false);
  const [show] = useSubmit(async () => setOpen(!!(await needOffer())));
  const attributes = draft.offer?.attributes ?? [];
  const summary = attributes.map(({ name, chosen }) => (chosen === undefined ? '' : `${name}:${chosen}`)).join('');
  const change = (id: number, patch: Partial<AttributeItem>) =>
    editOffer({ attributes: attributes.map((one) => (one.id === id ? { ...one, ...patch } : one)) });

  return (
    <>
      <ChoiceRow label="商品属性" fixed={draft.locked} value={summary || undefined} onPress={show} />
      <FormSheet visible={open} title="商品属性" close={() => setOpen(false)}>
        {attributes.map(({ id, name, values, chosen }) => (
          <View key={id} role="radiogroup" aria-label={name} style={styles.attribute}>
            <Label label={name} />
            <Chips>
              {values.map((value) => (
                <Chip
                  key={value}
                  role="radio"
                  text={value}
                  on={value === chosen}
                  onPress={() => change(id, { chosen: value === chosen ? '' : value })}
                />
              ))}
              <CustomChip
                title="自定义商品属性"
                offered={values}
                onAdd={(value) => change(id, { values: [...values, value] })}
              />
            </Chips>
          </View>
        ))}
      </FormSheet>
    </>
  );
}

const styles = StyleSheet.create({ attribute: { gap: 4, marginBottom: 12 } });
