import { get, post } from '../../endpoint';

export const freeOrders = {
  getRewardQueue: get('/user/getRewardQueue'),
  getFreeOrderMoney: get('/user/getFreeOrderMoney'),
  getFreeOrderPage: post('/user/getFreeOrderPage'),
  editVoiceSet: get('/user/editVoiceSet'),
  getMyInviteFirstBuyStatistics: get('/user/getMyInviteFirstBuyStatistics'),
};
