import { get, post } from '../../endpoint';

export const agents = {
  getAreaHomeStatistics: get('/user/getAreaHomeStatistics'),
  getAreaPartnerPage: post('/user/getAreaPartnerPage'),
  getTotalUserAgentCommission: get('/user/getTotalUserAgentCommission'),
  getAgentCommissionDetailByTimeType: post('/user/getAgentCommissionDetailByTimeType'),
  getAreaApplyList: get('/user/getAreaApplyList'),
  getAreaApplyPage: post('/user/getAreaApplyPage'),
  getAreaApplyDetail: get('/user/getAreaApplyDetail'),
  editAreaApply: post('/user/editAreaApply'),
  cancelAreaApply: get('/user/cancelAreaApply'),
  deleteAreaApply: get('/user/deleteAreaApply'),
};
