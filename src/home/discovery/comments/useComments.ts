import { useState } from 'react';
import { api } from '@/shell/api';
import type { BlogComment } from '@/shell/api/app/blog';
import type { Id } from '@/shell/api/endpoint';
import { showToast } from '@/shell/dialogs';
import { store } from '@/shell/store';
import { formatTime } from '@/widgets/data';
import { usePagedList, useStableCallbacks, useSubmit } from '@/widgets/hooks';
import { recount } from '../postActions';
import { asThread, placeUnder, withReplyPage, type Thread } from './threads';

export type Comments = ReturnType<typeof useComments>;

/** The threads of one post, and all that the viewer does with them. For another post, give the caller another `key`. */
export function useComments(relateId: Id) {
  const threads = usePagedList(api.getCommonCommentPage, {
    query: { relateId, rid: 0, pid: 0 },
    prepare: (page) => page.map(asThread),
  });
  const [repliesWritten, setRepliesWritten] = useState(0);
  // The comment that was tapped, and the one that is being answered.
  const [offered, offer] = useState<BlogComment>();
  const [target, setTarget] = useState<BlogComment>();

  // Uses the thread as it is when the reply comes; after a pull it may be gone.
  const { changeThread } = useStableCallbacks({
    changeThread(id: number, change: (thread: Thread) => Partial<Thread>) {
      const thread = threads.rows.find((one) => one.id === id);
      if (thread) threads.change(id, change(thread));
    },
  });

  async function expand({ id, nextReplyPage: pageNo }: Thread) {
    const page = await api.getCommonCommentPage({ relateId, pageNo, pageSize: 10, rid: id });
    changeThread(id, (thread) => (thread.nextReplyPage === pageNo ? withReplyPage(thread, page?.data ?? []) : {}));
  }

  const [like] = useSubmit(async ({ id, isGoods, goodCount }: BlogComment, threadId: number) => {
    await api.editCommonCommentGoods({ id });
    showToast({ title: isGoods ? '取消点赞成功' : '点赞成功', icon: 'success' });
    const liked = { isGoods: !isGoods, goodCount: recount(goodCount, isGoods) };
    changeThread(threadId, ({ replies }) =>
      id === threadId ? liked : { replies: replies.map((one) => (one.id === id ? { ...one, ...liked } : one)) },
    );
  });

  async function write(content: string) {
    const edit = { relateId, content, ...placeUnder(target) };
    const id = await api.editCommonComment(edit);
    const { nickname: userNickname, avatar } = store.getState().user.detail;
    const comment = { ...edit, id, userNickname, avatar, createdAt: formatTime(Date.now(), 'yyyy-MM-dd hh:mm:ss') };
    if (edit.rid) {
      changeThread(edit.rid, ({ replies }) => ({ replies: [...replies.filter((one) => one.id !== id), comment] }));
      setRepliesWritten((count) => count + 1);
    } else threads.add(asThread(comment));
    // The viewer may have chosen another comment to answer by now.
    setTarget((now) => (now === target ? undefined : now));
    showToast({ title: '评论成功', icon: 'success' });
  }

  const actions = useStableCallbacks({ expand, like, offer: (comment?: BlogComment) => offer(comment) });
  return { list: threads.list, total: threads.total + repliesWritten, actions, offered, target, setTarget, write };
}
