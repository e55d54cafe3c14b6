import type { PeriodAmounts } from '../../../money';
import { get, post, type Id, type Page, type PageQuery } from '../../endpoint';

/** A district that the user manages. */
export interface AgentArea {
  cityAndAreaName: string;
  /** Division code. */
  locationId: Id;
}

export interface AreaHomeStatistics {
  /** The balance that can be withdrawn. */
  point?: number;
  areaCount?: number;
  partnerCount?: number;
  expireTime?: string | null;
  userAgentLevelList?: AgentArea[] | null;
  incomeTimeVO?: PeriodAmounts | null;
}

export interface AreaPartner {
  id: number;
  partnerName?: string | null;
  /** Code of `AllIdentityTypeEnum`. */
  type?: number | null;
  createdAt?: string | null;
}

/** A district with the codes of its city and province. */
export interface AreaApplyItem {
  province: number;
  city: number;
  area: number;
}

/** An application to become the regional centre of some districts. */
export interface AreaApply {
  id: number;
  areaApplyDetails?: { areaName: string }[] | null;
  amount: number;
  /** Code of `AgentEnum`. */
  status: number;
  createdAt: string;
}

export interface CityAreaApplyInfo {
  /** The districts that have an owner. */
  exist?: { area: Id }[] | null;
  /** Of one district. */
  areaPrice?: number | null;
}

export const agents = {
  getAreaHomeStatistics: get<undefined, AreaHomeStatistics | null>('/user/getAreaHomeStatistics'),
  /** Without `area` it covers all the user's districts. */
  getAreaPartnerPage: post<PageQuery & { area?: Id }, Page<AreaPartner>>('/user/getAreaPartnerPage'),
  getTotalUserAgentCommission: get('/user/getTotalUserAgentCommission'),
  getAgentCommissionDetailByTimeType: post('/user/getAgentCommissionDetailByTimeType'),
  getAreaApplyList: get<{ city: Id }, CityAreaApplyInfo | null>('/user/getAreaApplyList'),
  getAreaApplyPage: post<PageQuery, Page<AreaApply>>('/user/getAreaApplyPage'),
  getAreaApplyDetail: get<{ id: Id }, AreaApply | null>('/user/getAreaApplyDetail'),
  editAreaApply: post<{ areaList: AreaApplyItem[] }, null>('/user/editAreaApply'),
  cancelAreaApply: get<{ id: Id }, null>('/user/cancelAreaApply'),
  deleteAreaApply: get('/user/deleteAreaApply'),
};
