import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { BlogPost } from '@/shell/api/app/blog';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { humanizedNum } from '@/shell/format';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Avatar } from '@/widgets/media/Avatar';
import type { VideoActions } from './useVideoPosts';

interface Props {
  post: BlogPost;
  actions: VideoActions;
  onComments: () => void;
}

/** The column at the right of a video: its author, likes, collections and comments. */
export function SideMarks({ post, actions, onComments }: Props) {
  const { isGood, isCollect } = post;
  const counted = (label: string, name: string, count: number | undefined, onPress: () => void) => (
    <PlainTouchable style={styles.counted} aria-label={label} onPress={onPress}>
      <Image source={art(`browse-video-${name}`)} style={styles.mark} />
      <Text style={styles.count}>{humanizedNum(count)}</Text>
    </PlainTouchable>
  );
  return (
    <View style={styles.column}>
      <View style={styles.author}>
        <Avatar uri={post.avatar} size={56} bare style={styles.avatar} />
        {!post.isAttention && (
          <PlainTouchable style={styles.follow} aria-label="关注" onPress={() => actions.follow(post)}>
            <View style={styles.ground} />
            <Image source={art('browse-video-add')} style={styles.badge} />
          </PlainTouchable>
        )}
      </View>
      {counted(isGood ? '取消点赞' : '点赞', isGood ? 'focused' : 'focus', post.goods, () => actions.like(post))}
      {counted(isCollect ? '取消收藏' : '收藏', isCollect ? 'collected' : 'collect', post.collectNum, () =>
        actions.collect(post),
      )}
      {counted('评论', 'msg', post.commentNum, onComments)}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: 60, gap: 12 },
  author: { height: 76, alignItems: 'center' },
  avatar: { borderWidth: 2, borderColor: colors.inverse },
  follow: { width: 40, height: 40, marginTop: -20, alignItems: 'center', justifyContent: 'center' },
  // The plus sign is a hole in the badge.
  ground: { width: 12, height: 12, backgroundColor: colors.inverse },
  badge: { position: 'absolute', width: 22, height: 22 },
  counted: { alignItems: 'center' },
  mark: { width: 36, height: 36 },
  count: { lineHeight: 18, fontWeight: '500', color: colors.inverse },
});
