import { get, post } from '../endpoint';

export const lottery = {
  deleteLottery: get('/lottery/deleteLottery'),
  getLotteryDetail: get('/lottery/getLotteryDetail'),
  editLottery: post('/lottery/editLottery'),
  getLotteryPage: post('/lottery/getLotteryPage'),
  getLotteryRecordPage: post('/lottery/getLotteryRecordPage'),
};
