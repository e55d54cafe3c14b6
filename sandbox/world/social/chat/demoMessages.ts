import type { ChatContent } from '@/shell/api/chat';
import { pictureUrl, soundUrl } from '../../../origin';
import { agentId, PLATFORM } from './people';

export interface DemoTalk {
  /** Who began it, and with whom. */
  pair: [number, number];
  tenantId?: number;
  minutesAgo: number;
  /** How many of the last lines are unread. */
  unread?: number;
  /** The two take turns, unless a line is empty. */
  lines: (string | ChatContent)[];
}

const [BUYER, OWNER, CLERK, CAPTAIN] = [9001, 9002, 9003, 9004];
const DAY = 24 * 60;

const aboutOranges = () => [
  ...'你好，脐橙现在甜吗？|您好～这周的果糖度在 13 度以上，很甜|五斤大概有几个？|中果 12 到 14 个|是现摘的吗|下单后第二天早上采摘|发什么快递呀|默认顺丰，偏远地区发邮政|到杭州要几天|一般两天就到|能放多久？|阴凉通风的地方可以放两周|有礼盒装吗，想送人|有的，十斤装带手提礼盒|可以写贺卡吗|可以，下单时备注就行|坏果怎么办|拍照发给我，坏一个赔一个|好的，我先买一箱试试|谢谢支持，明早给您发出'.split(
    '|',
  ),
  { type: 'image', content: pictureUrl('goods/tangerine-1.png') } as const,
  { type: 'voice', content: soundUrl(3), duration: 2000 } as const,
  '收到啦，个头很大，家里人都说好吃',
  '喜欢就好！下周有新的一批果冻橙，到时候给您留一箱',
];

const questions = [
  ['请问什么时候发货？', '您好，付款后 48 小时内发出'],
  ['这个有现货吗', '有的，今天下单今天发'],
  ['可以开发票吗？', '可以的，确认收货后在订单里申请就行'],
  ['最近有优惠活动吗', '店铺首页可以领券，满 99 减 10'],
  ['不合适可以退吗', '支持七天无理由退换，请放心'],
];

/** The buyer and the shop's owner have more than a page of conversations each. */
export const demoTalks = (): DemoTalk[] => [
  { pair: [BUYER, OWNER], tenantId: 1, minutesAgo: 12, unread: 1, lines: aboutOranges() },
  {
    pair: [CAPTAIN, BUYER],
    minutesAgo: 95,
    unread: 2,
    lines: ['周六的品鉴会你来吗？', '来的，几点开始？', '下午两点，在湖滨店', '', '记得带上朋友，有伴手礼'],
  },
  {
    pair: [BUYER, agentId(PLATFORM)],
    minutesAgo: DAY,
    lines: ['积分可以怎么用？', '积分可在积分商城兑换好物，下单时也能抵扣现金哦'],
  },
  { pair: [CLERK, BUYER], minutesAgo: 2 * DAY, lines: ['上次那款茶叶的链接发我一下', '好，晚点发你'] },
  ...[2, 3, 4, 5, 6, 7, 8, 10, 101].map((tenantId, at): DemoTalk => ({
    pair: [BUYER, agentId(tenantId)],
    tenantId,
    minutesAgo: (3 + at * 2) * DAY + at * 47,
    lines: questions[at % questions.length]!,
  })),
  ...Array.from({ length: 11 }, (_, at): DemoTalk => ({
    pair: [9101 + at * 3, OWNER],
    tenantId: 1,
    minutesAgo: 30 + at * at * 130,
    unread: at < 2 ? 1 : 0,
    lines: questions[at % questions.length]!.slice(0, at < 2 ? 1 : 2),
  })),
];

/** What the scripted agents say, in turn. */
export const script = [
  '您好，很高兴为您服务，请问有什么可以帮您？',
  '收到，我这边马上帮您查一下，请稍等。',
  '已经为您记录下来了，会尽快处理并回复您。',
  '还有其他问题可以随时找我，祝您购物愉快～',
];
