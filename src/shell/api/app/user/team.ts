import { get, post } from '../../endpoint';

export const team = {
  getUserIdentity: get('/user/getUserIdentity'),
  getUserDirectPushNumberStatistics: get('/user/getUserDirectPushNumberStatistics'),
  getUserGroupByIdentityType: get('/user/getUserGroupByIdentityType'),
  getUserGroupMemberByMemberType: post('/user/getUserGroupMemberByMemberType'),
  getMyGroupStatistics: get('/user/getMyGroupStatistics'),
  getUserSubordinatePage: post('/user/getUserSubordinatePage'),
  getUserGroupPage: post('/user/getUserGroupPage'),
  getMemberAndPartnerIncome: post('/user/getMemberAndPartnerIncome'),
};
