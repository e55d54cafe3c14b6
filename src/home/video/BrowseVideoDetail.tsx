import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { BlogPost } from '@/shell/api/app/blog';
import { colors } from '@/shell/colors';
import type { ScreenProps } from '@/shell/navigation/route';
import { RoundBackButton } from '@/widgets/buttons/RoundBackButton';
import { useLoad } from '@/widgets/hooks';
import { Pending } from '@/widgets/loading/Pending';
import { CommentSheet } from './CommentSheet';
import { Swiper } from './Swiper';
import { useVideoPosts } from './useVideoPosts';
import { VideoSlide } from './VideoSlide';

type Params = ScreenProps<'BrowseVideoDetail'>['route']['params'];

/** A video post over the whole screen; a swipe leads to those that follow it. */
export function BrowseVideoDetail({ route: { params } }: ScreenProps<'BrowseVideoDetail'>) {
  const { id } = params;
  const { value, ...state } = useLoad(async () => (id ? api.getBlogDetail({ id }) : null), [id]);
  return (
    <View style={styles.page}>
      {value?.id ? (
        <Videos key={value.id} opened={value} params={params} />
      ) : (
        <Pending {...state} emptyText="内容不存在" />
      )}
      <RoundBackButton />
    </View>
  );
}

function Videos({ opened, params }: { opened: BlogPost; params: Params }) {
  const { posts, state, next, actions } = useVideoPosts(opened, params);
  const focused = useIsFocused();
  const [paused, setPaused] = useState(false);
  // Each opening of the sheet reloads its comments.
  const [sheet, setSheet] = useState({ visible: false, postId: opened.id, openings: 0 });

  if (state.loading) return <Pending {...state} emptyText="内容不存在" />;
  return (
    <>
      <Swiper
        items={posts}
        onMove={(position) => {
          setPaused(false);
          if (position === posts.length - 3) next();
        }}
        renderItem={(post, inFront) => (
          <VideoSlide
            post={post}
            playing={inFront && focused && !paused}
            stopped={inFront && paused}
            actions={actions}
            onStop={setPaused}
            onComments={() => setSheet({ visible: true, postId: post.id, openings: sheet.openings + 1 })}
          />
        )}
      />
      <CommentSheet
        key={sheet.openings}
        visible={sheet.visible}
        postId={sheet.postId}
        close={() => setSheet({ ...sheet, visible: false })}
      />
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.mediaGround } });
