import type { AnchorRankRow } from '@/shell/api/app/anchor';
import type { LiveRoomRow, RoomSpuRow } from '@/shell/api/app/room';
import { pictureUrl } from '../../../origin';
import { Refusal } from '../../../endpoints';
import { lazyState } from '../../../state';
import { findUser } from '../../account/accounts';
import { CAPTAIN } from '../../account/crowd';
import { searchSpus } from '../../catalogue/goods';
import { writerId } from '../../home/posts/authors';

export interface Room extends LiveRoomRow {
  /** The store whose goods it offers. */
  tenantId: number;
  /** Texts of `LiveComment`, the oldest first. */
  comments: string[];
  /** Its anchor has left the channel, or has begun another room. */
  offAir?: boolean;
}

const shows: [name: string, things: string, tenantId: number][] = [
  ['果园现摘，脐橙第二箱半价', 'tangerine+lemon+herb', 1],
  ['跟着茶农喝一杯今年的新茶', 'teapot+teacup-without-handle+herb', 2],
  ['今晚吃什么？一口好锅做三道菜', 'cooking+tomato+broccoli', 3],
  ['小家改造，百元好物专场', 'couch-and-lamp+potted-plant+candle', 4],
  ['换季护肤不踩雷，直播间专享价', 'lipstick+lotion-bottle+hibiscus', 5],
  ['宝妈囤货节，玩具绘本都有', 'teddy-bear+baby-bottle+balloon', 6],
  ['降噪耳机现场试听', 'headphone+mobile-phone+musical-notes', 7],
  ['通勤穿搭，一周不重样', 'dress+handbag+t-shirt', 8],
  ['草莓大棚直播采摘中', 'strawberry+cherries+herb', 1],
  ['办公室零食试吃大会', 'cookie+doughnut+popcorn', 3],
  ['手冲咖啡入门，边喝边聊', 'hot-beverage+croissant+sparkles', 2],
];
const chatter = [
  '来啦来啦',
  '主播好，今天有什么福利？',
  '上次买的很不错，回购了',
  '1 号链接还有货吗',
  '包邮吗？',
  '已下单，等发货',
];

function demoRoom(at: number): Room {
  const [name, things, tenantId] = shows[at % shows.length]!;
  const comment = (content: string, turn: number) => {
    const nickname = findUser(writerId(at + turn + 9))?.nickname;
    return JSON.stringify({ type: 'COMMENT', content, nickname, time: turn, feature: '' });
  };
  return {
    id: at + 1,
    name,
    tenantId,
    // Of the covers, every third has no words on it.
    coverImg: pictureUrl(`post/${things}+${at * 3 + 2}-120.png`),
    official: at % 5 === 0 ? 1 : 0,
    anchorUserId: at === 0 ? CAPTAIN : writerId(at),
    goods: at % 7 === 3 ? 0 : ((at + 3) * 2671) % 9000,
    comments: chatter.slice(at % 3).map(comment),
  };
}

/** The newest first. */
const rooms = lazyState(() => Array.from({ length: 22 }, (_, at) => demoRoom(at)));

export const roomsOnAir = () => rooms().filter(({ offAir }) => !offAir);
export const isLive = (userId: number) => roomsOnAir().some(({ anchorUserId }) => anchorUserId === userId);

export function openRoom(room: Room) {
  for (const earlier of rooms()) if (earlier.anchorUserId === room.anchorUserId) earlier.offAir = true;
  rooms().unshift(room);
}

export function roomOf(id: number | string): Room {
  const room = rooms().find((one) => one.id === Number(id));
  if (!room) throw new Refusal('直播间不存在');
  return room;
}

export function roomRow({ comments: _, tenantId: __, offAir: ___, ...room }: Room): LiveRoomRow {
  const anchor = findUser(room.anchorUserId);
  return { ...room, userAvatar: anchor?.avatar, userNickname: anchor?.nickname };
}

/** The first is the one that the anchor is showing. */
export const goodsOf = ({ tenantId }: Room): RoomSpuRow[] =>
  searchSpus({ tenantId, pageNo: 1, pageSize: 12 })
    .slice(0, 12)
    .map((spu, at) => ({ id: at + 1, spuId: spu.id, isLive: at === 0, spu }));

/** By a code of `AnchorRankEnum`. */
export const anchorRank = (type: number): AnchorRankRow[] =>
  Array.from({ length: 12 }, (_, at) => {
    const { id, avatar, nickname } = findUser(writerId(type * 5 + at * 2))!;
    return {
      userId: id,
      userAvatar: avatar,
      userNickname: nickname,
      isLive: isLive(id),
      totalCount: Math.round(386_000 / (type * 3 + 1) / (at + 1) ** 1.7),
    };
  });
