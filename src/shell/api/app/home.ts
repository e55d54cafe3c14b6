import { get } from '../endpoint';

export const home = {
  getBanner: get('/home/getBanner'),
  getHomeInfo: get('/home/getHomeInfo'),
  getStoreInfo: get('/home/getStoreInfo'),
};
