import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { BlogPost } from '@/shell/api/app/blog';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { BlogTypeEnum } from '../enums';
import { Icon } from '../icons/Icon';
import { playFillIcon } from '../icons/play-fill';
import { ShadowCard } from '../layout/ShadowCard';
import { Avatar } from '../media/Avatar';
import { LikeMark } from './LikeMark';
import { CAPTION, type PlacedPost } from './placePosts';

interface Props extends PlacedPost {
  onOpen: (post: BlogPost) => void;
  onLike?: (post: BlogPost) => void;
}

export const PostCard = memo(function PostCard({ post, left, top, width, coverHeight, onOpen, onLike }: Props) {
  const { coverImage } = post;
  return (
    <ShadowCard shadowWidth={10} shadowRadius={10} shadowOpacity={0.05} style={[styles.card, { left, top, width }]}>
      <PlainTouchable style={styles.inner} onPress={() => onOpen(post)}>
        <View style={[styles.cover, { height: coverHeight }, !coverImage && styles.bare]}>
          {!!coverImage && <Image source={{ uri: coverImage }} resizeMode="stretch" style={styles.picture} />}
          {post.type === BlogTypeEnum.VIDEO && (
            <View style={!!coverImage && styles.play}>
              <Icon icon={playFillIcon} size={coverImage ? 10 : 32} color={colors.inverse} />
            </View>
          )}
        </View>
        <View style={styles.caption}>
          <Text style={styles.title} numberOfLines={2}>
            {post.title}
          </Text>
          <View style={styles.author}>
            <Avatar uri={post.avatar} size={24} />
            <Text style={styles.name} numberOfLines={1}>
              {post.nickname}
            </Text>
          </View>
        </View>
      </PlainTouchable>
      {/* Overlays the card: a button can't hold another one. */}
      <LikeMark
        liked={post.isGood}
        count={post.goods}
        subject={post.title}
        style={styles.like}
        onPress={onLike && (() => onLike(post))}
      />
    </ShadowCard>
  );
});

const styles = StyleSheet.create({
  card: { position: 'absolute', borderRadius: 8 },
  inner: { borderRadius: 8, overflow: 'hidden' },
  cover: { alignItems: 'center', justifyContent: 'center', backgroundColor: palette.bgContent },
  bare: { backgroundColor: palette.textDark },
  picture: { width: '100%', height: '100%' },
  play: { position: 'absolute', top: 8, right: 8, padding: 6, borderRadius: 11, backgroundColor: '#00000059' },
  caption: { height: CAPTION, paddingTop: 8, paddingHorizontal: 8 },
  title: { height: 40, fontSize: 14, lineHeight: 20, fontWeight: '500' },
  author: { width: '60%', height: 40, flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flex: 1, color: colors.textSecondary },
  like: { position: 'absolute', right: 0, bottom: 0, flexDirection: 'row', paddingHorizontal: 8 },
});
