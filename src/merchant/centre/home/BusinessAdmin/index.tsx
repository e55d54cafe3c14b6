import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { MerchantHomeStatistics } from '@/shell/api/app/merchant';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { NewShopTypeEnum } from '@/widgets/enums';
import { useRefreshFlag } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { Pending } from '@/widgets/loading/Pending';
import { Retry } from '@/widgets/loading/Retry';
import { MerchantTabBar, TAB_BAR_ROOM } from '@/widgets/merchant/MerchantTabBar';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { IndicatorTiles } from '../../parts/IndicatorTiles';
import { useChoice } from '../../useChoice';
import { FundCard } from './FundCard';
import { ClerksRow, ListingMenu, LocalShopMenus, ToolsMenu } from './Menus';
import { RankCard } from './RankCard';
import { SalesCard, ALL_TIME } from './SalesCard';
import { ShopHead } from './ShopHead';

const titles: Record<number, string> = {
  [NewShopTypeEnum.BUSINESS]: '门店系统',
  [NewShopTypeEnum.PRODUCER]: '商家系统',
};

/** Shop and funds stay as the reply for the shop's whole life has told them. */
async function load(tab: number, before: MerchantHomeStatistics | undefined) {
  const isTotal = tab === ALL_TIME;
  const reply = await api.getHomeStatistics({ isTotal });
  if (!reply || isTotal || !before) return reply;
  return { ...reply, shop: before.shop, tenantFundVO: before.tenantFundVO };
}

/** The merchant's home: the shop with its money and figures, and the ways to every other screen of the centre. */
export function BusinessAdmin({ navigation }: ScreenProps) {
  const { chosen, choose, figures, stale, loading, failed } = useChoice(ALL_TIME, load);
  const home = figures ?? {};
  const unknown = failed && !figures;
  const retry = () => choose(chosen);
  // Only this tab's reply renews the funds.
  useRefreshFlag(() => choose(ALL_TIME));

  const title = titles[home.shopType ?? -1] ?? '';
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  return (
    <View style={CommonStyles.page}>
      {loading && !figures ? (
        // The kind of shop decides which blocks there are: drawn before it is known, they would jump.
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
