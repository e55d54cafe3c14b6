import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/shell/text';
import { parseTime } from '@/widgets/data';
import type { Edit } from '@/widgets/hooks/useDraft';
import { Card } from '@/widgets/layout/Card';
import { ListRow } from '@/widgets/lists/ListRow';
import { DatePicker } from '@/widgets/pickers/DatePicker';
import { Group } from '../parts/formParts';
import { HourSlotGrid } from './HourSlotGrid';
import { dateText, daysSummary, LAST_DAY, type Schedule, type Slot } from './schedule';
import { WeekdaySheet } from './WeekdaySheet';

export function WeekdayCard({ days, edit }: { days: number[]; edit: Edit<Schedule> }) {
  const [open, setOpen] = useState(false);
  return (
    <Group>
      <ListRow title="星期设置" extra={daysSummary(days)} last onPress={() => setOpen(true)} />
      <WeekdaySheet visible={open} close={() => setOpen(false)} days={days} onDone={(next) => edit({ days: next })} />
    </Group>
  );
}

export const DateCard = ({ text, from, onChange }: { text: string; from: Date; onChange: (text: string) => void }) => (
  <Group>
    <DatePicker
      title="选择年月"
      mode="day"
      from={from}
      to={LAST_DAY}
      value={parseTime(text)}
      onChange={(date) => onChange(dateText(date))}
    >
      <ListRow title="日期设置" extra={text} last />
    </DatePicker>
  </Group>
);

interface HoursProps {
  slots: Slot[];
  single: boolean;
  edit: Edit<Schedule>;
}

export const HoursCard = memo(function HoursCard({ slots, single, edit }: HoursProps) {
  return (
    <Card>
      <Text style={styles.title}>时间段选择</Text>
      <HourSlotGrid slots={slots} single={single} onChange={(next) => edit({ slots: next })} />
    </Card>
  );
});

const styles = StyleSheet.create({ title: { marginBottom: 12, fontSize: 16, lineHeight: 22 } });
