import { priceOrder, type Purchase } from '@/checkout/pricing';
import { Refusal } from '../../endpoints';
import { lazyState } from '../../state';

type Quote = Pick<Purchase, 'lines' | 'coin' | 'bargainRecord'>;

/** What each buyer was last told about some goods. Their order names no amount, and is to cost what they have seen. */
const quotes = lazyState(() => new Map<string, Quote>());
const keyOf = (userId: number, { lines }: Quote) =>
  [userId, ...lines.map(({ sku, activity }) => `${sku.id}/${activity?.activityId ?? ''}`)].join();

/** Keeps a copy: the goods change. */
export const keepQuote = (userId: number, quote: Quote) =>
  void quotes().set(keyOf(userId, quote), structuredClone(quote));

export function refuseOtherPrice(userId: number, purchase: Purchase) {
  const quote = quotes().get(keyOf(userId, purchase));
  if (!quote) return;
  const lines = quote.lines.map((line, index) => ({ ...line, count: purchase.lines[index]!.count }));
  const bargainRecord = purchase.bargainRecord && quote.bargainRecord;
  const seen = priceOrder({ ...purchase, lines, coin: quote.coin, bargainRecord });
  if (seen.finalTotalPrice !== priceOrder(purchase).finalTotalPrice) throw new Refusal('订单金额有变化，请重新确认');
}
