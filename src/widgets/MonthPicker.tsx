import { useState } from 'react';
import { Text } from '@/shell/text';
import { Icon } from './icon/Icon';
import { PickerSheet } from './PickerSheet';
import { PlainTouchable } from './PlainTouchable';
import { MonthPickerStyles } from './styles/MonthPickerStyles';
import { WheelPicker } from './WheelPicker';

const FIRST_YEAR = 2011;

export const numbered = (from: number, to: number, unit: string) =>
  Array.from({ length: to - from + 1 }, (_, at) => ({ value: from + at, label: `${from + at}${unit}` }));

export const yearsTo = (year: number) => numbered(FIRST_YEAR, year, '年');

interface Props {
  /** The month shown as chosen. */
  date?: Date | null;
  /** The month counts from 1. */
  onDateChange: (picked: [year: number, month: number]) => void;
}

/** A row with the chosen month, which opens a picker of years and months. */
export function MonthPicker({ date, onDateChange }: Props) {
  const [today] = useState(() => new Date());
  const given = date ?? today;
  const [columns] = useState(() => [yearsTo(given.getFullYear()), numbered(1, 12, '月')]);
  const [turned, setTurned] = useState<number[]>();

  const done = () => {
    const [year = 0, month = 0] = turned!;
    setTurned(undefined);
    onDateChange([year, month]);
  };
  return (
    <>
      <PlainTouchable
        style={MonthPickerStyles.datePick}
        onPress={() => setTurned([given.getFullYear(), given.getMonth() + 1])}
      >
        <Text style={MonthPickerStyles.dateText}>
          {date ? `${date.getFullYear()}年${date.getMonth() + 1}月` : '选择时间'}
        </Text>
        <Icon name="caret-down" size={14} color="#222" />
      </PlainTouchable>
      <PickerSheet visible={!!turned} title="日期选择" close={() => setTurned(undefined)} onDone={done}>
        <WheelPicker columns={columns} value={turned ?? []} onChange={(value) => setTurned(value as number[])} />
      </PickerSheet>
    </>
  );
}
