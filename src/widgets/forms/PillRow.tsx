import type { ReactNode } from 'react';
import { StyleSheet, View, type TextInputProps } from 'react-native';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text, TextInput } from '@/shell/text';

interface Props extends TextInputProps {
  label: string;
  /** A narrower label, closed by a thin line. */
  divided?: boolean;
  /** Replaces the label, as a captcha does. The label still names the input. */
  cell?: ReactNode;
}

/** A form row with round ends. Takes the properties of a text input; its children follow the input. */
export function PillRow({ label, divided = false, cell, children, style, ...input }: Props) {
  return (
    <View style={styles.row}>
      <View style={[styles.cell, divided && styles.divided]}>{cell ?? <Text style={styles.label}>{label}</Text>}</View>
      <TextInput aria-label={label} {...input} style={[styles.input, style]} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 52,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: 26,
    backgroundColor: colors.surface,
  },
  cell: { width: 80, height: 22, justifyContent: 'center' },
  label: { fontSize: 16, lineHeight: 22 },
  divided: { width: 60, marginRight: 12, borderRightWidth: 1, borderColor: palette.border },
  input: { flex: 1, minWidth: 0, height: 50, fontSize: 16 },
});
