import { article } from './article';
import { auth } from './auth';
import { farm } from './farm';
import { category } from './category';
import { coin } from './coin';
import { common } from './common';
import { fund } from './fund';
import { lottery } from './lottery';
import { home } from './home';
import { invoice } from './invoice';
import { marketing } from './marketing';
import { order } from './order';
import { product } from './product';
import { recommend } from './recommend';
import { user } from './user';
import { application } from './application';
import { web } from './web';
import { store } from './store';
import { mine } from './mine';
import { shop } from './shop';
import { video } from './video';
import { room } from './room';
import { anchor } from './anchor';
import { staff } from './staff';
import { merchant } from './merchant';
import { blog } from './blog';
import { meeting } from './meeting';

/** Every endpoint group of the app API. */
export const appGroups = {
  article,
  auth,
  farm,
  category,
  coin,
  common,
  fund,
  lottery,
  home,
  invoice,
  marketing,
  order,
  product,
  recommend,
  user,
  application,
  web,
  store,
  mine,
  shop,
  video,
  room,
  anchor,
  staff,
  merchant,
  blog,
  meeting,
};
