import { afterSales } from './afterSales';
import { editor } from './editor';
import { figures } from './figures';
import { goods } from './goods';
import { indicators } from './indicators';
import { orders } from './orders';
import { settings } from './settings';
import { wallet } from './wallet';

export type * from './afterSales';
export type * from './editor';
export type * from './figures';
export type * from './goods';
export type * from './indicators';
export type * from './orders';
export type * from './settings';
export type * from './wallet';

/** One group of the server, declared theme by theme. */
export const merchant = {
  ...afterSales,
  ...editor,
  ...figures,
  ...goods,
  ...indicators,
  ...orders,
  ...settings,
  ...wallet,
};
