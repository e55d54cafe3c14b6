import type { Mounted } from '../endpoints';
import { application } from './app/application';
import { category } from './app/category';
import { marketing } from './app/marketing';
import { store } from './app/store';
import { article } from './app/article';
import { auth } from './app/auth';
import { common } from './app/common';
import { mine } from './app/mine';
import { home } from './app/home';
import { order } from './app/order';
import { product } from './app/product';
import { user } from './app/user';
import { web } from './app/web';

/** The handlers of each API. An endpoint that is missing here answers 404, as the real server does. */
export const groups: { app: Mounted[]; admin: Mounted[] } = {
  app: [
    ...store,
    ...marketing,
    ...category,
    ...application,
    ...article,
    ...auth,
    ...common,
    ...mine,
    ...home,
    ...order,
    ...product,
    ...user,
    ...web,
  ],
  admin: [],
};
