import { useState, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { dateOfParts, dateParts, dateWheels, type DateRange } from './dateWheels';
import { PickerSheet } from './PickerSheet';
import { WheelPicker } from './WheelPicker';

interface Props extends DateRange {
  /** The date that the wheels show at each opening; without it, now. */
  value?: Date | null;
  title: string;
  /** Gets the first moment of the chosen year, month, day or minute. */
  onChange: (date: Date) => void;
  /** A turn of the year or the month leads to the month's first day, instead of keeping the day. */
  restartsDay?: boolean;
  /** Of what opens the picker. */
  style?: StyleProp<ViewStyle>;
  /** What opens the picker, such as a `ListRow` without `onPress`. */
  children: ReactNode;
}

/** Chooses a date from `from` to `to`, both included. The wheels offer nothing else. */
export function DatePicker({ value, title, onChange, restartsDay = false, style, children, ...range }: Props) {
  const [wanted, setWanted] = useState<number[]>();
  const wheels = wanted && dateWheels(wanted, range);

  const start = () => setWanted(dateParts(value ?? new Date()));
  const close = () => setWanted(undefined);
  function turn(next: number[]) {
    const sameMonth = next[0] === wheels?.parts[0] && next[1] === wheels?.parts[1];
    setWanted(restartsDay && !sameMonth ? next.slice(0, 2) : next);
  }
  function done() {
    close();
    if (wheels) onChange(dateOfParts(wheels.parts));
  }
  return (
    <>
      <PlainTouchable style={style} onPress={start}>
        {children}
      </PlainTouchable>
      <PickerSheet visible={!!wheels} title={title} close={close} onDone={done}>
        {wheels && (
          <WheelPicker columns={wheels.columns} value={wheels.parts} onChange={(next) => turn(next.map(Number))} />
        )}
      </PickerSheet>
    </>
  );
}
