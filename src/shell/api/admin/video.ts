import { get, post } from '../endpoint';

export const video = {
  deleteVideo: get('/video/deleteVideo'),
  getVideoDetail: get('/video/getVideoDetail'),
  auditVideo: post('/video/auditVideo'),
  editVideo: post('/video/editVideo'),
  getVideoPage: post('/video/getVideoPage'),
  updateVideoPoster: post('/video/updateVideoPoster'),
};
