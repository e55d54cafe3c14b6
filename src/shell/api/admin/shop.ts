import type { LocalShop } from '../app/shop';
import { get, post, type Page, type PageQuery } from '../endpoint';

/** A shop of either kind. */
export type AdminShopRow = Pick<LocalShop, 'id' | 'avatar' | 'shopName' | 'mergerName' | 'address' | 'phone'>;

export const shop = {
  deleteShop: get('/shop/deleteShop'),
  editShopUser: get('/shop/editShopUser'),
  getShopDetail: get('/shop/getShopDetail'),
  getAppointmentSettingBySpuId: get('/shop/getAppointmentSettingBySpuId'),
  deleteIndustry: get('/shop/deleteIndustry'),
  getIndustryFirstList: get('/shop/getIndustryFirstList'),
  editShopBoss: get('/shop/editShopBoss'),
  deleteActivityRegister: get('/shop/deleteActivityRegister'),
  getSelectionApplyDetail: get('/product/getSelectionApplyDetail'),
  resetMerchantPassword: get('/shop/resetMerchantPassword'),
  deleteAnnouncement: get('/shop/deleteAnnouncement'),
  getAnnouncementDetail: get('/shop/getAnnouncementDetail'),
  getShopAnnouncementList: get('/shop/getShopAnnouncementList'),
  getFreezeAmountPage: post('/fund/getFreezeAmountPage'),
  editShopServiceRate: post('/shop/editShopServiceRate'),
  editShop: post('/shop/editShop'),
  getShopPage: post<PageQuery & { title?: string }, Page<AdminShopRow> & PageQuery>('/shop/getShopPage'),
  editAppointmentSetting: post('/shop/editAppointmentSetting'),
  getIndustryList: post('/shop/getIndustryList'),
  editIndustry: post('/shop/editIndustry'),
  getIndustrySecondList: post('/shop/getIndustrySecondList'),
  getActivityRegisterPage: post('/shop/getActivityRegisterPage'),
  auditActivityRegister: post('/shop/auditActivityRegister'),
  getSelectionApplyPage: post('/product/getSelectionApplyPage'),
  auditSelectionApply: post('/product/auditSelectionApply'),
  auditSelection: post('/product/auditSelection'),
  getAnnouncementPage: post('/shop/getAnnouncementPage'),
  editAnnouncement: post('/shop/editAnnouncement'),
  getShopAnnouncementPage: post('/shop/getShopAnnouncementPage'),
  sendAnnouncement: post('/shop/sendAnnouncement'),
};
