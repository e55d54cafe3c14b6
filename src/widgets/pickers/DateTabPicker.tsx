import { useState } from 'react';
import { View } from 'react-native';
import { Text } from '@/shell/text';
import { formatTime } from '../data/time';
import { DetailEnum } from '../enums';
import { caretDownIcon } from '../icons/caret-down';
import { Icon } from '../icons/Icon';
import { TopTabStrip } from '../layout/TopTabStrip';
import { MonthPickerStyles } from '../styles/MonthPickerStyles';
import { DatePicker } from './DatePicker';
import { ledgerYears } from './dateWheels';

type Day = [year: number, month: number, day: number];

interface Props {
  /** The day chosen at first. `date` and `active` are read only once. */
  date: Date;
  /** Position of the period focused at first. */
  active: number;
  onDateChange: (day: Day) => void;
  menuChange?: (position: number, period: (typeof DetailEnum)[number]) => void;
}

/** The head of a ledger: a chosen day above the periods. */
export function DateTabPicker({ date, active, onDateChange, menuChange }: Props) {
  const [first] = useState(date);
  const [today] = useState(() => new Date());
  const [picked, setPicked] = useState<Date>();
  const [tab, setTab] = useState(active);

  function pick(day: Date) {
    setPicked(day);
    onDateChange([day.getFullYear(), day.getMonth() + 1, day.getDate()]);
  }
  return (
    <View>
      <DatePicker
        mode="day"
        title="日期选择"
        {...ledgerYears(first.getFullYear())}
        value={picked ?? first}
        onChange={pick}
        restartsDay
        style={MonthPickerStyles.datePick}
      >
        <Text style={MonthPickerStyles.dateText}>{formatTime(picked ?? today, 'yyyy年M月d日')}</Text>
        <Icon icon={caretDownIcon} size={14} color="#222" />
      </DatePicker>
      <View style={MonthPickerStyles.tabBox}>
        <TopTabStrip
          tabs={DetailEnum}
          index={tab}
          focusedColor={MonthPickerStyles.text}
          indicatorColor={MonthPickerStyles.primaryText}
          onIndexChange={(position, period) => {
            setTab(position);
            menuChange?.(position, period);
          }}
        />
      </View>
    </View>
  );
}
