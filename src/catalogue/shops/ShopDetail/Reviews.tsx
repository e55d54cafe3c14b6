import { StyleSheet } from 'react-native';
import type { ProductComment } from '@/shell/api/app/product';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { splitTime } from '@/widgets/data';
import { Card } from '@/widgets/layout/Card';
import { SectionTitle } from '@/widgets/layout/SectionTitle';
import { CommentRow } from '../../comments/CommentRow';

interface Props {
  comments: ProductComment[];
  preview: (urls: string[], index: number) => void;
}

export function Reviews({ comments, preview }: Props) {
  return (
    <Card tight style={styles.card}>
      <SectionTitle title="精选评价" />
      {comments.map((comment) => (
        <CommentRow
          key={comment.id}
          comment={comment}
          time={splitTime(comment.updatedAt).date}
          video={comment.video}
          preview={preview}
        />
      ))}
      {!comments.length && <Text style={styles.none}>暂无评论</Text>}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: 4 },
  none: { paddingVertical: 24, fontSize: 14, textAlign: 'center', color: palette.textLight },
});
