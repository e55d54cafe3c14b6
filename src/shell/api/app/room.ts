import { get, post } from '../endpoint';

export const room = {
  getRoomDetail: get('/room/getRoomDetail'),
  getRoomSpuList: get('/room/getRoomSpuList'),
  startRecord: get('/room/startRecord'),
  stopRecord: get('/room/stopRecord'),
  getLiveToken: get('/room/getLiveToken'),
  attentionAnchor: get('/room/attentionAnchor'),
  getRoomPage: post('/room/getRoomPage'),
  sendRoomMessage: post('/room/sendRoomMessage'),
  editRoom: post('/room/editRoom'),
};
