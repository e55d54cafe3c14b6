import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { art, config } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { BannerSceneEnum, NavigationSceneEnum, SpuTypeEnum } from '@/widgets/enums';
import { SearchEntry } from '@/widgets/forms/SearchEntry';
import { Banners } from '@/widgets/goods/Banners';
import { CategorySheet, type Category } from '@/widgets/goods/CategorySheet';
import { CategoryStrip } from '@/widgets/goods/CategoryStrip';
import { GoodsGrid } from '@/widgets/goods/GoodsGrid';
import { IconRow } from '@/widgets/goods/IconRow';
import { useMall } from '@/widgets/goods/useMall';
import { usePinnedBar } from '@/widgets/goods/usePinnedBar';
import { BackBar } from '@/widgets/layout/BackBar';
import { RewardTicker } from '@/widgets/rewards/RewardTicker';
import { RulesLink } from '../RulesLink';
import { FreeGoodsCard } from './FreeGoodsCard';
import { SortBar, type SortItem } from './SortBar';

const ALL = '全部分类';

/** Goods whose buyers queue for a subsidy. It is a route, and also the second tab. */
export function FreeMall() {
  const { banners, navigation, categories, sort, feed } = useMall({
    type: SpuTypeEnum.NORMAL,
    bannerScene: BannerSceneEnum.FREEMALL,
    navigationScene: NavigationSceneEnum.FREEMALLNAV,
    fields: () => ({ wantPv: 1 }),
  });
  const { pinned, marker, onScroll } = usePinnedBar();
  const [tickerShown, setTickerShown] = useState(true);
  const [sheetOpen, setSheetOpen] = useState(false);
  // The category item takes the highlight without changing the order.
  const [highlighted, setHighlighted] = useState<SortItem>('default');
  const [categoryTitle, setCategoryTitle] = useState(ALL);
  const descending = sort.menuActive.flag;

  function pick(name: SortItem) {
    setHighlighted(name);
    if (name === 'filter') setSheetOpen(true);
    else sort.handleMenu({ name, flag: name === 'min_price' && name === highlighted ? !descending : true });
  }
  function narrow(category: Category, title = category.title) {
    setCategoryTitle(title);
    categories.onChange(category);
  }
  const bar = { highlighted, descending, categoryTitle, onPick: pick };

  return (
    <View style={styles.page}>
      <BackBar>
        <SearchEntry
          placeholder="搜索商品、品牌"
          onPress={() => NavigationService.navigate('ProductSearch', { type: SpuTypeEnum.NORMAL })}
        />
        <RulesLink articleId={config.freeMallId} />
        <Image source={art('detail-more')} style={styles.more} />
      </BackBar>
      <CategoryStrip {...categories} quiet onChange={(category) => narrow(category)} onMore={() => pick('filter')} />
      <GoodsGrid
        {...feed}
        onScroll={onScroll}
        pinnedBar={pinned && <SortBar {...bar} first="综合" />}
        renderItem={({ item, index }) => <FreeGoodsCard goods={item} index={index} />}
        header={
          <>
            <Banners banners={banners} />
            <IconRow items={navigation} />
            {tickerShown && <RewardTicker place="mall" style={styles.ticker} onClose={() => setTickerShown(false)} />}
            <SortBar {...bar} first="热门" />
            {marker}
          </>
        }
      />
      <CategorySheet
        {...categories}
        onChange={(category) => narrow(category, category.id === null ? ALL : undefined)}
        visible={sheetOpen}
        close={() => setSheetOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  more: { width: 21, height: 6 },
  ticker: { marginHorizontal: 14, marginTop: 16, marginBottom: 4, boxShadow: '0 1px 10px rgba(0, 0, 0, 0.07)' },
});
