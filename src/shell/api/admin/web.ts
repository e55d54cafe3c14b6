import { get, post, type Id, type PageQuery } from '../endpoint';

export interface AdminHomeStatistics {
  /** Open work: orders to ship, requests to decide, returned goods to deal with. */
  waitDelivery?: number | null;
  afterSale?: number | null;
  returnConfirm?: number | null;
  /** Who joined yesterday, ever, and in the last seven days. */
  yesterdayUser?: number | null;
  totalUser?: number | null;
  weekUser?: number | null;
  yesterdayOrder?: number | null;
  todayOrder?: number | null;
}

/** One distribution setting. Whatever else the server keeps in a row goes back with it. */
export interface KivoConfigRow {
  id: Id;
  /** The server's key. */
  name?: string;
  /** Its name for the operators. */
  remark?: string | null;
  value?: string | null;
}

export const web = {
  getAllWebConfig: get('/web/getAllWebConfig'),
  getKivoConfigList: get<PageQuery, KivoConfigRow[] | null>('/web/getKivoConfigList'),
  getHomeStatistics: get<undefined, AdminHomeStatistics | null>('/web/getHomeStatistics'),
  getHomeTodoList: get('/web/getHomeTodoList'),
  webBatch: get('/web/batch'),
  getCustomPageDetail: get('/web/getCustomPageDetail'),
  deleteCustomPage: get('/web/deleteCustomPage'),
  getNavigationDetail: get('/web/getNavigationDetail'),
  getBannerDetail: get('/web/getBannerDetail'),
  deleteBanner: get('/web/deleteBanner'),
  deleteNavigation: get('/web/deleteNavigation'),
  deleteStore: get('/web/deleteStore'),
  getStoreDetail: get('/web/getStoreDetail'),
  deleteAdvertisement: get('/web/deleteAdvertisement'),
  getAdvertisementDetail: get('/web/getAdvertisementDetail'),
  getPosterDetail: get('/web/getPosterDetail'),
  deletePoster: get('/web/deletePoster'),
  getOnePostDetail: get('/web/getOnePostDetail'),
  deleteOnePost: get('/web/deleteOnePost'),
  modifyWebConfig: post('/web/modifyWebConfig'),
  modifyKivoConfig: post<KivoConfigRow, null>('/web/modifyKivoConfig'),
  editCustomPage: post('/web/editCustomPage'),
  getCustomPage: post('/web/getCustomPage'),
  editBanner: post('/web/editBanner'),
  getBannerPage: post('/web/getBannerPage'),
  editNavigation: post('/web/editNavigation'),
  getNavigationPage: post('/web/getNavigationPage'),
  getStorePage: post('/web/getStorePage'),
  editStore: post('/web/editStore'),
  getAdvertisementPage: post('/web/getAdvertisementPage'),
  editAdvertisement: post('/web/editAdvertisement'),
  editPoster: post('/web/editPoster'),
  getPosterPage: post('/web/getPosterPage'),
  editOnePost: post('/web/editOnePost'),
  getOnePostPage: post('/web/getOnePostPage'),
};
