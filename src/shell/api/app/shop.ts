import { get, post } from '../endpoint';

export const shop = {
  getShopDetail: get('/shop/getShopDetail'),
  getActivityRegisterDetail: get('/shop/getActivityRegisterDetail'),
  getIndustryFirstList: get('/shop/getIndustryFirstList'),
  cancelAppointment: get('/shop/cancelAppointment'),
  getShop: get('/shop/getShop'),
  switchShop: get('/shop/switchShop'),
  getBossInviteStatistics: get('/shop/getBossInviteStatistics'),
  getBossInviteShopList: get('/shop/getBossInviteShopList'),
  getBossInviteCommissionList: get('/shop/getBossInviteCommissionList'),
  deleteActivityRegister: get('/shop/deleteActivityRegister'),
  getNearbyShopPage: post('/shop/getNearbyShopPage'),
  getIndustrySecondList: post('/shop/getIndustrySecondList'),
  getActivityRegisterPage: post('/shop/getActivityRegisterPage'),
  getAppointmentSettingPage: post('/shop/getAppointmentSettingPage'),
  editAppointmentSetting: post('/shop/editAppointmentSetting'),
  editActivityRegister: post('/shop/editActivityRegister'),
  getShopAnnouncementPage: post('/shop/getShopAnnouncementPage'),
  getBossShopPage: post('/shop/getBossShopPage'),
  getBossInviteShopPage: post('/shop/getBossInviteShopPage'),
};
