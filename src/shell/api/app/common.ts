import { get, post, type Id } from '../endpoint';

export interface AreaOption {
  /** Division code. */
  value: Id;
  label: string;
}

/** An account of the chat service: a customer service on duty, or a user. */
export interface MsgUser {
  id: Id;
  nickname: string;
  serviceName?: string;
  tenantId?: Id;
  avatar: string;
}

export const common = {
  getAreaList: get<{ level: number; pid: Id }, AreaOption[] | null>('/common/getAreaList'),
  getLogisticsCompanyList: get<undefined, { code: string; name: string }[] | null>('/common/getLogisticsCompanyList'),
  getPlatformMsgUser: get<{ msgUserId?: Id }, MsgUser | null>('/common/getPlatformMsgUser'),
  getNormalMsgUser: get<{ userId: Id }, MsgUser | null>('/common/getNormalMsgUser'),
  getJobPage: post('/common/getJobPage'),
  editJobApply: post('/common/editJobApply'),
  getCommonQrcode: post('/common/getCommonQrcode'),
};
