import { get, post } from '../../endpoint';

export const wallet = {
  getUserMoneyInfo: get('/user/getUserMoneyInfo'),
  getMyCommission: post('/user/getMyCommission'),
  changePointToCardPoint: get('/user/changePointToCardPoint'),
  getIncomeStatistics: post('/user/getIncomeStatistics'),
};
