import { useState } from 'react';
import { View } from 'react-native';
import { showToast } from '@/shell/dialogs';
import { TextInput } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { Icon, type IconShape } from '../icons/Icon';
import { minusIcon } from '../icons/minus';
import { plusIcon } from '../icons/plus';
import { ControlStyles } from '../styles/ControlStyles';

const look = ControlStyles.stepperStyle;

export const askForCount = () => showToast({ title: '请输入正整数', icon: 'fail' });

interface Props {
  /** Null: emptied, see `onEmpty`. */
  value: number | null;
  min?: number;
  max?: number;
  /** Gets whole numbers from `min` to `max` only; the user is told here when they type anything else. */
  onChange: (value: number) => void;
  /** With it an emptied field stays empty, for a button that must refuse it; else the count returns on leaving. */
  onEmpty?: () => void;
  disabled?: boolean;
}

/** A count with buttons for one less and one more. */
export function Stepper({ value, min = 1, max = Infinity, onChange, onEmpty, disabled = false }: Props) {
  /** The emptied field, until a new number is typed. */
  const [empty, setEmpty] = useState(false);
  const count = value ?? 0;

  const set = (next: number) => {
    setEmpty(false);
    const allowed = Math.max(min, Math.min(max, next));
    if (allowed !== value) onChange(allowed);
  };
  const type = (text: string) => {
    if (text === '' && onEmpty) onEmpty();
    else if (text === '') setEmpty(true);
    else if (/^\+?[1-9]\d*$/.test(text)) set(Number(text));
    else askForCount();
  };
  const button = (icon: IconShape, label: string, next: number, end: boolean) => (
    <PlainTouchable style={look.stepWrap} aria-label={label} disabled={disabled || end} onPress={() => set(next)}>
      <Icon icon={icon} size={14} color={disabled || end ? look.disabledStepTextColor : look.highlightStepTextColor} />
    </PlainTouchable>
  );
  return (
    <View style={look.container}>
      {button(minusIcon, '减少', count - 1, count <= min)}
      <TextInput
        aria-label="数量"
        style={[look.input, look.stepText, disabled && look.stepDisabled]}
        value={empty ? '' : String(value ?? '')}
        onChangeText={type}
        onBlur={() => setEmpty(false)}
        editable={!disabled}
        keyboardType="number-pad"
        selectTextOnFocus
      />
      {button(plusIcon, '增加', count + 1, count >= max)}
    </View>
  );
}
