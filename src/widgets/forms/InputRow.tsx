import type { ReactNode } from 'react';
import { StyleSheet, View, type TextInputProps } from 'react-native';
import { palette } from '@/shell/palette';
import { Text, TextInput } from '@/shell/text';
import { IconButton } from '../buttons/IconButton';
import { xCircleFillIcon } from '../icons/x-circle-fill';
import { ControlStyles } from '../styles/ControlStyles';

const look = ControlStyles.inputStyle;

const keyboards = {
  text: 'default',
  password: 'default',
  phone: 'phone-pad',
  number: 'number-pad',
  /** Digits and a decimal point. */
  digit: 'decimal-pad',
} as const;

interface Props extends Omit<TextInputProps, 'value' | 'onChange' | 'onChangeText' | 'secureTextEntry'> {
  label?: string;
  labelStyle?: TextInputProps['style'];
  value: string;
  onChange: (text: string) => void;
  type?: keyof typeof keyboards;
  clearable?: boolean;
  /** Shown at the end of the row: a unit, a link, a captcha picture. */
  extra?: ReactNode;
  /** The last row of a card has no line below it. */
  last?: boolean;
}

/** A row of a form: label, input, and what belongs to it. Takes the properties of a text input too. */
export function InputRow({
  label,
  labelStyle,
  value,
  onChange,
  type = 'text',
  clearable = false,
  extra,
  last = false,
  multiline = false,
  editable = true,
  style,
  ...input
}: Props) {
  return (
    <View style={[styles.row, !last && styles.line]}>
      {!!label && <Text style={[look.text, multiline && styles.top, labelStyle]}>{label}</Text>}
      <TextInput
        aria-label={label ?? input.placeholder}
        keyboardType={keyboards[type]}
        {...input}
        value={value}
        onChangeText={onChange}
        secureTextEntry={type === 'password'}
        multiline={multiline}
        editable={editable}
        style={[look.input, multiline && styles.area, !editable && styles.fixed, style]}
      />
      {clearable && editable && value !== '' && (
        <IconButton
          icon={xCircleFillIcon}
          size={18}
          color="#c8c9cc"
          style={styles.clear}
          aria-label="清空"
          onPress={() => onChange('')}
        />
      )}
      {typeof extra === 'string' ? <Text style={styles.unit}>{extra}</Text> : extra}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52, marginLeft: 16, paddingRight: 16 },
  line: { borderBottomWidth: 1, borderColor: palette.border },
  top: { alignSelf: 'flex-start', marginTop: 15 },
  area: { height: 96, paddingVertical: 15, lineHeight: 22, textAlignVertical: 'top' },
  fixed: { color: palette.info },
  clear: { marginRight: -8 },
  unit: { marginLeft: 8, fontSize: 14, color: palette.info },
});
