import type { LabelList, Labels } from './labels';

export const FarmTypeEnum = { COW: 0, TREE: 1 } as const;

export const MailBoxTypeEnum = FarmTypeEnum;

export const CowStatus = { NORMAL: 0, EAT: 1 } as const;

export const TreeStatusEnum = { SAPLING: 0, SMALL: 1, BIG: 2, FRUIT: 3, HARVEST: 4 } as const;

export const TreeStatusList = ['树苗', '小树', '大树', '结果', '收获'] as LabelList;

export const TaskStatusEnum = { UNCLAIMED: 0, CLAIMED: 1, FINISHED: 2 } as const;

export const FarmTaskKindEnum = {
  INVITE: 1,
  ALL_FREE_SPU: 2,
  TARGET_FREE_SPU: 3,
  ALL_SHOP_SPU: 4,
  TARGET_SHOP_SPU: 5,
  SIGN_IN: 6,
  SIGN_IN_CUMULATIVE: 7,
  VIEW_URL: 8,
  POSTER: 9,
} as const;

/** Kind 8 brings its own URL, kind 9 opens nothing. */
export const FarmTaskKindURL: Record<string | number, { path: string; isTab?: boolean } | ''> = {
  1: { path: '/pages/mine/invite' },
  2: { path: '/pages/category/free-mall', isTab: true },
  3: { path: '/pages/home/productDetail' },
  4: { path: '/pages/home/shopList' },
  5: { path: '/pages/home/shopSpuDetail' },
  6: { path: '/pages/mine/signIn' },
  7: { path: '/pages/mine/signIn' },
  8: '',
};

export const GrassFlowTradeEnum: Labels = { 0: '吃草', 1: '新用户赠送', 2: '任务奖励' };

export const CowAction = [
  '快喊TA一起免费领牛奶',
  'Hi，我是vu，你的专属奶牛',
  '好草养好牛，牛奶才会好',
  '我可是一只精致的牛奶，快给我装扮一下吧',
  '无聊的时候，就摸摸我吧，让我陪你说说话逗你开心呀！',
  '勇敢牛牛，不怕困难！',
  '什么？对牛弹琴？我可是只懂音乐的牛牛！',
  '小样，你的牛奶，我承包了',
  '我觉得你照顾我是为了害我！害得我喜欢你呀！',
  '小样，你成功引起我的注意了！',
  '告诉你一个小秘密，做任务可以领取草料',
  '牛牛又有什么坏心眼呢？不过就想多吃点草',
  '如果累了就歇一会，毕竟养精蓄锐才能长远。',
  '别急，马上就挤满了！坚持就是胜利！',
] as LabelList;

export const CowAfterAction = [
  '今天的草格外香，是有什么秘诀吗？',
  '这点草可不够我吃，我可是大胃王！再来点呗！',
] as LabelList;

export const TreeAction = [
  '快喊TA一起免费拿水果',
  '告诉你一个小秘密，肥料可以让我快快长大',
  '我有点渴了，可以给我浇点水吗？',
  '我觉得你照顾我是为了害我！害得我喜欢你呀！',
  '我掐指一算！你命里缺我！',
  '你和星星的区别是星星在天上，你在我心里',
  '我想我是栽在你手上了！',
  '真想快点长大，这样就能见到你了',
  '在努力一点，就可以跟你回家啦',
  '往后余生，我的果子，都给你。',
] as LabelList;

export const TreeAfterAction = [
  '我觉得我还可以再喝点！',
  '你一直给我浇水，是想让我坠入爱河吗？',
  '你一出现水都变甜了',
] as LabelList;
