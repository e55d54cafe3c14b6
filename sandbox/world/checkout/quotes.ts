import { priceOrder, type Purchase } from '@/checkout/pricing';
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

export function refuseOtherPrice(buyer: Buyer, purchase: Purchase) {
  const quote = quotes().get(keyOf(buyer, purchase));
  if (!quote) return;
  const lines = quote.lines.map((line, index) => ({ ...line, count: purchase.lines[index]!.count }));
  const bargainRecord = purchase.bargainRecord && quote.bargainRecord;
  const seen = priceOrder({ ...purchase, lines, coin: quote.coin, bargainRecord });
  if (seen.finalTotalPrice !== priceOrder(purchase).finalTotalPrice) throw new Refusal('订单金额有变化，请重新确认');
}
