import { get, post, type Id, type Page, type PageQuery } from '../endpoint';

/** The player's record in both games. All but the levels are kilograms. */
export interface FarmUser {
  /** In the player's stock: what the ranch's goods are paid with. */
  currentMilk: number;
  /** In the cow, waiting to be milked. */
  currentCowMilk: number;
  grass: number;
  cowLevel: number;
  historyMilk: number;
  water: number;
  fertilizer: number;
  treeLevel: number;
  growth: number;
}
interface GameDetail {
  farmUser?: Partial<FarmUser> | null;
  unreadNumber?: number | null;
}
export interface CowDetail extends GameDetail {
  /** `decorate` is JSON text: the names of what the cow wears. */
  cow?: { decorate?: string | null } | null;
}

export interface FruitTree {
  id: number;
  saplingId: number;
  /** Code of `TreeStatusEnum`. */
  status: number;
  growth: number;
  isActive: boolean;
}
export interface TreeStage {
  treeImage?: string;
  needGrowth?: number;
}
export interface Sapling {
  id: number;
  name: string;
  /** JSON text of four `TreeStage`s. */
  feature?: string | null;
  /** 0: no longer offered. */
  status: number;
  sorts: number;
  stock: number;
  /** The group of goods that a ripe tree is exchanged for. */
  farmProductId: number;
}
export interface TreeDetail extends GameDetail {
  trees?: FruitTree[] | null;
  saplingList?: Sapling[] | null;
}

export interface FarmRankRow extends Partial<Pick<FarmUser, 'historyMilk' | 'growth'>> {
  userNickname?: string;
  userAvatar?: string;
  isLive?: boolean;
}
export interface FarmMail {
  id: number;
  name: string;
  description: string;
}
export interface FarmTask {
  id: number;
  /** Code of `FarmTaskKindEnum`. */
  kind: number;
  name: string;
  description: string;
  mainImage: string;
  reward: number;
  /** Completions that are left, and that were made. */
  stock: number;
  sales: number;
  limitCount: number;
  /** The product that the task asks for. */
  relateId?: number;
  /** JSON text; its `url` is the link that the task asks to open. */
  feature?: string | null;
  /** Absent until the task is claimed; then `status` 0, and 1 when it is finished. */
  userTask?: { status: number } | null;
}
export interface FarmProduct {
  id: number;
  name: string;
  mainImage: string;
  stock: number;
  /** The price of one in the ranch. */
  milk?: number;
}
export interface FarmExchange {
  count: number;
  farmProductId: number;
  userAddressId: number;
}
export interface FarmExchangeOrder {
  id: number;
  farmProductName: string;
  farmProductMainImage: string;
  /** Code of `FarmTypeEnum`. */
  type: number;
  milk?: number;
  count: number;
  createdAt: string;
  /** 0 waits, 1 is sent, 2 has arrived. */
  logisticsStatus: number;
}
export interface FarmFlowRecord {
  id: number;
  /** Code of `GrassFlowTradeEnum`. */
  tradeType: number;
  /** 0 adds, anything else takes away. */
  type: number;
  amount: number;
  /** What was left afterwards. */
  weight: number;
  createdAt: string;
}

/** `type` is a code of `FarmTypeEnum`. */
type GameQuery = PageQuery & { type: number };

export const farm = {
  getCowDetail: get<undefined, CowDetail | null>('/farm/getCowDetail'),
  eatGrass: get<{ grass: number }, void>('/farm/eatGrass'),
  milking: get<undefined, void>('/farm/milking'),
  getCowRank: get<undefined, FarmRankRow[] | null>('/farm/getCowRank'),
  getTreeDetail: get<undefined, TreeDetail | null>('/farm/getTreeDetail'),
  getCurrentTreeDetail: get('/farm/getCurrentTreeDetail'),
  editTreeIsActive: get<{ treeId: Id }, void>('/farm/editTreeIsActive'),
  addTree: get<{ saplingId: Id }, void>('/farm/addTree'),
  getSaplingList: get('/farm/getSaplingList'),
  waterTree: get<{ treeId: Id; water: number }, void>('/farm/waterTree'),
  getTreeRank: get<undefined, FarmRankRow[] | null>('/farm/getTreeRank'),
  applyFertilizer: get<{ treeId: Id; fertilizer: number }, void>('/farm/applyFertilizer'),
  giveUpTree: get<{ treeId: Id }, void>('/farm/giveUpTree'),
  /** `relateId` is the task's own id. */
  doneUserTask: get<{ kind: number; relateId: Id }, void>('/farm/doneUserTask'),
  getMailBoxPage: post<GameQuery, Page<FarmMail>>('/farm/getMailBoxPage'),
  /** `id` is the `farmProductId` of a sapling. */
  getFarmProductPage: post<GameQuery & { id?: number }, Page<FarmProduct>>('/farm/getFarmProductPage'),
  exchangeFarmProduct: post<FarmExchange, void>('/farm/exchangeFarmProduct'),
  exchangeTreeProduct: post<FarmExchange & { treeId: number }, void>('/farm/exchangeTreeProduct'),
  getMyExchangeProductPage: post<PageQuery & { status?: number }, Page<FarmExchangeOrder>>(
    '/farm/getMyExchangeProductPage',
  ),
  getFarmTaskPage: post<GameQuery, Page<FarmTask>>('/farm/getFarmTaskPage'),
  editCow: post<{ decorate: string }, void>('/farm/editCow'),
  editUserTask: post<{ taskId: number }, void>('/farm/editUserTask'),
  getGrassFlowPage: post<PageQuery, Page<FarmFlowRecord>>('/farm/getGrassFlowPage'),
  getWaterFlowPage: post<PageQuery, Page<FarmFlowRecord>>('/farm/getWaterFlowPage'),
};
