import { useState } from 'react';
import { View } from 'react-native';
import { showToast } from '@/shell/dialogs';
import { TextInput } from '@/shell/text';
import { Icon } from './icon/Icon';
import { PlainTouchable } from './PlainTouchable';
import { ControlStyles } from './styles/ControlStyles';

const look = ControlStyles.stepperStyle;

interface Props {
  value: number;
  min?: number;
  max?: number;
  /** Gets whole numbers from `min` to `max` only; the user is told here when they type anything else. */
  onChange: (value: number) => void;
  disabled?: boolean;
}

/** A count with buttons for one less and one more. */
export function Stepper({ value, min = 1, max = Infinity, onChange, disabled = false }: Props) {
  /** The emptied field, until a new number is typed. */
  const [empty, setEmpty] = useState(false);

  const set = (next: number) => {
    setEmpty(false);
    const allowed = Math.max(min, Math.min(max, next));
    if (allowed !== value) onChange(allowed);
  };
  const type = (text: string) => {
    if (text === '') setEmpty(true);
    else if (/^\+?[1-9]\d*$/.test(text)) set(Number(text));
    else showToast({ title: '请输入正整数', icon: 'fail' });
  };
  const button = (name: 'minus' | 'plus', label: string, next: number, end: boolean) => (
    <PlainTouchable style={look.stepWrap} aria-label={label} disabled={disabled || end} onPress={() => set(next)}>
      <Icon name={name} size={14} color={disabled || end ? look.disabledStepTextColor : look.highlightStepTextColor} />
    </PlainTouchable>
  );
  return (
    <View style={look.container}>
      {button('minus', '减少', value - 1, value <= min)}
      <TextInput
        aria-label="数量"
        style={[look.input, look.stepText, disabled && look.stepDisabled]}
        value={empty ? '' : String(value)}
        onChangeText={type}
        onBlur={() => setEmpty(false)}
        editable={!disabled}
        keyboardType="number-pad"
        selectTextOnFocus
      />
      {button('plus', '增加', value + 1, value >= max)}
    </View>
  );
}
