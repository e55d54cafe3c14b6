import type { BlogComment, CommentEdit, CommentFeature } from '@/shell/api/app/blog';

/** A top comment with the replies displayed under it. */
export interface Thread extends BlogComment {
  replies: BlogComment[];
  nextReplyPage: number;
}

export const asThread = (comment: BlogComment): Thread => ({
  ...comment,
  replies: comment.firstComment ? [comment.firstComment] : [],
  nextReplyPage: 1,
});

export const hiddenReplies = ({ commentCount, replies }: Thread) => (Number(commentCount) || 0) - replies.length;

/** Where a new comment goes: threads have two levels, so the answer to a reply stays in that reply's thread. */
export function placeUnder(target: BlogComment | undefined): Pick<CommentEdit, 'rid' | 'pid' | 'feature'> {
  if (!target) return { rid: 0, pid: 0 };
  if (!target.rid && !target.pid) return { rid: target.id, pid: 0 };
  const feature: CommentFeature = { toName: target.userNickname, toContent: target.content };
  return { rid: target.rid, pid: target.id, feature: JSON.stringify(feature) };
}

/** The first page takes the place of the reply that came with the top comment. An empty one means that none is left. */
export function withReplyPage({ replies, nextReplyPage }: Thread, page: BlogComment[]): Partial<Thread> {
  if (!page.length) return { commentCount: replies.length };
  const before = nextReplyPage === 1 ? [] : replies;
  const fresh = page.filter(({ id }) => !before.some((shown) => shown.id === id));
  return { replies: [...before, ...fresh], nextReplyPage: nextReplyPage + 1 };
}
