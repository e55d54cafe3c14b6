import { useRef, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { GoodsRow } from '@/widgets/goods/GoodsRow';
import { ProductGridList } from '@/widgets/goods/ProductGridList';
import { commentLine, type RatedRow } from '@/widgets/goods/rows';
import { PagedList } from '@/widgets/lists/PagedList';

interface Props extends Pick<
  ComponentProps<typeof PagedList<RatedRow>>,
  'header' | 'loading' | 'hasMore' | 'onRefresh' | 'onEndReached' | 'onScroll' | 'startAt' | 'contentContainerStyle'
> {
  productList: RatedRow[];
}

/** One product to a line. */
export function ProductListBody({ productList, ...rest }: Props) {
  return (
    <PagedList
      {...rest}
      list={productList}
      renderItem={({ item }) => (
        <GoodsRow goods={item} spuId={item.id}>
          {item.tagList.length > 0 && (
            <View style={styles.tags}>
              {item.tagList.map((tag) => (
                <Text key={tag} style={styles.tag}>
                  {tag}
                </Text>
              ))}
            </View>
          )}
          <Text style={styles.comments}>{commentLine(item)}</Text>
        </GoodsRow>
      )}
      paddingBottom={0}
    />
  );
}

/** In lines or in two columns, as the user likes it at present. A change keeps the place in the list. */
export function Products(props: Omit<Props, 'onScroll' | 'startAt'>) {
  const horizontal = useStore((state) => state.app.horizontal);
  const place = useRef(0);
  const List = horizontal ? ProductListBody : ProductGridList;
  return (
    <List
      {...props}
      startAt={place}
      onScroll={({ nativeEvent: { contentOffset, contentSize } }) => {
        place.current = contentOffset.y / contentSize.height;
      }}
    />
  );
}

const styles = StyleSheet.create({
  // Tags that find no room in the line are left out.
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, height: 18, overflow: 'hidden' },
  tag: {
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: palette.primary,
    borderRadius: 4,
    fontSize: 10,
    lineHeight: 16,
    color: palette.primary,
  },
  comments: { color: palette.textLight },
});
