import { post } from '../endpoint';

export const home = {
  getUserListPage: post('/user/getUserListPage'),
};
