import { useDeferredValue, useMemo, useRef, useState, type ComponentProps, type ReactElement } from 'react';
import { useWindowDimensions, View } from 'react-native';
import type { BlogPost } from '@/shell/api/app/blog';
import { sharedState } from '@/shell/sharedState';
import { useStableCallbacks } from '../hooks/useStableCallbacks';
import { PagedList } from '../lists/PagedList';
import { RowErrorBoundary } from '../loading/RowErrorBoundary';
import { openPost } from './openPost';
import { CAPTION, placePosts, type PlacedPost } from './placePosts';
import { PostCard } from './PostCard';

type ListProps = ComponentProps<typeof PagedList<BlogPost>>;

interface Props extends Pick<ListProps, 'loading' | 'failed' | 'hasMore' | 'onRefresh' | 'onEndReached'> {
  list: BlogPost[];
  header?: ReactElement;
  /** What the screen's search field holds; it goes along to an opened video. */
  searchText?: string;
  /** Without it the hearts take no taps. */
  onLike?: (post: BlogPost) => void;
}

/** The scroll position is tracked in steps of this length: scrolling within one re-renders nothing. */
const STEP = 240;

/**
 * Posts in two columns: `<PostWaterfall {...posts.list} />`. Both columns are one row of the list, which therefore
 * can't skip the cards far from the viewport; that is done here.
 */
export function PostWaterfall({ list, header, searchText, onLike, ...paging }: Props) {
  const { width } = useWindowDimensions();
  const placed = useMemo(() => placePosts(list, width), [list, width]);
  // Not state of this component: only the columns follow it, not the list and its header.
  const [scrolled] = useState(() => sharedState(0));
  const headerHeight = useRef(0);
  const { open, like } = useStableCallbacks({
    open: (post: BlogPost) => openPost(post, searchText),
    like: (post: BlogPost) => onLike?.(post),
  });

  return (
    <PagedList
      {...paging}
      list={placed.cards.length ? [placed] : []}
      keyExtractor={() => 'columns'}
      paddingBottom={0}
      header={
        <View
          onLayout={({ nativeEvent: { layout } }) => {
            if (layout.width > 0) headerHeight.current = layout.height;
          }}
        >
          {header}
        </View>
      }
      onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
        const place = Math.max(0, Math.floor((contentOffset.y - headerHeight.current) / STEP) * STEP);
        // Hidden under another screen, a browser's list has no height and reports offset 0, though it hasn't moved.
        if (layoutMeasurement.height > 0 && place !== scrolled.get()) scrolled.set(place);
      }}
      renderItem={({ item }) => <Columns {...item} scrolled={scrolled} onOpen={open} onLike={onLike && like} />}
    />
  );
}

interface ColumnsProps
  extends ReturnType<typeof placePosts>, Pick<ComponentProps<typeof PostCard>, 'onOpen' | 'onLike'> {
  scrolled: ReturnType<typeof sharedState<number>>;
}

function Columns({ cards, height, scrolled, ...handlers }: ColumnsProps) {
  const view = useWindowDimensions().height;
  // Cards that come near render between frames: they aren't visible yet.
  const reported = useDeferredValue(scrolled.use());
  // A list that has become shorter may not have reported its new offset yet.
  const place = Math.max(0, Math.min(reported, height - view));
  const near = ({ top, coverHeight }: PlacedPost) =>
    top < place + STEP + 2 * view && top + coverHeight + CAPTION > place - view;
  return (
    <View style={{ height }}>
      {cards.filter(near).map((card) => (
        <RowErrorBoundary key={card.post.id} record={card.post}>
          <PostCard {...card} {...handlers} />
        </RowErrorBoundary>
      ))}
    </View>
  );
}
