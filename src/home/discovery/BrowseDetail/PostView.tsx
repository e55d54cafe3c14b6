import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { BlogPost } from '@/shell/api/app/blog';
import { humanizedNum } from '@/shell/format';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { formatTime, splitList } from '@/widgets/data';
import { usePreviewer } from '@/widgets/hooks/usePreviewer';
import { Carousel } from '@/widgets/media/Carousel';
import { FittedImage } from '@/widgets/media/FittedImage';
import { LinkedProducts } from '../LinkedProducts';

const PICTURES = 400;

export const PostView = memo(function PostView({ post }: { post: BlogPost }) {
  const { width } = useWindowDimensions();
  const { open, previewer } = usePreviewer();
  const pictures = splitList(post.imageList);
  const tags = [post.firstTagTitle, post.secondTagTitle].filter(Boolean);
  const pages = pictures.map((uri, index) => (
    <PlainTouchable
      key={index}
      style={styles.page}
      aria-label={`查看图片${index + 1}`}
      onPress={() => open(pictures, index)}
    >
      <FittedImage uri={uri} width={width} />
    </PlainTouchable>
  ));
  return (
    <View>
      <Carousel
        pages={pages}
        height={PICTURES}
        start={pages.length > 2 ? 2 : 0}
        autoplay
        loop
        dots={['#fff', '#333']}
      />
      <View style={styles.body}>
        <Text role="heading" style={styles.title}>
          {post.title}
        </Text>
        {!!post.content && <Text style={styles.content}>{post.content}</Text>}
        {tags.length > 0 && <Text style={styles.tags}>{tags.map((title) => `#${title}`).join('  ')}</Text>}
        <LinkedProducts products={post.spuList} cardWidth={210} />
        <Text style={styles.date}>{formatTime(post.createdAt, 'M-d')}</Text>
      </View>
      <Text style={styles.count}>共{humanizedNum(post.commentNum)}条评论</Text>
      {previewer}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { height: PICTURES, justifyContent: 'center', overflow: 'hidden', backgroundColor: palette.bgColor },
  body: { gap: 12, marginHorizontal: 16, paddingVertical: 16, borderBottomWidth: 1, borderColor: palette.bgContent },
  title: { fontSize: 18, lineHeight: 26, fontWeight: '600' },
  content: { fontSize: 16, lineHeight: 26 },
  tags: { fontSize: 14, lineHeight: 20, color: palette.browsePrimary },
  date: { color: palette.textLight },
  count: { marginTop: 16, marginHorizontal: 16, fontSize: 14, lineHeight: 20, fontWeight: '500' },
});
