import { priceOrder, type Purchase } from '@/checkout/pricing';
import type { UserAddress } from '@/shell/api/app/order';
import { Refusal, type Call } from '../../endpoints';
import { lazyState } from '../../state';

/** Each phone of a user has a token of its own. */
export type Buyer = Pick<Call, 'user' | 'token'>;

type Quote = Pick<Purchase, 'lines' | 'coin' | 'bargainRecord'>;

/** What each phone was last told about some goods. Its order names no amount, and is to cost what the buyer has seen. */
const quotes = lazyState(() => new Map<string, Quote>());
const keyOf = ({ token }: Buyer, { lines }: Quote) =>
  [token, ...lines.map(({ sku, activity }) => `${sku.id}/${activity?.activityId ?? ''}`)].join();

/** Keeps a copy: the goods change. */
export const keepQuote = (buyer: Buyer, quote: Quote) => void quotes().set(keyOf(buyer, quote), structuredClone(quote));

/** Where each phone was last told that an address lies: the freight depends on it. */
const provinces = lazyState(() => new Map<string, number>());
const placeOf = ({ token }: Buyer, addressId?: number) => `${token}/${addressId}`;

export function keepPlaces(buyer: Buyer, addresses: UserAddress[]) {
  for (const { id, province } of addresses) provinces().set(placeOf(buyer, id), province);
}

export function refuseOtherPrice(buyer: Buyer, purchase: Purchase, addressId?: number) {
  const quote = quotes().get(keyOf(buyer, purchase));
  if (!quote) return;
  const lines = quote.lines.map((line, index) => ({ ...line, count: purchase.lines[index]!.count }));
  const bargainRecord = purchase.bargainRecord && quote.bargainRecord;
  const province = provinces().get(placeOf(buyer, addressId)) ?? purchase.province;
  const seen = priceOrder({ ...purchase, lines, coin: quote.coin, bargainRecord, province });
  if (seen.finalTotalPrice !== priceOrder(purchase).finalTotalPrice) throw new Refusal('订单金额有变化，请重新确认');
}
