import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { isUnknown } from '@/widgets/data/known';
import { formatTime } from '@/widgets/data/time';
import { IndicatorList } from '@/widgets/enums';
import { useLoad } from '@/widgets/hooks';
import { useTabFigures } from '@/widgets/hooks/useTabFigures';
import { Card } from '@/widgets/layout/Card';
import { SectionTitle } from '@/widgets/layout/SectionTitle';
import { ColumnTable } from '@/widgets/lists/ColumnTable';
import { Retry } from '@/widgets/loading/Retry';
import { Carousel } from '@/widgets/media/Carousel';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { IndicatorTiles, TILE_HEIGHT } from '../../parts/IndicatorTiles';
import { loadTrend } from './trend';
import { CHART_HEIGHT, TrendChart } from './TrendChart';

const pages = [[0, 1, 2, 3, 4, 5], [6]];
const columns = [
  { title: '时段', width: 36 },
  { title: '今日', width: 32 },
  { title: '昨日', width: 32 },
];

/** The shop's indicators of today against yesterday, and one of them hour by hour. */
export function IndicatorDetails({ route }: ScreenProps<'IndicatorDetails'>) {
  const asked = Number(route.params.selectedIndex);
  return <Details key={asked} first={IndicatorList[asked] ? asked : 0} />;
}

function Details({ first }: { first: number }) {
  const [opened] = useState(() => formatTime(new Date(), 'MM/dd hh:mm:ss'));
  const home = useLoad(() => api.getHomeStatistics({ isTotal: true }), []);
  const { chosen, choose, figures, stale, failed } = useTabFigures(first, loadTrend);
  const trend = stale ? undefined : figures;
  const rows = trend?.today.map((value, hour) => [`${hour}:00-${hour}:59`, value, trend.yesterday[hour]]) ?? [];

  return (
    <ScrollView style={CommonStyles.page} contentContainerStyle={styles.content}>
      <Card style={styles.card}>
        <SectionTitle title="实时数据" note={opened} />
        <Carousel
          height={2 * TILE_HEIGHT + 16}
          start={pages.findIndex((page) => page.includes(first))}
          dots={['#E3E3E3', '#61D3B2']}
          dotsAbove={0}
          pages={pages.map((only, page) => (
            <IndicatorTiles
              key={page}
              figures={home.value}
              unknown={isUnknown(home)}
              yesterday="昨日全天"
              only={only}
              chosen={chosen}
              onPress={choose}
            />
          ))}
        />
      </Card>
      <Card style={styles.card}>
        <SectionTitle title={`${IndicatorList[chosen]}趋势`} />
        {trend ? (
          <TrendChart trend={trend} />
        ) : (
          <View style={styles.noChart}>
            {failed ? (
              <Retry style={styles.retry} onPress={() => choose(chosen)} />
            ) : (
              <ActivityIndicator color={palette.primary} />
            )}
          </View>
        )}
      </Card>
      <Card style={styles.card}>
        <SectionTitle title="详细数据" note={opened} />
        <ColumnTable columns={columns} rows={rows.reverse()} empty="" />
      </Card>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  card: { padding: 12, paddingTop: 4 },
  noChart: { height: CHART_HEIGHT, justifyContent: 'center' },
  retry: { paddingTop: 40 },
});
