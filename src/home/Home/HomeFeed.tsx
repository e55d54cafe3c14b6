import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { api } from '@/shell/api';
import type { HomeInfo } from '@/shell/api/app/home';
import type { FlashSaleReply, Spu } from '@/shell/api/app/product';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { ChipTabs } from '@/widgets/ChipTabs';
import { splitList } from '@/widgets/data';
import { SpuTypeEnum } from '@/widgets/enums';
import { GoodsCard } from '@/widgets/goods/GoodsCard';
import { feedRow, typeTag } from '@/widgets/goods/rows';
import { GoodsSortMenu, type GoodsSort } from '@/widgets/GoodsSortMenu';
import { usePagedList, useSubmit } from '@/widgets/hooks';
import { PagedList } from '@/widgets/PagedList';
import { HomeTop } from './HomeTop';

type Row = ReturnType<typeof feedRow<Spu>>;

const types = [SpuTypeEnum.NORMAL, SpuTypeEnum.ORDINARY, SpuTypeEnum.COMMISSION];

const queryOf = (tag: string | null, { name, flag }: GoodsSort) => ({
  rid: null,
  types,
  tag,
  ...((name === 'min_price' || name === 'sales') && {
    sortKey: name,
    sortType: flag ? ('desc' as const) : ('asc' as const),
  }),
});

const renderGoods = ({ item, index }: { item: Row; index: number }) => (
  <GoodsCard goods={item} spuId={item.id} index={index} tag={typeTag(item.type)} />
);
const keyOf = ({ id }: Row) => String(id);

interface Props {
  info: HomeInfo;
  flashSale: FlashSaleReply | null | undefined;
  renew: () => Promise<void>;
}

/** The shop's front: what the operators have put together, and below it goods without end. */
export function HomeFeed({ info, flashSale, renew }: Props) {
  const { height } = useWindowDimensions();
  const [tag, setTag] = useState<string | null>(null);
  const [sort, setSort] = useState<GoodsSort>({ flag: true });
  const feed = usePagedList(api.getSpuPage, {
    query: queryOf(tag, sort),
    prepare: (page) => page.map(feedRow),
  });
  const [refresh, refreshing] = useSubmit(async () => {
    await renew();
    void feed.reload();
  });

  const words = splitList(info.tagSearch).map((word) => ({ label: word, value: word }));
  function chooseTag(word: string) {
    const next = word === tag ? '' : word;
    setTag(next);
    void feed.reload(queryOf(next, sort));
  }
  function chooseSort(chosen: GoodsSort) {
    const next = chosen.name === 'default' && sort.name === 'default' ? { flag: true } : chosen;
    setSort(next);
    void feed.reload(queryOf(tag, next));
  }
  return (
    <PagedList
      {...feed.list}
      refreshing={refreshing}
      onRefresh={() => void refresh()}
      numColumns={2}
      keyExtractor={keyOf}
      renderItem={renderGoods}
      paddingBottom={0}
      header={
        <>
          <HomeTop info={info} flashSale={flashSale} />
          {words.length > 0 && (
            <View style={styles.tags}>
              <Text role="heading" style={styles.title}>
                推荐你喜欢
              </Text>
              <ChipTabs list={words} active={tag} onChange={({ value }) => chooseTag(value)} />
            </View>
          )}
          <GoodsSortMenu menuActive={sort} handleMenu={chooseSort} hideMenu />
          {/* Keeps the page where it is while other goods are on their way. */}
          {feed.loading && !feed.rows.length && <View style={{ height }} />}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  tags: { marginTop: 8, paddingTop: 16, backgroundColor: '#fff' },
  title: { marginHorizontal: 14, fontSize: 16, fontWeight: '500', color: palette.text },
});
