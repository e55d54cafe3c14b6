import { StyleSheet, View } from 'react-native';
import { showAlert } from '@/shell/dialogs';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { BouncingDots } from '@/widgets/loading/BouncingDots';
import { Retry } from '@/widgets/loading/Retry';
import { BottomSheet, SheetList } from '@/widgets/popups/BottomSheet';
import { CommentBar } from '../discovery/comments/CommentBar';
import { CommentThread } from '../discovery/comments/CommentThread';
import { useComments, type Comments } from '../discovery/comments/useComments';

interface Props {
  visible: boolean;
  close: () => void;
  postId: number;
}

export function CommentSheet({ visible, close, postId }: Props) {
  return (
    <BottomSheet visible={visible} close={close} style={styles.sheet}>
      <Threads postId={postId} />
    </BottomSheet>
  );
}

function Threads({ postId }: Pick<Props, 'postId'>) {
  const comments = useComments(postId);
  return (
    <>
      <Text style={styles.head}>共{comments.total}条评论</Text>
      <SheetList style={styles.list}>
        {comments.list.list.map((thread) => (
          <CommentThread key={thread.id} thread={thread} actions={comments.actions} />
        ))}
        <View style={styles.end}>
          <End {...comments.list} />
        </View>
      </SheetList>
      <CommentBar multiline comments={comments} onEmpty={() => showAlert('提示', '请输入评论')} />
    </>
  );
}

function End({ loading, failed, hasMore, onRefresh, onEndReached }: Comments['list']) {
  if (loading) return <BouncingDots />;
  if (hasMore)
    return (
      <PlainTouchable style={styles.more} onPress={onEndReached}>
        <Text style={styles.moreText}>查看更多</Text>
      </PlainTouchable>
    );
  return failed ? <Retry onPress={onRefresh} /> : <Text style={styles.quiet}>没有更多了</Text>;
}

const styles = StyleSheet.create({
  // The bar keeps clear of the phone's lower edge by itself.
  sheet: { height: '75%', paddingBottom: 0 },
  head: { fontSize: 14, lineHeight: 48, fontWeight: '500', textAlign: 'center' },
  list: { flex: 1 },
  end: { minHeight: 72, alignItems: 'center', justifyContent: 'center' },
  more: { height: 40, paddingHorizontal: 24, justifyContent: 'center' },
  moreText: { fontSize: 14, color: palette.browsePrimary },
  quiet: { color: palette.textLight },
});
