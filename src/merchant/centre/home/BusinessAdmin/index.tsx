import { useLayoutEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { MerchantHomeStatistics } from '@/shell/api/app/merchant';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { NewShopTypeEnum } from '@/widgets/enums';
import { useRefreshFlag } from '@/widgets/hooks';
import { useTabFigures } from '@/widgets/hooks/useTabFigures';
import { Card } from '@/widgets/layout/Card';
import { Pending } from '@/widgets/loading/Pending';
import { Retry } from '@/widgets/loading/Retry';
import { MerchantTabBar, TAB_BAR_ROOM } from '@/widgets/merchant/MerchantTabBar';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { IndicatorTiles } from '../../parts/IndicatorTiles';
import { FundCard } from './FundCard';
import { ClerksRow, ListingMenu, LocalShopMenus, ToolsMenu } from './Menus';
import { RankCard } from './RankCard';
import { ALL_TIME, SalesCard } from './SalesCard';
import { ShopHead } from './ShopHead';

const titles: Record<number, string> = {
  [NewShopTypeEnum.BUSINESS]: '门店系统',
  [NewShopTypeEnum.PRODUCER]: '商家系统',
};

/** Keeps shop and funds from the all-time reply. */
async function load(tab: number, before?: MerchantHomeStatistics | null) {
  const isTotal = tab === ALL_TIME;
  const reply = await api.getHomeStatistics({ isTotal });
  if (!reply || isTotal || !before) return reply;
  return { ...reply, shop: before.shop, tenantFundVO: before.tenantFundVO };
}

/** The merchant's home: the shop with its money and figures, and the ways to every other screen of the centre. */
export function BusinessAdmin({ navigation }: ScreenProps<'BusinessAdmin'>) {
  const fundsChanged = useRef(false);
  const { chosen, choose, figures, stale, loading, failed } = useTabFigures(
    ALL_TIME,
    async (tab: number, before?: MerchantHomeStatistics) => {
      const kept = fundsChanged.current && tab !== ALL_TIME ? await load(ALL_TIME, before) : before;
      const reply = await load(tab, kept);
      fundsChanged.current = false;
      return reply;
    },
  );
  const home = figures ?? {};
  const unknown = failed && !figures;
  const retry = () => choose(chosen);
  useRefreshFlag(() => {
    fundsChanged.current = true;
    retry();
  });

  const title = titles[home.shopType ?? -1] ?? '';
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  return (
    <View style={CommonStyles.page}>
      {loading && !figures ? (
        // The kind of shop decides which blocks there are: rendered before it is known, they would jump.
        <Pending loading failed={false} reload={retry} />
      ) : (
        <ScrollView contentContainerStyle={styles.content}>
          {unknown && <Retry style={styles.retry} onPress={retry} />}
          <ShopHead home={home} />
          <FundCard fund={home.tenantFundVO} unknown={unknown} />
          <RankCard home={home} unknown={unknown} />
          <SalesCard tab={chosen} onTab={choose} sales={home.tenantSaleStatistics} waiting={stale || unknown} />
          {home.shopType === NewShopTypeEnum.BUSINESS && <LocalShopMenus home={home} />}
          <ClerksRow />
          <ListingMenu />
          <Card style={styles.indicators}>
            <IndicatorTiles
              figures={home}
              unknown={unknown}
              yesterday="昨日"
              onPress={(selectedIndex) => NavigationService.navigate('IndicatorDetails', { selectedIndex })}
            />
          </Card>
          <ToolsMenu shopType={home.shopType} />
        </ScrollView>
      )}
      <MerchantTabBar active={0} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: TAB_BAR_ROOM },
  retry: { paddingTop: 20, paddingBottom: 8 },
  indicators: { padding: 8 },
});
