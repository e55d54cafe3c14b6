import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BlogComment, CommentFeature } from '@/shell/api/app/blog';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { formatTime, parseJson } from '@/widgets/data';
import { useSubmit } from '@/widgets/hooks';
import { Avatar } from '@/widgets/media/Avatar';
import { LikeMark } from '@/widgets/posts/LikeMark';
import { hiddenReplies, type Thread } from './threads';
import type { Comments } from './useComments';

interface Props {
  thread: Thread;
  actions: Comments['actions'];
}

export const CommentThread = memo(function CommentThread({ thread, actions }: Props) {
  const [expand] = useSubmit(() => actions.expand(thread));
  const hidden = hiddenReplies(thread);
  const row = (comment: BlogComment) => (
    <Comment
      key={comment.id}
      comment={comment}
      onPress={() => actions.offer(comment)}
      onLike={() => actions.like(comment, thread.id)}
    />
  );
  return (
    <View style={styles.thread}>
      {row(thread)}
      <View style={styles.replies}>
        {thread.replies.map(row)}
        {hidden > 0 && (
          <PlainTouchable style={styles.expand} onPress={expand}>
            <Text style={styles.expandText}>展开{hidden}条回复</Text>
          </PlainTouchable>
        )}
      </View>
    </View>
  );
});

function Comment({ comment, onPress, onLike }: { comment: BlogComment; onPress: () => void; onLike: () => void }) {
  const { toName, toContent } = parseJson<CommentFeature>(comment.feature, {});
  return (
    <View style={styles.row}>
      <PlainTouchable style={styles.comment} onPress={onPress}>
        <Avatar uri={comment.avatar} size={40} />
        <View style={styles.words}>
          <Text style={styles.quiet} numberOfLines={1}>
            {comment.userNickname}
          </Text>
          {!!comment.pid && !!toName && (
            <Text style={styles.quiet} numberOfLines={1}>
              回复：{toName} {toContent}
            </Text>
          )}
          <Text style={styles.content}>{comment.content}</Text>
          <Text style={styles.quiet}>{formatTime(comment.createdAt, 'M-d')}</Text>
        </View>
      </PlainTouchable>
      <LikeMark liked={comment.isGoods} count={comment.goodCount} subject={comment.content} onPress={onLike} />
    </View>
  );
}

const styles = StyleSheet.create({
  thread: { marginLeft: 16, marginRight: 8, paddingVertical: 4, borderBottomWidth: 1, borderColor: palette.bgContent },
  replies: { marginLeft: 48 },
  row: { flexDirection: 'row', paddingVertical: 8 },
  comment: { flex: 1, flexDirection: 'row', gap: 8 },
  words: { flex: 1, gap: 4 },
  quiet: { lineHeight: 16, color: palette.textLight },
  content: { fontSize: 14, lineHeight: 20 },
  expand: { height: 40, marginTop: -8, paddingLeft: 48, justifyContent: 'center' },
  expandText: { fontSize: 14, color: '#D0B98D' },
});
