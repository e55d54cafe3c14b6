import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SpuQuery } from '@/shell/api/app/product';
import { Text } from '@/shell/text';
import { ChipTabs } from '@/widgets/ChipTabs';
import { splitList } from '@/widgets/data';
import { SpuTypeEnum } from '@/widgets/enums';
import { GoodsSortMenu, type GoodsSort } from '@/widgets/GoodsSortMenu';

const types = [SpuTypeEnum.NORMAL, SpuTypeEnum.ORDINARY, SpuTypeEnum.COMMISSION];

export const queryOf = (tag: string | null = null, { name, flag }: GoodsSort = { flag: true }) => ({
  rid: null,
  types,
  tag,
  ...((name === 'min_price' || name === 'sales') && {
    sortKey: name,
    sortType: flag ? ('desc' as const) : ('asc' as const),
  }),
});

interface Props {
  /** Words joined by commas. */
  tags: string | null | undefined;
  reload: (query: Omit<SpuQuery, 'pageNo' | 'pageSize'>) => void;
}

/** Which goods the feed shows, and in which order. It isn't drawn again with every page of them. */
export const FeedFilters = memo(
  function FeedFilters({ tags, reload }: Props) {
    const [tag, setTag] = useState<string | null>(null);
    const [sort, setSort] = useState<GoodsSort>({ flag: true });
    const words = splitList(tags).map((word) => ({ label: word, value: word }));

    function chooseTag(word: string) {
      const next = word === tag ? '' : word;
      setTag(next);
      reload(queryOf(next, sort));
    }
    function chooseSort(chosen: GoodsSort) {
      const next = chosen.name === 'default' && sort.name === 'default' ? { flag: true } : chosen;
      setSort(next);
      reload(queryOf(tag, next));
    }
    return (
      <>
        {words.length > 0 && (
          <View style={styles.tags}>
            <Text role="heading" style={styles.title}>
              推荐你喜欢
            </Text>
            <ChipTabs list={words} active={tag} onChange={({ value }) => chooseTag(value)} />
          </View>
        )}
        <GoodsSortMenu menuActive={sort} handleMenu={chooseSort} hideMenu />
      </>
    );
  },
  // Every `reload` does the same.
  (before, after) => before.tags === after.tags,
);

const styles = StyleSheet.create({
  tags: { marginTop: 8, paddingTop: 16, backgroundColor: '#fff' },
  title: { marginHorizontal: 14, fontSize: 16, fontWeight: '500' },
});
