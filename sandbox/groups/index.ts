import type { Mounted } from '../endpoints';
import { article } from './app/article';
import { user } from './app/user';
import { web } from './app/web';

/** The handlers of each API. An endpoint that is missing here answers 404, as the real server does. */
export const groups: { app: Mounted[]; admin: Mounted[] } = {
  app: [...article, ...user, ...web],
  admin: [],
};
