import { api } from '@/shell/api';
import type { BlogPost } from '@/shell/api/app/blog';
import { showToast } from '@/shell/dialogs';

// The server only switches these marks; each function answers what has changed on the post.

const succeeded = (title: string) => showToast({ title, icon: 'success' });

/** A count after the viewer has given a mark, or has taken back the one they `had`. */
export const recount = (count: number | undefined, had: boolean | undefined) => (Number(count) || 0) + (had ? -1 : 1);

export async function switchLike({ id, isGood, goods }: BlogPost, takenBack = '取消点赞成功') {
  await api.editBlogGoods({ id });
  succeeded(isGood ? takenBack : '点赞成功');
  return { isGood: !isGood, goods: recount(goods, isGood) };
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
