import { dark, disc, duo, type Draw } from './recipes';

const tint = (from: string, to: string) => (name: string) => disc(name, from, to, 28);
const coral = tint('#FF9A85', '#FF4A5E');
const amber = tint('#FFD08A', '#FF9F2E');
const blue = tint('#8FB8FF', '#4C7DF5');
const mint = tint('#6FE0BC', '#14B896');
const violet = tint('#C7A4FF', '#8C62F2');

/** The menus of the merchant's home. */
export const merchant: Record<string, Draw> = {
  'merchant-share': duo('qr-code', 28, [dark[0], '#E4E6EB']),
  'merchant-clerks': blue('users'),

  'merchant-all-orders': duo('receipt', 28),
  'merchant-flash-sales': duo('lightning', 28),
  'merchant-bargains': duo('scissors', 28),
  'merchant-bookings': duo('calendar-check', 28),

  'merchant-campaigns': duo('megaphone', 28),
  'merchant-hours': duo('clock', 28),
  'merchant-events': duo('flag', 28),
  'merchant-customers': duo('address-book', 28),
  'merchant-classes': duo('users-three', 28),
  'merchant-scan': duo('scan', 28),

  'merchant-decor': duo('paint-roller', 28),
  'merchant-posters': duo('image', 28),
  'merchant-details': duo('article', 28),
  'merchant-licences': duo('certificate', 28),

  'merchant-publish': coral('plus-square'),
  'merchant-goods': amber('package'),
  'merchant-orders': blue('receipt'),
  'merchant-withdraw': mint('wallet'),
  'merchant-selection': violet('seal-check'),
  'merchant-after-sales': blue('arrows-clockwise'),
  'merchant-shop': mint('storefront'),
  'merchant-exchange': violet('swap'),
  'merchant-free': coral('gift'),
  'merchant-commission': amber('coins'),
  'merchant-service': coral('headset'),
};
