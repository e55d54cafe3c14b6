import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AboveKeyboard } from '@/platform/keyboard';
import { api } from '@/shell/api';
import type { Id } from '@/shell/api/endpoint';
import { art } from '@/shell/config';
import { showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { renderEmptyState } from '@/widgets/lists/renderEmptyState';
import { Pending } from '@/widgets/loading/Pending';
import { CommentBar } from '../comments/CommentBar';
import { CommentThread } from '../comments/CommentThread';
import { useComments } from '../comments/useComments';
import { switchFollow } from '../postActions';
import { authorHeader } from './authorHeader';
import { PostView } from './PostView';

/** A post of pictures and text, with its comments. */
export function BrowseDetail({ route: { params }, navigation }: ScreenProps<'BrowseDetail'>) {
  return params.id ? <Post key={params.id} id={params.id} navigation={navigation} /> : renderEmptyState(false);
}

const HEADER = 44;

function Post({ id, navigation }: { id: Id } & Pick<ScreenProps, 'navigation'>) {
  const { top } = useSafeAreaInsets();
  const { value: post, ...state } = useLoad(() => api.getBlogDetail({ id }), [id]);
  const comments = useComments(id);
  const [follow] = useSubmit(async () => post && state.set({ ...post, ...(await switchFollow(post)) }));
  useLayoutEffect(() => navigation.setOptions(authorHeader(post, follow)), [navigation, post, follow]);

  if (state.loading) return <Pending {...state} />;
  return (
    <AboveKeyboard style={styles.page} keyboardVerticalOffset={top + HEADER}>
      <PagedList
        {...comments.list}
        header={post ? <PostView post={post} /> : state.failed ? <Pending {...state} /> : null}
        keyExtractor={(thread) => String(thread.id)}
        renderItem={({ item }) => <CommentThread thread={item} actions={comments.actions} />}
        emptyImage={art('browse-empty').uri}
        emptyText="这是一片评论的荒地"
        paddingBottom={0}
      />
      <CommentBar comments={comments} onEmpty={() => showToast({ title: '请输入评论', icon: 'fail' })} />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
