import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { LecturerRankEntry } from '@/shell/api/app/user';
import { art } from '@/shell/config';
import { priceFormat } from '@/shell/money';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { rowsOf } from '@/widgets/data/replies';
import { formatTime } from '@/widgets/data/time';
import { useLoad } from '@/widgets/hooks';
import { caretLeftIcon } from '@/widgets/icons/caret-left';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { Card } from '@/widgets/layout/Card';
import { Gradient } from '@/widgets/layout/Gradient';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { NoRows } from './NoRows';

const MEDALS = 3;

/** The lecturers of one month, by their performance. */
export function ChampionRanking() {
  const [today] = useState(() => new Date());
  /** 0 is this month, -1 the one before. */
  const [month, setMonth] = useState(0);
  const { value, ...state } = useLoad(() => api.getRankByType({ month }), [month]);
  const entries = rowsOf(value);
  const step = (by: number) => () => setMonth((shown) => Math.min(0, shown + by));

  return (
    <ScrollView style={CommonStyles.page} contentContainerStyle={styles.content}>
      <View style={styles.months}>
        <PlainTouchable style={styles.step} onPress={step(-1)}>
          <Icon icon={caretLeftIcon} size={14} />
          <Text style={styles.text}>上个月</Text>
        </PlainTouchable>
        <Text style={styles.month}>
          {formatTime(new Date(today.getFullYear(), today.getMonth() + month), 'yyyy-M')}
        </Text>
        {month < 0 && (
          <PlainTouchable style={[styles.step, styles.next]} onPress={step(1)}>
            <Text style={styles.text}>下个月</Text>
            <Icon icon={caretRightIcon} size={14} />
          </PlainTouchable>
        )}
      </View>
      {entries[0] && <Champion entry={entries[0]} />}
      <Card style={styles.ranking}>
        <View style={[styles.row, CommonStyles.between]}>
          <Text style={styles.heading}>讲师月排行榜</Text>
          <Text style={styles.heading}>业绩</Text>
        </View>
        {entries.map((entry, at) => (
          <Place key={at} entry={entry} place={at + 1} />
        ))}
        {entries.length === 0 && <NoRows state={state} />}
      </Card>
    </ScrollView>
  );
}

function Champion({ entry }: { entry: LecturerRankEntry }) {
  return (
    <Gradient colors={['#FFF3D9', '#FFDB9E']} style={styles.champion}>
      <Image source={art('no1')} style={styles.crown} />
      <View style={styles.fill}>
        <Text style={styles.gold}>月冠军</Text>
        <Text style={[styles.heading, styles.gold]} numberOfLines={1}>
          {entry.nickname}
        </Text>
      </View>
      <Text style={[styles.heading, styles.gold]}>¥{priceFormat(entry.performanceAmount)}</Text>
    </Gradient>
  );
}

function Place({ entry, place }: { entry: LecturerRankEntry; place: number }) {
  return (
    <View style={[styles.row, place > 1 && styles.line]}>
      {place <= MEDALS ? (
        <Image source={art(`key${place}`)} style={styles.medal} />
      ) : (
        <Text style={[styles.place, styles.grey]}>{String(place).padStart(2, '0')}</Text>
      )}
      <Text style={[styles.text, styles.fill]} numberOfLines={1}>
        【{entry.nickname}】
      </Text>
      <Text style={styles.text}>¥{priceFormat(entry.performanceAmount)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 40 },
  months: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 16 },
  step: { flexDirection: 'row', alignItems: 'center', width: '33.3%', height: 44, gap: 4 },
  next: { justifyContent: 'flex-end' },
  month: { width: '33.3%', fontSize: 18, fontWeight: '600', textAlign: 'center' },
  champion: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 12,
    marginTop: 12,
    paddingHorizontal: 16,
    paddingVertical: 24,
    gap: 12,
    borderRadius: 10,
  },
  crown: { width: 45, height: 35 },
  gold: { color: '#8A4B08' },
  ranking: { paddingVertical: 0 },
  heading: { fontSize: 16, lineHeight: 24, fontWeight: '600' },
  row: { flexDirection: 'row', alignItems: 'center', height: 50, gap: 8 },
  line: { borderTopWidth: 1, borderColor: palette.border },
  medal: { width: 32, height: 23 },
  place: { width: 32, fontSize: 14, fontWeight: '600', textAlign: 'center' },
  text: { fontSize: 14 },
  fill: { flex: 1 },
  grey: { color: palette.textLight },
});
