import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { PickerSheet } from './PickerSheet';
import { WheelPicker } from './WheelPicker';

interface Props<Value extends string | number> {
  options: { label: string; value: Value }[];
  value?: Value | null;
  onChange: (value: Value) => void;
  onOpen?: () => void;
  title: string;
  /** Takes every turn of the wheel at once, not only what is confirmed. */
  live?: boolean;
  /** What opens the picker, such as a `ListRow` without `onPress`. */
  children: ReactNode;
}

/** Chooses one of a list of options in a sheet with a wheel. */
export function ChoicePicker<Value extends string | number>({
  options,
  value,
  onChange,
  onOpen,
  title,
  live = false,
  children,
}: Props<Value>) {
  const [open, setOpen] = useState(false);
  const [turned, setTurned] = useState(value);
  const shown = options.find((option) => option.value === turned) ?? options[0];

  const start = () => {
    setTurned(value);
    setOpen(true);
    onOpen?.();
  };
  const turn = ([next]: (string | number)[]) => {
    setTurned(next as Value);
    if (live) onChange(next as Value);
  };
  const done = () => {
    setOpen(false);
    if (shown) onChange(shown.value);
  };
  return (
    <>
      <PlainTouchable onPress={start}>{children}</PlainTouchable>
      <PickerSheet visible={open} title={title} close={() => setOpen(false)} onDone={done} live={live}>
        {shown ? (
          <WheelPicker columns={[options]} value={[shown.value]} onChange={turn} />
        ) : (
          <Text style={styles.empty}>暂无数据</Text>
        )}
      </PickerSheet>
    </>
  );
}

const styles = StyleSheet.create({
  empty: { paddingVertical: 100, fontSize: 14, lineHeight: 20, textAlign: 'center', color: palette.textLighter },
});
