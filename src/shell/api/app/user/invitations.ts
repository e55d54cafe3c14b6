import { get, post } from '../../endpoint';

export const invitations = {
  /** The base64 text of a JPEG, as all QR pictures of the server. */
  getInviteQrcode: post<undefined, string | null>('/user/getInviteQrcode'),
  getBossInviteQrcode: post('/user/getBossInviteQrcode'),
  changeBossRelationship: get('/user/changeBossRelationship'),
  getMyBusinessCard: get('/user/getMyBusinessCard'),
  editBusinessCard: post('/user/editBusinessCard'),
};
