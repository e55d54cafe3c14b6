import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HomeInfo } from '@/shell/api/app/home';
import type { FlashSaleReply } from '@/shell/api/app/product';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { CustomPageRenderer } from '@/widgets/blocks/CustomPageRenderer';
import { readBlocks } from '@/widgets/blocks/readBlocks';
import { BannerSceneEnum, NavigationSceneEnum } from '@/widgets/enums';
import { Banners } from '@/widgets/goods/Banners';
import { IconRow } from '@/widgets/goods/IconRow';
import { FlashSaleStrip } from './FlashSaleStrip';
import { followLink } from './followLink';
import { GoodsStrip } from './GoodsStrip';
import { SearchBar } from './SearchBar';

interface Props {
  info: HomeInfo;
  flashSale: FlashSaleReply | null | undefined;
}

/** Everything above the feed. It doesn't re-render with every page of goods. */
export const HomeTop = memo(function HomeTop({ info, flashSale }: Props) {
  const { bannerList, navigationList, customData, zoneVO: zone } = info;
  const blocks = readBlocks(customData?.customPageDataList);
  return (
    <>
      <View style={styles.ground}>
        <SearchBar />
        <Banners
          banners={bannerList?.filter(({ scene }) => scene === BannerSceneEnum.HOME) ?? []}
          onPress={followLink}
        />
        <IconRow
          items={navigationList?.filter(({ scene }) => scene === NavigationSceneEnum.HOME) ?? []}
          onPress={followLink}
        />
      </View>
      <FlashSaleStrip sale={flashSale} />
      {blocks.length > 0 && <CustomPageRenderer tableData={blocks} customPage={customData?.customPage ?? {}} />}
      {!!zone?.id && (
        <GoodsStrip
          title={zone.title}
          goods={zone.zoneSpuVOList ?? []}
          onMore={() => NavigationService.navigate('Zone', { zoneId: zone.id })}
          onPress={({ spuId }) => NavigationService.navigate('ProductDetail', { spuId })}
        />
      )}
    </>
  );
});

const styles = StyleSheet.create({ ground: { paddingBottom: 16, marginBottom: 4, backgroundColor: colors.surface } });
