import { useState } from 'react';
import { View } from 'react-native';
import { Text } from '@/shell/text';
import { DetailEnum } from './enums';
import { Icon } from './icon/Icon';
import { numbered, yearsTo } from './MonthPicker';
import { PickerSheet } from './PickerSheet';
import { PlainTouchable } from './PlainTouchable';
import { MonthPickerStyles } from './styles/MonthPickerStyles';
import { TopTabStrip } from './TopTabStrip';
import { WheelPicker } from './WheelPicker';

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
  const [years] = useState(() => yearsTo(date.getFullYear()));
  const [day, setDay] = useState<Day>([date.getFullYear(), date.getMonth() + 1, date.getDate()]);
  const [shown, setShown] = useState(() => dayLabel(new Date()));
  const [turned, setTurned] = useState<Day>();
  const [tab, setTab] = useState(active);

  const [year, month] = turned ?? day;
  const columns = [years, numbered(1, 12, '月'), numbered(1, new Date(year, month, 0).getDate(), '日')];

  function turn(next: Day) {
    const sameMonth = next[0] === year && next[1] === month;
    setTurned(sameMonth ? next : [next[0], next[1], 1]);
  }
  function done() {
    if (!turned) return;
    setDay(turned);
    setShown(dayLabel(new Date(turned[0], turned[1] - 1, turned[2])));
    setTurned(undefined);
    onDateChange(turned);
  }
  return (
    <View>
      <PlainTouchable style={MonthPickerStyles.datePick} onPress={() => setTurned(day)}>
        <Text style={MonthPickerStyles.dateText}>{shown}</Text>
        <Icon name="caret-down" size={14} color="#222" />
      </PlainTouchable>
      <PickerSheet visible={!!turned} title="日期选择" close={() => setTurned(undefined)} onDone={done}>
        <WheelPicker columns={columns} value={turned ?? day} onChange={(value) => turn(value as Day)} />
      </PickerSheet>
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

const dayLabel = (date: Date) => `${date.getFullYear()}年${date.getMonth() + 1}月${date.getDate()}日`;
