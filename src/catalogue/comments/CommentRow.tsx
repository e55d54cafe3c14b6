import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { ProductComment } from '@/shell/api/app/product';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { splitList } from '@/widgets/data';
import { StarRating } from '@/widgets/indicators/StarRating';
import { Avatar } from '@/widgets/media/Avatar';
import { VideoPreview } from '@/widgets/media/VideoPreview';

interface Props {
  comment: ProductComment;
  time: string;
  /** Shown before the pictures. */
  video?: string | null;
  preview: (urls: string[], index: number) => void;
  children?: ReactNode;
}

/** What one buyer thinks. */
export function CommentRow({ comment, time, video, preview, children }: Props) {
  const pictures = splitList(comment.imageList);
  return (
    <View style={styles.comment}>
      <View style={styles.head}>
        <Avatar uri={comment.avatar} size={40} />
        <View style={styles.buyer}>
          <Text style={styles.name} numberOfLines={1}>
            {comment.nickname}
          </Text>
          <StarRating star={comment.star} size={12} />
        </View>
        <Text style={styles.time}>{time}</Text>
      </View>
      <Text style={styles.content}>{comment.content}</Text>
      {(pictures.length > 0 || !!video) && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.pictures}>
          {!!video && <VideoPreview videoUrl={video} size={100} />}
          {pictures.map((uri, index) => (
            <PlainTouchable key={index} aria-label={`查看图片${index + 1}`} onPress={() => preview(pictures, index)}>
              <Image source={{ uri }} style={styles.picture} />
            </PlainTouchable>
          ))}
        </ScrollView>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  comment: { paddingVertical: 12, gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  buyer: { flex: 1, gap: 4 },
  name: { fontSize: 14, lineHeight: 18, fontWeight: '500' },
  time: { fontSize: 12, color: palette.textLight },
  content: { fontSize: 14, lineHeight: 22 },
  pictures: { gap: 8 },
  picture: { width: 100, height: 100, borderRadius: 6, backgroundColor: palette.bgContent },
});
