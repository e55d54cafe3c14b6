import { useRef, useState, type ReactElement, type RefObject } from 'react';
import { FlatList, StyleSheet, View, type FlatListProps, type StyleProp, type ViewStyle } from 'react-native';
import { RefreshControl } from '@/platform/RefreshControl';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { BouncingDots } from '../loading/BouncingDots';
import { Retry } from '../loading/Retry';
import { RowErrorBoundary } from '../loading/RowErrorBoundary';
import { renderEmptyState } from './renderEmptyState';

interface Props<Row> extends Pick<
  FlatListProps<Row>,
  | 'keyExtractor'
  | 'numColumns'
  | 'columnWrapperStyle'
  | 'contentContainerStyle'
  | 'showsVerticalScrollIndicator'
  | 'onScroll'
  | 'automaticallyAdjustKeyboardInsets'
  | 'CellRendererComponent'
> {
  list?: Row[];
  renderItem?: (row: { item: Row; index: number }) => ReactElement | null;
  /** Rendered above the first row; scrolls with the list. */
  header?: ReactElement | null;
  loading?: boolean;
  /** Nothing could be loaded: an empty list then offers to try again. */
  failed?: boolean;
  /** Turns a spinner above the header, for a pull that keeps the rows meanwhile. */
  refreshing?: boolean;
  hasMore?: boolean;
  onRefresh?: () => void;
  onEndReached?: () => void;
  emptyImage?: string;
  emptyText?: string;
  /** Shows no empty state: the header says enough. */
  hideEmpty?: boolean;
  /** Says nothing below the last row. */
  hideEnd?: boolean;
  /** Height of a blank below the footer. */
  marginBottom?: number;
  paddingBottom?: number;
  wrapStyle?: StyleProp<ViewStyle>;
  /** The first scroll position, from 0 to 1 of its length: for rows that were displayed in another layout. */
  startAt?: RefObject<number>;
  /** For a caller that scrolls the list itself. */
  listRef?: RefObject<FlatList<Row> | null>;
}

/** The next page is asked for when the end is within this part of the visible length. */
const NEAR = 0.5;

/** The list of nearly every screen. It only renders and reports pull and scroll; `usePagedList` holds the rows. */
export function PagedList<Row>({
  list = [],
  renderItem = () => null,
  header,
  loading = false,
  failed = false,
  refreshing = false,
  hasMore = false,
  onRefresh,
  onEndReached,
  emptyImage,
  emptyText,
  hideEmpty = false,
  hideEnd = false,
  marginBottom,
  paddingBottom = 40,
  wrapStyle,
  startAt,
  listRef,
  onScroll,
  ...rest
}: Props<Row>) {
  const ownRef = useRef<FlatList<Row>>(null);
  const scroller = listRef ?? ownRef;
  const [rowsAtStart] = useState(list.length);
  // Not state: a long list would re-render with every row that changes its height.
  const drawnRows = useRef(0);
  const size = useRef({ shown: 0, content: 0, offset: 0, rows: 0 });
  function measure(change: Partial<typeof size.current>) {
    drawnRows.current = Math.min(drawnRows.current, list.length);
    size.current = { ...size.current, ...change, rows: drawnRows.current };
  }
  /** A length from before the newest rows were rendered means nothing, nor does that of a hidden screen. */
  function nearEnd() {
    const { shown, content, offset, rows } = size.current;
    return rows === list.length && content > 0 && content - offset - shown <= shown * NEAR;
  }
  /** `FlatList` reports an end only once, maybe too early, and misses it when new rows are too few to scroll. */
  function fill() {
    if (list.length > 0 && hasMore && !loading && !failed && nearEnd()) onEndReached?.();
  }

  return (
    <View style={[styles.wrap, { paddingBottom }, wrapStyle]}>
      <FlatList
        {...rest}
        onLayout={({ nativeEvent }) => {
          size.current.shown = nativeEvent.layout.height;
          fill();
        }}
        ref={scroller}
        initialNumToRender={startAt && Math.max(10, rowsAtStart)}
        onContentSizeChange={(_, content) => {
          if (startAt?.current && !size.current.content)
            scroller.current?.scrollToOffset({ offset: startAt.current * content, animated: false });
          measure({ content });
          fill();
        }}
        onScroll={(event) => {
          const { contentSize, contentOffset, layoutMeasurement } = event.nativeEvent;
          measure({ content: contentSize.height, offset: contentOffset.y, shown: layoutMeasurement.height });
          fill();
          onScroll?.(event);
        }}
        windowSize={5}
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        data={list}
        renderItem={(row) => {
          drawnRows.current = Math.max(drawnRows.current, row.index + 1);
          return <RowErrorBoundary record={row.item}>{() => renderItem(row)}</RowErrorBoundary>;
        }}
        ListHeaderComponent={header}
        ListEmptyComponent={
          failed ? (
            <Retry onPress={onRefresh} />
          ) : (
            renderEmptyState(loading || hideEmpty, { image: emptyImage, text: emptyText })
          )
        }
        refreshControl={
          <RefreshControl
            refreshing={refreshing}
            onRefresh={onRefresh}
            title="下拉刷新"
            colors={['rgb(255, 176, 0)', '#ffb100']}
          />
        }
        onEndReached={() => nearEnd() && onEndReached?.()}
        onEndReachedThreshold={NEAR}
        ListFooterComponent={
          <View style={[styles.footer, list.length === 0 && !hideEmpty && styles.tall]}>
            {loading ? (
              <View style={styles.more}>
                <BouncingDots />
              </View>
            ) : (
              // After a failed page the end of a short list can't be reached by scrolling.
              hasMore && (
                <PlainTouchable style={styles.more} onPress={onEndReached}>
                  <Text style={{ color: palette.textLight }}>加载更多</Text>
                </PlainTouchable>
              )
            )}
            {list.length > 0 && !loading && !hasMore && !hideEnd && <Text style={styles.end}>没有更多了</Text>}
            {!!marginBottom && <View style={{ height: marginBottom }} />}
          </View>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  wrap: { flex: 1 },
  list: { flex: 1 },
  footer: { alignItems: 'center' },
  tall: { height: 200, justifyContent: 'center' },
  // Keeps its height while nothing loads: a change of the content's length counts as reaching the end once more.
  more: { height: 40, paddingHorizontal: 24, justifyContent: 'center' },
  end: { marginTop: 56, marginBottom: 28, color: palette.textLight },
});
