import { addresses } from './addresses';
import { agents } from './agents';
import { coupons } from './coupons';
import { dividends } from './dividends';
import { freeOrders } from './freeOrders';
import { invitations } from './invitations';
import { ledgers } from './ledgers';
import { lists } from './lists';
import { profile } from './profile';
import { reservations } from './reservations';
import { shopApplication } from './shopApplication';
import { team } from './team';
import { wallet } from './wallet';

export type * from './addresses';
export type * from './agents';
export type * from './coupons';
export type * from './dividends';
export type * from './freeOrders';
export type * from './invitations';
export type * from './ledgers';
export type * from './lists';
export type * from './profile';
export type * from './reservations';
export type * from './shopApplication';
export type * from './team';
export type * from './wallet';

/** One group of the server, declared theme by theme. */
export const user = {
  ...addresses,
  ...agents,
  ...coupons,
  ...dividends,
  ...freeOrders,
  ...invitations,
  ...ledgers,
  ...lists,
  ...profile,
  ...reservations,
  ...shopApplication,
  ...team,
  ...wallet,
};
