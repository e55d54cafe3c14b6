import { useEffect, useEffectEvent, useRef, useState, type ReactElement, type RefObject } from 'react';
import { FlatList, StyleSheet, View, type FlatListProps, type StyleProp, type ViewStyle } from 'react-native';
import { RefreshControl } from '@/platform/RefreshControl';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { BouncingDots } from './BouncingDots';
import { PlainTouchable } from './PlainTouchable';
import { renderEmptyState } from './renderEmptyState';
import { Retry } from './Retry';

interface Props<Row> extends Pick<
  FlatListProps<Row>,
  | 'keyExtractor'
  | 'numColumns'
  | 'contentContainerStyle'
  | 'showsVerticalScrollIndicator'
  | 'onScroll'
  | 'automaticallyAdjustKeyboardInsets'
  | 'CellRendererComponent'
> {
  list?: Row[];
  renderItem?: (row: { item: Row; index: number }) => ReactElement | null;
  /** Drawn above the first row; scrolls with the list. */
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
  /** Draws no empty state: the header says enough. */
  hideEmpty?: boolean;
  /** Says nothing below the last row. */
  hideEnd?: boolean;
  /** Height of a blank below the footer. */
  marginBottom?: number;
  paddingBottom?: number;
  wrapStyle?: StyleProp<ViewStyle>;
  /** The part of its length that it opens scrolled by, from 0 to 1: for rows that were on show in another form. */
  startAt?: RefObject<number>;
}

/** The list of nearly every screen. It only draws and reports pull and scroll; `usePagedList` holds the rows. */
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
  ...rest
}: Props<Row>) {
  const scroller = useRef<FlatList<Row>>(null);
  const [rowsAtStart] = useState(list.length);
  // Rows that don't fill the page can't be scrolled, and the list may have reported its end while they were on their way.
  // No state: a long list would be drawn anew with every row that changes its height.
  const height = useRef({ list: 0, content: 0 });
  function fill() {
    const { list: shown, content } = height.current;
    if (list.length > 0 && hasMore && !loading && !failed && content < shown * 1.5) onEndReached?.();
  }
  const start = useEffectEvent(fill);
  useEffect(() => start(), [list.length]);

  return (
    <View style={[styles.wrap, { paddingBottom }, wrapStyle]}>
      <FlatList
        {...rest}
        onLayout={({ nativeEvent }) => {
          height.current.list = nativeEvent.layout.height;
          fill();
        }}
        ref={scroller}
        initialNumToRender={startAt && Math.max(10, rowsAtStart)}
        onContentSizeChange={(_, content) => {
          if (startAt?.current && !height.current.content)
            scroller.current?.scrollToOffset({ offset: startAt.current * content, animated: false });
          height.current.content = content;
          fill();
        }}
        style={styles.list}
        data={list}
        renderItem={renderItem}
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
        onEndReached={onEndReached}
        onEndReachedThreshold={0.5}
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
