import { get, post, type Id } from '../../endpoint';

/** What a user writes on their name card. It is saved whole: an absent field is cleared. */
export interface BusinessCardFields {
  /** Absent until the card is first saved. */
  id?: Id;
  name?: string;
  /** The personal signature. */
  description?: string;
  phone?: string;
  email?: string;
  /** Holds the company's name; the address is in `mergerName`. */
  address?: string;
  mergerName?: string;
  latitude?: number | string;
  longitude?: number | string;
  wechat?: string;
  /** URL of the picture with the WeChat code. */
  weChatQr?: string;
  company?: string;
  job?: string;
  imageList?: string;
}

/** With what the owner's account says, which stands in for empty fields. */
export interface BusinessCard extends BusinessCardFields {
  userId?: number;
  nickname?: string;
  avatar?: string;
  username?: string;
  serviceName?: string;
  tenantId?: Id;
}

export const invitations = {
  /** The base64 text of a JPEG, as all QR pictures of the server. */
  getInviteQrcode: post<undefined, string | null>('/user/getInviteQrcode'),
  getBossInviteQrcode: post<undefined, string | null>('/user/getBossInviteQrcode'),
  changeBossRelationship: get('/user/changeBossRelationship'),
  getMyBusinessCard: get<{ userId: Id }, BusinessCard | null>('/user/getMyBusinessCard'),
  editBusinessCard: post<BusinessCardFields, null>('/user/editBusinessCard'),
};
