import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HomeInfo } from '@/shell/api/app/home';
import { colors } from '@/shell/colors';
import { SearchBox } from '@/widgets/forms/SearchBox';
import { Banners } from '@/widgets/goods/Banners';
import { CategoryStrip } from '@/widgets/goods/CategoryStrip';
import { GoodsCard } from '@/widgets/goods/GoodsCard';
import { GoodsGrid } from '@/widgets/goods/GoodsGrid';
import { GoodsSortMenu } from '@/widgets/goods/GoodsSortMenu';
import { IconRow } from '@/widgets/goods/IconRow';
import { typeTag } from '@/widgets/goods/rows';
import { TagChips } from '@/widgets/goods/TagChips';
import { useMall } from '@/widgets/goods/useMall';
import { RulesLink } from './RulesLink';

interface Props {
  goods: Parameters<typeof useMall>[0];
  /** The article with the mall's rules. */
  rulesId: number;
  /** Shown before a card's count. */
  soldLabel: string;
  strip: Pick<ComponentProps<typeof CategoryStrip>, 'quiet' | 'icon'>;
  /** What the mall shows between its banners and its icons. */
  offers?: (info: HomeInfo | undefined) => ReactNode;
}

/** The page of the commission mall and of the exchange mall. */
export function GoodsMall({ goods, rulesId, soldLabel, strip, offers }: Props) {
  const { info, search, categories, banners, navigation, tags, sort, feed } = useMall(goods);
  return (
    <View style={styles.page}>
      <View style={styles.top}>
        <SearchBox {...search} placeholder="请搜索" style={styles.search} />
        <RulesLink articleId={rulesId} />
      </View>
      <CategoryStrip {...categories} {...strip} />
      <GoodsGrid
        {...feed}
        renderItem={({ item, index }) => (
          <GoodsCard
            goods={item}
            spuId={item.id}
            index={index}
            tag={item.type === goods.type ? typeTag(item.type) : undefined}
            caption={soldLabel + item.sales}
          />
        )}
        header={
          <>
            <Banners banners={banners} />
            {offers?.(info)}
            <IconRow items={navigation} />
            <TagChips {...tags} />
            <View style={styles.sort}>
              <GoodsSortMenu {...sort} hideMenu />
            </View>
          </>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  sort: { marginTop: 8 },
  top: { flexDirection: 'row', alignItems: 'center', paddingRight: 4 },
  search: { flex: 1, paddingRight: 0, paddingVertical: 4 },
});
