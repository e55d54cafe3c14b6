import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SpuQuery } from '@/shell/api/app/product';
import { colors } from '@/shell/colors';
import { Text } from '@/shell/text';
import { splitList } from '@/widgets/data';
import { SpuTypeEnum } from '@/widgets/enums';
import { GoodsSortMenu, type GoodsSort } from '@/widgets/goods/GoodsSortMenu';
import { sortFields } from '@/widgets/goods/sort';
import { TagChips } from '@/widgets/goods/TagChips';

const types = [SpuTypeEnum.NORMAL, SpuTypeEnum.ORDINARY, SpuTypeEnum.COMMISSION];

export const queryOf = (tag: string | null = null, sort: GoodsSort = { flag: true }) => ({
  rid: null,
  types,
  tag,
  ...sortFields(sort),
});

interface Props {
  /** Words joined by commas. */
  tags: string | null | undefined;
  reload: (query: Omit<SpuQuery, 'pageNo' | 'pageSize'>) => void;
}

/** Which goods the feed shows, and in which order. It doesn't re-render with every page of them. */
export const FeedFilters = memo(
  function FeedFilters({ tags, reload }: Props) {
    const [tag, setTag] = useState<string | null>(null);
    const [sort, setSort] = useState<GoodsSort>({ flag: true });
    const words = splitList(tags);

    function chooseTag(next: string) {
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
            <TagChips tags={words} active={tag} onChange={chooseTag} />
          </View>
        )}
        <GoodsSortMenu menuActive={sort} handleMenu={chooseSort} hideMenu />
      </>
    );
  },
  // `reload` is left out of the comparison: all its versions behave alike.
  (before, after) => before.tags === after.tags,
);

const styles = StyleSheet.create({
  tags: { marginTop: 8, paddingTop: 16, backgroundColor: colors.surface },
  title: { marginHorizontal: 14, fontSize: 16, fontWeight: '500' },
});
