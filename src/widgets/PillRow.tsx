import { StyleSheet, View, type TextInputProps } from 'react-native';
import { palette } from '@/shell/palette';
import { Text, TextInput } from '@/shell/text';

interface Props extends TextInputProps {
  label: string;
  /** A narrower label, closed by a thin line. */
  divided?: boolean;
}

/** A form row with round ends. Takes the properties of a text input; its children stand after the input. */
export function PillRow({ label, divided = false, children, style, ...input }: Props) {
  return (
    <View style={styles.row}>
      <Text style={[styles.label, divided && styles.divided]}>{label}</Text>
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
    backgroundColor: '#fff',
  },
  label: { width: 80, fontSize: 16, lineHeight: 22 },
  divided: { width: 60, marginRight: 12, borderRightWidth: 1, borderColor: palette.border },
  input: { flex: 1, minWidth: 0, height: 50, fontSize: 16 },
});
