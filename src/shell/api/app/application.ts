import { post } from '../endpoint';

export const application = {
  getPhotoPage: post('/app/getPhotoPage'),
};
