import { get, post } from '../endpoint';

export const lottery = {
  createCoinOrderWithAddress: get('/lottery/createCoinOrderWithAddress'),
  getLotteryByType: get('/lottery/getLotteryByType'),
  getCoinOrderDetail: get('/coin/getCoinOrderDetail'),
  createLotteryRecord: post('/lottery/createLotteryRecord'),
  getLotteryRecordPage: post('/lottery/getLotteryRecordPage'),
};
