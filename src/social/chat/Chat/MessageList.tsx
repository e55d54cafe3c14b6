import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { ScrollView, StyleSheet, View, type NativeScrollEvent } from 'react-native';
import { useKeptPlace } from '@/platform/keptPlace';
import { RefreshControl } from '@/platform/RefreshControl';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { renderEmptyState } from '@/widgets/lists/renderEmptyState';
import { BouncingDots } from '@/widgets/loading/BouncingDots';
import { Retry } from '@/widgets/loading/Retry';
import type { ShownMessage } from './thread';
import type { ThreadStatus } from './useThread';

export interface MessageListHandle {
  showEnd(): void;
}
interface Props {
  ref: Ref<MessageListHandle>;
  messages: ShownMessage[];
  status: ThreadStatus;
  onPull: () => void;
  draw: (message: ShownMessage) => ReactNode;
}

const NEAR = 200;

/** Not windowed: a list that guesses the heights of unrendered rows can neither keep its place nor find its end. */
export function MessageList({ ref, messages, status, onPull, draw }: Props) {
  const list = useRef<ScrollView>(null);
  const keptPlace = useKeptPlace(list, messages[0]?.id);
  const view = useRef({ follows: true, offset: 0, lastId: undefined as number | undefined });

  function showEnd(animated = false) {
    view.current.follows = true;
    list.current?.scrollToEnd({ animated });
  }
  useImperativeHandle(ref, () => ({ showEnd }));

  function onScroll({ contentOffset: { y }, contentSize, layoutMeasurement }: NativeScrollEvent) {
    const near = y + layoutMeasurement.height + NEAR > contentSize.height;
    // While it scrolls to the end it may be far from it: only scrolling up stops it from following new messages.
    if (near || y < view.current.offset) view.current.follows = near;
    view.current.offset = y;
  }
  function onGrowth() {
    const { follows, lastId } = view.current;
    view.current.lastId = messages.at(-1)?.id;
    if (follows && view.current.lastId !== lastId) showEnd(lastId !== undefined);
  }

  return (
    <ScrollView
      {...keptPlace}
      ref={list}
      style={styles.list}
      contentContainerStyle={styles.content}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onPull} title="下拉加载" />}
      scrollEventThrottle={32}
      onScroll={({ nativeEvent }) => onScroll(nativeEvent)}
      onContentSizeChange={onGrowth}
      onLayout={() => view.current.follows && showEnd()}
    >
      <View style={styles.head}>
        {status === 'loading' && <BouncingDots />}
        {/* A mouse can't pull. */}
        {(status === 'more' || (status === 'failed' && messages.length > 0)) && (
          <PlainTouchable style={styles.more} onPress={onPull}>
            <Text style={styles.moreText}>{status === 'more' ? '查看更早的消息' : '加载失败，点击重试'}</Text>
          </PlainTouchable>
        )}
      </View>
      {messages.map(draw)}
      {!messages.length && (status === 'failed' ? <Retry onPress={onPull} /> : renderEmptyState(status === 'loading'))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingBottom: 8 },
  head: { height: 40, marginBottom: -8, alignItems: 'center', justifyContent: 'center' },
  more: { height: 40, paddingHorizontal: 24, justifyContent: 'center' },
  moreText: { color: palette.textLight },
});
