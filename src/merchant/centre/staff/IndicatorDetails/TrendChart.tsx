import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors } from '@/shell/colors';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { axisOf, curveThrough } from './chart';
import { Curves } from './Curves';
import type { Trend } from './trend';

const days = [
  { day: 'today', label: '今日', color: '#207FFF' },
  { day: 'yesterday', label: '昨日', color: '#61D3B2' },
] as const;

export const CHART_HEIGHT = 220;
const TOP = 12;
const BOTTOM = CHART_HEIGHT - 28;
const RIGHT = 16;
/** The height around a point that takes its tap. */
const REACH = 40;

/** Today's curve over yesterday's. A tap on a point tells both values of its hour. */
export function TrendChart({ trend }: { trend: Trend }) {
  const width = useWindowDimensions().width - 60;
  /** Absent before the first tap, null while the card is hidden again. */
  const [picked, pick] = useState<number | null>();
  const hide = () => pick((hour) => (hour === undefined ? hour : null));

  const axis = axisOf([...trend.today, ...trend.yesterday]);
  const [least, most] = [axis[0]!, axis.at(-1)!];
  const left = 16 + String(most).length * 6;
  const hourWidth = (width - left - RIGHT) / Math.max(1, trend.today.length - 1);
  const x = (hour: number) => left + hour * hourWidth;
  const y = (value: number) => BOTTOM - ((value - least) / (most - least)) * (BOTTOM - TOP);
  const series = days
    .map((one) => ({ ...one, points: trend[one.day].map((value, hour) => ({ x: x(hour), y: y(value) })) }))
    .reverse();
  const reach = Math.min(REACH, hourWidth);
  const radius = picked == null ? 1 : 6;

  return (
    <View style={[styles.chart, { width }]}>
      {axis.map((value) => (
        <View key={value} style={[styles.grid, { top: y(value) - 7 }]}>
          <Text style={[styles.label, styles.value, { width: left }]}>{value}</Text>
          <View style={styles.line} />
        </View>
      ))}
      {trend.today.map(
        (_, hour) =>
          hour % 4 === 0 && (
            <Text key={hour} style={[styles.label, styles.hour, { left: x(hour) - 20 }]}>
              {hour}:00
            </Text>
          ),
      )}
      <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={hide}>
        <Curves
          width={width}
          height={CHART_HEIGHT}
          curves={series.map(({ points, color }) => ({ path: curveThrough(points), color }))}
        />
      </Pressable>
      {series.flatMap(({ label, color, points }) =>
        points.map((point, hour) => (
          <PlainTouchable
            key={label + hour}
            aria-label={`${label}${hour}:00`}
            style={[styles.point, { left: point.x - reach / 2, top: point.y - REACH / 2, width: reach }]}
            onPress={() => pick(hour)}
          >
            {picked !== undefined && (
              <View
                style={[
                  styles.dot,
                  { width: 2 * radius, height: 2 * radius, backgroundColor: color },
                  picked !== null && styles.outlined,
                ]}
              />
            )}
          </PlainTouchable>
        )),
      )}
      {picked != null && (
        // On the other side, where it leaves the point in view.
        <PlainTouchable style={[styles.card, x(picked) > width / 2 ? { left } : { right: RIGHT }]} onPress={hide}>
          <Text style={styles.time}>{picked}:00</Text>
          {days.map(({ day, label, color }) => (
            <DayMark key={day} color={color} text={`${label} ${trend[day][picked] ?? 0}`} />
          ))}
        </PlainTouchable>
      )}
    </View>
  );
}

const DayMark = ({ color, text }: { color: string; text: string }) => (
  <View style={styles.day}>
    <View style={[styles.mark, { backgroundColor: color }]} />
    <Text style={styles.dayText}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  chart: { height: CHART_HEIGHT, alignSelf: 'center' },
  grid: { position: 'absolute', left: 0, right: RIGHT, flexDirection: 'row', alignItems: 'center' },
  label: { fontSize: 10, lineHeight: 14, color: colors.textHint },
  value: { paddingRight: 8, textAlign: 'right' },
  line: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: '#D8D8D8' },
  hour: { position: 'absolute', top: BOTTOM + 10, width: 40, textAlign: 'center' },
  point: { position: 'absolute', height: REACH, alignItems: 'center', justifyContent: 'center' },
  dot: { borderRadius: 6 },
  outlined: { borderWidth: 2, borderColor: colors.inverse },
  card: {
    position: 'absolute',
    top: 0,
    gap: 4,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: colors.surface,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.15)',
  },
  time: { lineHeight: 16, fontWeight: '600' },
  day: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  mark: { width: 10, height: 3, borderRadius: 2 },
  dayText: { lineHeight: 16, color: colors.textSecondary },
});
