import type { Mounted } from '../endpoints';
import { application } from './app/application';
import { article } from './app/article';
import { auth } from './app/auth';
import { category } from './app/category';
import { common } from './app/common';
import { home } from './app/home';
import { marketing } from './app/marketing';
import { mine } from './app/mine';
import { order } from './app/order';
import { product } from './app/product';
import { store } from './app/store';
import { userAddresses } from './app/user/addresses';
import { userInvitations } from './app/user/invitations';
import { userLists } from './app/user/lists';
import { userProfile } from './app/user/profile';
import { web } from './app/web';

/** Several files may serve one group, but not one endpoint: the second answer would never be heard. */
function join(files: Mounted[][]): Mounted[] {
  const all = files.flat();
  const twice = all.find(({ name }, index) => all.findIndex((other) => other.name === name) < index);
  if (twice) throw new Error(`Two files of the sandbox answer ${twice.name}.`);
  return all;
}

/**
 * The handlers of each API: one line for each file, in the order of the alphabet. An endpoint that is missing here
 * answers 404, as the real server does.
 */
export const groups = {
  app: join([
    application,
    article,
    auth,
    category,
    common,
    home,
    marketing,
    mine,
    order,
    product,
    store,
    userAddresses,
    userInvitations,
    userLists,
    userProfile,
    web,
  ]),
  admin: join([]),
};
