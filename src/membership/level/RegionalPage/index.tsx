import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/shell/navigation/route';
import { BannerSceneEnum, Regional, SpuTypeEnum } from '@/widgets/enums';
import { Banners } from '@/widgets/goods/Banners';
import { GoodsCard } from '@/widgets/goods/GoodsCard';
import { GoodsGrid } from '@/widgets/goods/GoodsGrid';
import { GoodsSortMenu } from '@/widgets/goods/GoodsSortMenu';
import { typeTag, type FeedRow } from '@/widgets/goods/rows';
import { useMall } from '@/widgets/goods/useMall';
import { usePinnedBar } from '@/widgets/goods/usePinnedBar';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { PrivilegeCard } from '../LevelCards';
import { patentList } from '../privileges';
import { PackageSheet } from './PackageSheet';

const privileges = [patentList.plate, patentList.direct, patentList.dividendToCome, patentList.award];

const renderItem = ({ item, index }: { item: FeedRow; index: number }) => (
  <GoodsCard
    goods={item}
    spuId={item.id}
    index={index}
    tag={item.type === SpuTypeEnum.EXCHANGE ? typeTag(item.type) : undefined}
    caption={`已兑:${item.sales}`}
  />
);

/** The membership centre: what members get, and behind its banners the packages that make one. */
export function RegionalPage({ route, navigation }: ScreenProps<'RegionalPage'>) {
  const title = route.params.type === Regional.PARTNER ? '合伙人中心' : 'VIP会员中心';
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  const [visible, setVisible] = useState(false);
  const { pinned, marker, onScroll } = usePinnedBar();
  const { info, banners, sort, feed } = useMall({
    type: SpuTypeEnum.EXCHANGE,
    bannerScene: BannerSceneEnum.VIPBANNER,
    categories: false,
    // This page sends the sort fields for the default order too.
    fields: ({ name }) => (name === 'default' ? { sortKey: name, sortType: 'desc' } : {}),
  });

  const menu = <GoodsSortMenu {...sort} hideMenu />;
  return (
    <View style={CommonStyles.page}>
      <GoodsGrid
        {...feed}
        renderItem={renderItem}
        onScroll={onScroll}
        pinnedBar={pinned && menu}
        header={
          <>
            <Banners banners={banners} onPress={() => setVisible(true)} />
            <PrivilegeCard privileges={privileges} />
            <View style={styles.menu}>{menu}</View>
            {marker}
          </>
        }
      />
      <PackageSheet info={info} visible={visible} close={() => setVisible(false)} />
    </View>
  );
}

const styles = StyleSheet.create({ menu: { marginTop: 12, marginBottom: 10 } });
