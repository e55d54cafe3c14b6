import { get, post } from '../endpoint';

export const common = {
  getAreaList: get('/common/getAreaList'),
  getLogisticsCompanyList: get('/common/getLogisticsCompanyList'),
  deleteJob: get('/common/deleteJob'),
  getJobDetail: get('/common/getJobDetail'),
  updateFile: post('/common/updateFile'),
  uploadFile: post('/common/uploadFile'),
  editJob: post('/common/editJob'),
  getJobPage: post('/common/getJobPage'),
  getJobApplyPage: post('/common/getJobApplyPage'),
};
