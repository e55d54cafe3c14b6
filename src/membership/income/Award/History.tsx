import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { AwardHistoryEntry } from '@/shell/api/app/user';
import { priceFormat } from '@/shell/money';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { Card } from '@/widgets/layout/Card';
import { NoRows, type LoadState } from '../NoRows';

const ROW = 44;
/** The half row shows that there is more. */
const IN_SIGHT = 6.5;
/** Rows rendered beyond each edge, for a quick finger. */
const SPARE = 10;

/**
 * Thousands of winners scroll in a box of their own, so that what follows on the page stays within reach. Only the
 * visible rows are rendered: by hand, as a `FlatList` can't do that inside a page that scrolls the same way.
 */
export function History({ entries, state }: { entries: AwardHistoryEntry[]; state: LoadState }) {
  const [top, setTop] = useState(0);
  const from = Math.max(0, top - SPARE);
  return (
    <Card spacing={0} style={styles.card}>
      <View style={[styles.row, styles.head]}>
        <Text style={[styles.name, styles.grey, styles.inset]}>昵称</Text>
        <Text style={[styles.amount, styles.grey]}>金额</Text>
        <Text style={[styles.date, styles.grey]}>时间</Text>
      </View>
      <ScrollView
        nestedScrollEnabled
        style={styles.box}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setTop(Math.floor(nativeEvent.contentOffset.y / ROW))}
      >
        <View style={{ height: entries.length * ROW }}>
          {entries.slice(from, top + IN_SIGHT + SPARE).map((entry, at) => (
            <Winner key={from + at} entry={entry} index={from + at} />
          ))}
        </View>
      </ScrollView>
      {entries.length === 0 && <NoRows state={state} />}
    </Card>
  );
}

function Winner({ entry: { userNickname, award, date }, index }: { entry: AwardHistoryEntry; index: number }) {
  return (
    <View role="row" style={[styles.row, styles.placed, { top: index * ROW }, index > 0 && styles.line]}>
      <Text style={[styles.position, styles.grey]}>{index + 1}</Text>
      <Text style={styles.name} numberOfLines={1}>
        {userNickname}
      </Text>
      <Text style={styles.amount}>¥{priceFormat(award)}</Text>
      <Text style={styles.date}>{String(date ?? '').replaceAll('-', '/')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 8 },
  box: { maxHeight: IN_SIGHT * ROW },
  row: { flexDirection: 'row', alignItems: 'center', height: ROW, paddingHorizontal: 8, gap: 4 },
  placed: { position: 'absolute', left: 0, right: 0 },
  head: { height: 40, borderRadius: 6, backgroundColor: palette.bgColor },
  line: { borderTopWidth: 1, borderColor: palette.border },
  position: { minWidth: 16 },
  inset: { paddingLeft: 20 },
  name: { flex: 1 },
  amount: { minWidth: '25%', textAlign: 'center' },
  date: { minWidth: '38%', textAlign: 'right' },
  grey: { color: palette.textLight },
});
