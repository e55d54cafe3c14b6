import type { Prepayment } from '@/platform/wechat';
import { get, post, type Id, type Page, type PageQuery } from '../endpoint';
import type { Spu } from './product';

export interface AnchorRankRow {
  userId: number;
  userAvatar?: string;
  userNickname?: string;
  isLive?: boolean;
  totalCount?: number | null;
}

/** The head of anybody's home page, anchor or not. */
export interface AnchorHome {
  id?: number;
  userAvatar?: string;
  userNickname?: string;
  description?: string | null;
  /** Code of `GenderEnum`. */
  gender?: number | null;
  isLive?: boolean;
  /** The viewer follows this user. */
  isAttention?: boolean;
  fansCount?: number;
  /** How many people this user follows. */
  attentionCount?: number;
  /** Likes received. */
  goodsCount?: number;
  /** Goods in the showcase. */
  windowsCount?: number;
}

export interface AnchorDepositInfo {
  /** What the platform holds, in yuan. */
  amount?: number | null;
  anchorDepositId?: Id | null;
  /** Code of `RefundStatusEnum`. */
  refundStatus?: number | null;
  /** Code of `AnchorLevelEnum`. */
  anchorLevel?: number | null;
}

/** One product in a user's showcase. */
export interface AnchorWindowItem extends Pick<Spu, 'id' | 'name' | 'tagList' | 'sales' | 'feature'> {
  spuId: number;
  /** Code of `ProductEnum`. */
  spuType?: number;
  spu?: Pick<Spu, 'mainImage' | 'minPrice' | 'originalPrice'> | null;
}
export interface AnchorWindowQuery extends PageQuery {
  anchorId: Id;
  /** Words to search for. */
  title?: string;
  name?: string;
}

export const anchor = {
  getAnchorHome: get<{ userId: Id }, AnchorHome | null>('/anchor/getAnchorHome'),
  paidAnchorDeposit: get<undefined, AnchorDepositInfo | null>('/anchor/paidAnchorDeposit'),
  createAnchorDeposit: get<{ type: number; userAddressId: number }, Prepayment>('/anchor/createAnchorDeposit'),
  refundDeposit: get<{ id: Id }, null>('/anchor/refundDeposit'),
  getAnchorWindowsPage: post<AnchorWindowQuery, Page<AnchorWindowItem>>('/anchor/getAnchorWindowsPage'),
  /** `type` is a code of `AnchorRankEnum`. */
  getAnchorRank: post<{ type: number }, AnchorRankRow[] | null>('/anchor/getAnchorRank'),
};
