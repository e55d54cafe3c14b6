import { api } from '@/shell/api';
import type { BlogPost } from '@/shell/api/app/blog';
import { showToast } from '@/shell/dialogs';
import { sharedState } from '@/shell/sharedState';

// The server only toggles these marks; each function returns what has changed on the post.

const succeeded = (title: string) => showToast({ title, icon: 'success' });

/** A count after the viewer has given a mark, or has taken back the one they `had`. */
export const recount = (count: number | undefined, had: boolean | undefined) => (Number(count) || 0) + (had ? -1 : 1);

/** The feed follows it. A heart there that had missed a like on a video would do the opposite of what it shows. */
export const lastLike = sharedState<Pick<BlogPost, 'id' | 'isGood' | 'goods'> | undefined>(undefined);

export async function switchLike({ id, isGood, goods }: BlogPost, takenBack = '取消点赞成功') {
  await api.editBlogGoods({ id });
  succeeded(isGood ? takenBack : '点赞成功');
  const liked = { id, isGood: !isGood, goods: recount(goods, isGood) };
  lastLike.set(liked);
  return liked;
}

export async function switchCollect({ id, isCollect, collectNum }: BlogPost) {
  await api.editBlogCollect({ id });
  succeeded(isCollect ? '取消收藏' : '收藏成功');
  return { isCollect: !isCollect, collectNum: recount(collectNum, isCollect) };
}

export async function switchFollow({ userId, isAttention }: BlogPost) {
  if (!userId) return { isAttention };
  await api.attentionAnchor({ anchorUserId: userId });
  succeeded(isAttention ? '取关成功' : '关注成功');
  return { isAttention: !isAttention };
}
