import { get, post, type Id, type Page, type PageQuery } from '../endpoint';
import type { Spu } from './product';

/** One message of a live room. It travels as JSON text. */
export interface LiveComment {
  type: 'COMMENT' | 'SYSTEM';
  content: string;
  nickname?: string;
  time?: number;
  feature?: string;
}

export interface LiveRoomRow {
  id: number;
  name?: string;
  coverImg?: string;
  official?: number | null;
  anchorUserId: number;
  userAvatar?: string;
  userNickname?: string;
  /** The likes of the current broadcast. */
  goods?: number | null;
}

export interface RoomDetail {
  /** Picture and chat id of the anchor. */
  avatar?: string;
  msgUserId?: number;
  isAttention?: boolean;
  /** Each holds the text of a `LiveComment`. */
  commentList?: { content?: string | null }[] | null;
  room?: Pick<LiveRoomRow, 'name' | 'goods' | 'anchorUserId'> | null;
}

export interface RoomSpuRow {
  id: number;
  spuId: number;
  isLive?: boolean;
  spu: Pick<Spu, 'id' | 'name' | 'mainImage' | 'minPrice' | 'originalPrice'>;
}

/** What a room is created from. */
export interface LiveRoom {
  name?: string;
  coverImg: string;
  shareImg: string;
  feedsImg: string;
  startTime: string;
  endTime: string;
  anchorName?: string;
  anchorUserId?: number;
  closeComment: number;
}

interface RoomMessage {
  anchorUserId?: number;
  msgUserId?: number;
  roomId: Id;
  messageType: 'COMMENT';
  /** The text of a `LiveComment`. */
  message: string;
}

export const room = {
  getRoomDetail: get<{ id: Id }, RoomDetail | null>('/room/getRoomDetail'),
  getRoomSpuList: get<{ roomId: Id; title?: string }, RoomSpuRow[] | null>('/room/getRoomSpuList'),
  startRecord: get<{ cname: string; roomId: string }, null>('/room/startRecord'),
  stopRecord: get('/room/stopRecord'),
  /** Lets its holder into the room's channel, in a role of `RtcRole`. */
  getLiveToken: get<{ roomId: Id; role: number }, string | null>('/room/getLiveToken'),
  /** Follows a user, or ends that. */
  attentionAnchor: get<{ anchorUserId: Id }, null>('/room/attentionAnchor'),
  getRoomPage: post<PageQuery, Page<LiveRoomRow>>('/room/getRoomPage'),
  sendRoomMessage: post<RoomMessage, null>('/room/sendRoomMessage'),
  /** Returns the id of the new room. */
  editRoom: post<LiveRoom, number | null>('/room/editRoom'),
};
