import { admin } from './admin';
import { afterSale } from './afterSale';
import { article } from './article';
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
import { user } from './user';
import { web } from './web';
import { shop } from './shop';
import { video } from './video';
import { room } from './room';
import { anchor } from './anchor';
import { meeting } from './meeting';

/** Every endpoint group of the admin API. */
export const adminGroups = {
  admin,
  afterSale,
  article,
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
  user,
  web,
  shop,
  video,
  room,
  anchor,
  meeting,
};
