import { StyleSheet, View } from 'react-native';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';

interface Props {
  month: Date;
  signedDays: Set<number>;
  /** Absent in other months. */
  today?: number;
}

/** The days of a month, seven to a row. The first stands in the first cell, whatever its weekday. */
export function Calendar({ month, signedDays, today }: Props) {
  const length = new Date(month.getFullYear(), month.getMonth() + 1, 0).getDate();
  return (
    <View role="list" style={styles.days}>
      {Array.from({ length }, (_, index) => index + 1).map((day) => {
        const signed = signedDays.has(day);
        return (
          <View key={day} role="listitem" aria-label={`${day}日${signed ? '已签到' : ''}`} style={styles.cell}>
            <Text style={[styles.day, signed && styles.signed]}>{day}</Text>
            {day === today && <Text style={styles.today}>今天</Text>}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  days: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '14.28%', height: 50, alignItems: 'center' },
  day: {
    width: 30,
    borderRadius: 15,
    overflow: 'hidden',
    fontSize: 14,
    lineHeight: 30,
    textAlign: 'center',
    color: palette.priceColor,
  },
  signed: { color: colors.inverse, backgroundColor: palette.primaryText },
  today: { fontSize: 10, lineHeight: 16, color: palette.textLight },
});
