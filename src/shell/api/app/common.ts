import { get, post, type Id, type Page, type PageQuery } from '../endpoint';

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

export interface JobPosting {
  id: number;
  mainImage: string;
  title: string;
  salary: string;
}

export const common = {
  getAreaList: get<{ level: number; pid: Id }, AreaOption[] | null>('/common/getAreaList'),
  getLogisticsCompanyList: get<undefined, { code: string; name: string }[] | null>('/common/getLogisticsCompanyList'),
  getPlatformMsgUser: get<{ msgUserId?: Id }, MsgUser | null>('/common/getPlatformMsgUser'),
  getNormalMsgUser: get<{ userId: Id }, MsgUser | null>('/common/getNormalMsgUser'),
  getJobPage: post<PageQuery, Page<JobPosting>>('/common/getJobPage'),
  editJobApply: post('/common/editJobApply'),
  getCommonQrcode: post('/common/getCommonQrcode'),
};
