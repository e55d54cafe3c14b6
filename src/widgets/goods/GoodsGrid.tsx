import { memo, useEffect, useRef, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type CellRendererProps, type FlatList } from 'react-native';
import { PagedList } from '../lists/PagedList';
import { BouncingDots } from '../loading/BouncingDots';
import { GoodsSortMenuStyles } from '../styles/GoodsSortMenuStyles';

/** A row of two. The list re-renders all rows on any change; these re-render only when their goods change. */
const GoodsCell = memo(
  ({ style, onLayout, children }: CellRendererProps<unknown[]>) => (
    <View style={style} onLayout={onLayout}>
      {children}
    </View>
  ),
  (before, after) =>
    before.index === after.index &&
    before.item.length === after.item.length &&
    before.item.every((goods, column) => goods === after.item[column]),
);

type Props<Row> = ComponentProps<typeof PagedList<Row>> & {
  /** Overlays the list's upper edge, so that nothing moves when it comes or goes. */
  pinnedBar?: ReactNode;
};

/** An endless list of goods, two to a line, under a tall header. A card re-renders only when its record changes. */
export function GoodsGrid<Row>({ header, pinnedBar, onScroll, ...list }: Props<Row>) {
  const { height } = useWindowDimensions();
  const listRef = useRef<FlatList<Row>>(null);
  const place = useRef({ offset: 0, header: 0 });
  const waiting = list.loading && !list.list?.length;
  // When the goods change while scrolled far down, goes back to their first row, with the sort bar above it.
  useEffect(() => {
    const start = Math.max(0, place.current.header - GoodsSortMenuStyles.bar.height);
    if (waiting && place.current.offset > start) listRef.current?.scrollToOffset({ offset: start, animated: false });
  }, [waiting]);

  return (
    <View style={styles.frame}>
      <PagedList
        paddingBottom={0}
        {...list}
        listRef={listRef}
        onScroll={(event) => {
          place.current.offset = event.nativeEvent.contentOffset.y;
          onScroll?.(event);
        }}
        numColumns={2}
        CellRendererComponent={GoodsCell as never}
        header={
          <>
            <View onLayout={({ nativeEvent }) => void (place.current.header = nativeEvent.layout.height)}>
              {header}
            </View>
            {/* Keeps the page where it is while other goods load. */}
            {waiting && (
              <View style={[styles.waiting, { height }]}>
                <BouncingDots />
              </View>
            )}
          </>
        }
      />
      {!!pinnedBar && <View style={styles.pinned}>{pinnedBar}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  waiting: { paddingTop: 80, alignItems: 'center' },
  pinned: { position: 'absolute', top: 0, left: 0, right: 0 },
});
