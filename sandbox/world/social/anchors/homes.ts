/*
 * Puts together a user's public page and the goods in their showcase. Profile texts and base
 * figures come from a fixed table or are computed from the id, then combined with posts, follows
 * and live rooms. Nothing is stored here, so every call reflects the current state.
 */
import type { AnchorHome, AnchorWindowItem } from '@/shell/api/app/anchor';
import { ProductEnum, SpuTypeEnum } from '@/widgets/enums';
import { Refusal } from '../../../endpoints';
import { follows, isFollowing } from '../follows';
import { findSpu, rowOf, searchSpus } from '../../catalogue/goods';
import { isLive } from '../live/rooms';
import { published } from '../../home/posts';
import { markCount } from '../../home/posts/marks';
import { findUser } from '../../account/accounts';

interface About {
  gender: number;
  description?: string;
  /** Fans from outside the demo. */
  fans: number;
  /** Goods in the showcase. */
  goods: number;
}

/**
 * Entry 3 doubles as the blank profile for ids above 1000.
 */
const demoUsers: Record<number, About> = {
  1: { gender: 2, description: '爱做饭，也爱囤水果。好吃的、好用的，都想分享给你。', fans: 35, goods: 14 },
  2: { gender: 1, description: '三百亩果园，二十年只做一件事。\n每晚八点，在地头等你。', fans: 97, goods: 23 },
  3: { gender: 0, fans: 0, goods: 0 },
  4: { gender: 2, description: '走遍产地的选品官，只推自己回购过的好东西。', fans: 12_860, goods: 18 },
};
const mottos = ['认真生活，慢慢记录。', '一日三餐，四季好物。', '把日子过成喜欢的样子。'];

/** Newcomers have nothing to show yet; the crowd gets its figures from its ids. */
function about(id: number): About {
  if (id > 1000) return demoUsers[3]!;
  // For id 5 this gives gender 2, the third motto, 185 fans and 9 goods.
  return (
    demoUsers[id] ?? { gender: 1 + (id % 2), description: mottos[id % 3], fans: (id * 37) % 900, goods: 4 + (id % 12) }
  );
}

/** What a user presents: the platform's goods, and as the fourth the offer of a local shop. */
export function showcaseOf(userId: number): AnchorWindowItem[] {
  // The starting point in the search result depends on the user: 7 for user 1, and 3 for user 9,
  // as 63 wraps at 60.
  const chosen = searchSpus({ type: SpuTypeEnum.ORDINARY, pageNo: 1, pageSize: 1 }).slice((userId * 7) % 60);
  // If fewer than three goods are left, splice puts the offer at the end instead.
  chosen.splice(3, 0, rowOf(findSpu(401)!));
  // The cut comes after the insertion, so the shop's offer counts towards the user's number of
  // goods. An unknown user gets an empty list, not a refusal.
  return chosen.slice(0, findUser(userId) ? about(userId).goods : 0).map((spu) => ({
    id: userId * 1000 + spu.id,
    spuId: spu.id,
    spuType: spu.type === SpuTypeEnum.SHOP ? ProductEnum.SHOP : ProductEnum.TERRACE,
    name: spu.name,
    tagList: spu.tagList,
    sales: spu.sales,
    feature: spu.feature,
    spu,
  }));
}

/**
 * In a follow, fanId is the one who follows and userId the one followed. goodsCount sums the likes
 * on the user's posts; the number of showcase goods is windowsCount.
 */
export function homeOf(id: number, viewerId: number | undefined): AnchorHome {
  const user = findUser(id);
  if (!user) throw new Refusal('用户不存在');
  const { gender, description, fans } = about(id);
  const posts = published().filter(({ userId }) => userId === id);
  return {
    id,
    userAvatar: user.avatar,
    userNickname: user.nickname,
    gender,
    description,
    isLive: isLive(id),
    isAttention: isFollowing(viewerId, id),
    fansCount: fans + follows().filter(({ userId }) => userId === id).length,
    attentionCount: follows().filter(({ fanId }) => fanId === id).length,
    goodsCount: posts.reduce((sum, { likes }) => sum + markCount(likes), 0),
    windowsCount: showcaseOf(id).length,
  };
}
