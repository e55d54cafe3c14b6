import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MerchantHomeStatistics } from '@/shell/api/app/merchant';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { UNKNOWN } from '@/widgets/data/known';
import { formatTime } from '@/widgets/data/time';
import { Card } from '@/widgets/layout/Card';
import { SectionTitle } from '@/widgets/layout/SectionTitle';

export function RankCard({ home, unknown }: { home: MerchantHomeStatistics; unknown: boolean }) {
  const { shop, totalRank, sameTotalRank } = home;
  const [today] = useState(() => formatTime(new Date(), 'yyyy-MM-dd'));
  const ranks = [
    { label: '店铺业绩排名', rank: totalRank },
    { label: '同类目店铺排名', rank: sameTotalRank || 1, params: { industryId: shop?.industryFirstId } },
  ];
  return (
    <Card style={styles.card}>
      <SectionTitle title="店铺排名" note={`更新于${today}`} />
      <View style={styles.tiles}>
        {ranks.map(({ label, rank, params }) => (
          <PlainTouchable
            key={label}
            style={styles.tile}
            onPress={() => NavigationService.navigate('StoreRanking', params)}
          >
            <Text style={styles.rank}>NO.{unknown ? UNKNOWN : rank}</Text>
            <Text style={styles.label}>{label}</Text>
          </PlainTouchable>
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, paddingTop: 4 },
  tiles: { flexDirection: 'row', gap: 12 },
  tile: { flex: 1, alignItems: 'center', gap: 4, paddingVertical: 12, borderRadius: 6, backgroundColor: '#FFF7EC' },
  rank: { fontSize: 20, lineHeight: 26, fontWeight: 'bold', color: '#F08A1D' },
  label: { lineHeight: 16, color: colors.textSecondary },
});
