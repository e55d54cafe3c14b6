import type { ComponentProps } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text, TextInput } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { SwitchRow } from '@/widgets/forms/SwitchRow';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';

interface Labelled {
  label: string;
  required?: boolean;
  /** A save has found it empty. */
  flagged?: boolean;
}

export const Label = ({ label, required, flagged }: Labelled) => (
  <Text style={[styles.label, flagged && styles.red]}>
    {label}
    {required && <Text style={[styles.label, styles.red]}> *</Text>}
  </Text>
);

interface Typed extends Labelled {
  value: string;
  placeholder?: string;
  onChange: (text: string) => void;
}

export function TextField({ label, required, flagged, value, placeholder = '请输入', onChange }: Typed) {
  return (
    <View style={styles.field}>
      <View style={styles.head}>
        <Label label={label} required={required} />
        <Text style={styles.counter}>{[...value].length}/30</Text>
      </View>
      <TextInput
        multiline
        aria-label={label}
        style={styles.area}
        placeholder={placeholder}
        placeholderTextColor={flagged ? colors.invalid : colors.textHint}
        value={value}
        onChangeText={onChange}
      />
    </View>
  );
}

interface NumberProps extends Typed {
  readOnly?: boolean;
  style?: StyleProp<ViewStyle>;
  onBlur?: () => void;
}

export function NumberRow({
  label,
  required,
  flagged,
  placeholder = '请输入',
  style,
  onChange,
  ...input
}: NumberProps) {
  return (
    <View style={[styles.row, style]}>
      <Label label={label} required={required} />
      <TextInput
        {...input}
        aria-label={label}
        inputMode="decimal"
        style={[styles.number, input.readOnly && styles.grey]}
        placeholder={placeholder}
        placeholderTextColor={flagged ? colors.invalid : colors.textHint}
        onChangeText={onChange}
      />
    </View>
  );
}

interface ChoiceProps extends Labelled {
  /** Absent while nothing is chosen. */
  value?: string;
  /** Has no arrow and takes no tap. */
  fixed?: boolean;
  onPress?: () => void;
}

export function ChoiceRow({ label, required, flagged, value, fixed = false, onPress }: ChoiceProps) {
  const Row = onPress && !fixed ? PlainTouchable : View;
  const hint = flagged && value === undefined ? colors.invalid : colors.textHint;
  return (
    <Row style={styles.row} onPress={fixed ? undefined : onPress}>
      <Label label={label} required={required} />
      <Text style={[styles.value, value === undefined && { color: hint }]} numberOfLines={1}>
        {value ?? '请选择'}
      </Text>
      {!fixed && <Icon icon={caretRightIcon} size={16} color={hint} />}
    </Row>
  );
}

export const ToggleRow = ({ style, ...rest }: ComponentProps<typeof SwitchRow>) => (
  <SwitchRow {...rest} color={colors.merchant} style={[styles.toggle, style]} titleStyle={styles.label} />
);

export const Tip = ({ text }: { text: string }) => <Text style={styles.tip}>{text}</Text>;

export const Divider = () => <View style={styles.divider} />;

const styles = StyleSheet.create({
  label: { fontSize: 14, lineHeight: 20 },
  red: { color: colors.invalid },
  grey: { color: colors.textHint },
  field: { paddingTop: 12 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  counter: { color: colors.textHint },
  area: {
    height: 56,
    paddingVertical: 8,
    paddingHorizontal: 0,
    fontSize: 14,
    lineHeight: 20,
    textAlignVertical: 'top',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  number: { flex: 1, minWidth: 0, height: 40, padding: 0, fontSize: 14, textAlign: 'right' },
  value: { flex: 1, marginLeft: 24, fontSize: 14, lineHeight: 20, textAlign: 'right' },
  toggle: { minHeight: 48, paddingHorizontal: 0 },
  tip: { marginBottom: 12, lineHeight: 18, color: colors.textHint },
  divider: { height: 1, backgroundColor: palette.border },
});
