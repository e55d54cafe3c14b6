import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VideoPlayer } from '@/platform/VideoPlayer';
import type { BlogPost } from '@/shell/api/app/blog';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Icon } from '@/widgets/icons/Icon';
import { playFillIcon } from '@/widgets/icons/play-fill';
import { Gradient } from '@/widgets/layout/Gradient';
import { LinkedProducts } from '../discovery/LinkedProducts';
import { SideMarks } from './SideMarks';
import type { VideoActions } from './useVideoPosts';

interface Props {
  post: BlogPost;
  playing: boolean;
  /** By the viewer's tap, or by a browser that plays nothing before one. */
  stopped: boolean;
  actions: VideoActions;
  onStop: (stopped: boolean) => void;
  onComments: () => void;
}

export function VideoSlide({ post, playing, stopped, actions, onStop, onComments }: Props) {
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <View style={styles.stage}>
        <PlainTouchable style={styles.touch} aria-label={stopped ? '播放' : '暂停'} onPress={() => onStop(!stopped)}>
          {!!post.video && (
            <VideoPlayer
              uri={post.video}
              paused={!playing}
              loop
              preload
              style={styles.video}
              onRefused={() => onStop(true)}
            />
          )}
          {stopped && (
            <View>
              <Icon icon={playFillIcon} size={64} color="#ffffffcc" />
            </View>
          )}
        </PlainTouchable>
        <Gradient down colors={['#00000000', '#000000a6']} style={styles.shade} />
        <View style={styles.foot}>
          <View style={styles.about}>
            <View style={styles.words}>
              <Text style={styles.author} numberOfLines={1}>
                @{post.nickname}
              </Text>
              <Text style={styles.content} numberOfLines={2}>
                {post.content}
              </Text>
            </View>
            <LinkedProducts products={post.spuList} cardWidth={width / 2} />
          </View>
          <SideMarks post={post} actions={actions} onComments={onComments} />
        </View>
      </View>
      <PlainTouchable style={[styles.bar, { marginBottom: bottom }]} onPress={onComments}>
        <View style={styles.field}>
          <Text style={styles.invitation}>留下你的精彩评论吧</Text>
        </View>
      </PlainTouchable>
    </>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, justifyContent: 'flex-end' },
  touch: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  video: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  shade: { position: 'absolute', bottom: 0, width: '100%', height: 360, pointerEvents: 'none' },
  foot: { flexDirection: 'row', alignItems: 'flex-end', padding: 14, pointerEvents: 'box-none' },
  about: { flex: 1, pointerEvents: 'box-none' },
  words: { gap: 4, pointerEvents: 'none' },
  author: { fontSize: 16, lineHeight: 24, fontWeight: '600', color: colors.inverse },
  content: { minHeight: 52, fontSize: 14, lineHeight: 22, color: colors.inverse },
  bar: { height: 72, paddingHorizontal: 14, justifyContent: 'center' },
  field: { height: 40, paddingHorizontal: 16, justifyContent: 'center', borderRadius: 20, backgroundColor: '#222' },
  invitation: { fontSize: 14, color: palette.textLight },
});
