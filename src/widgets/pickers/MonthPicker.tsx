import { useState } from 'react';
import { Text } from '@/shell/text';
import { formatTime } from '../data/time';
import { caretDownIcon } from '../icons/caret-down';
import { Icon } from '../icons/Icon';
import { MonthPickerStyles } from '../styles/MonthPickerStyles';
import { DatePicker } from './DatePicker';
import { ledgerYears } from './dateWheels';

interface Props {
  /** The month shown as chosen. */
  date?: Date | null;
  /** The month counts from 1. */
  onDateChange: (picked: [year: number, month: number]) => void;
}

/** A row with the chosen month, which opens a picker of years and months. */
export function MonthPicker({ date, onDateChange }: Props) {
  // Kept from the start: choosing an earlier year must not take the later ones away.
  const [years] = useState(() => ledgerYears((date ?? new Date()).getFullYear()));
  return (
    <DatePicker
      mode="month"
      title="日期选择"
      {...years}
      value={date}
      onChange={(month) => onDateChange([month.getFullYear(), month.getMonth() + 1])}
      style={MonthPickerStyles.datePick}
    >
      <Text style={MonthPickerStyles.dateText}>{formatTime(date, 'yyyy年M月') || '选择时间'}</Text>
      <Icon icon={caretDownIcon} size={14} color="#222" />
    </DatePicker>
  );
}
