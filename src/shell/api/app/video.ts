import { get, post } from '../endpoint';

export const video = {
  deleteVideo: get('/video/deleteVideo'),
  getVideoDetail: get('/video/getVideoDetail'),
  toggleVideoGoods: get('/video/toggleVideoGoods'),
  editVideo: post('/video/editVideo'),
  getVideoPage: post('/video/getVideoPage'),
};
