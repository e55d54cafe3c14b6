import { randomUUID } from 'node:crypto';
import { clock, lazyState } from '../../state';

const open = lazyState(() => new Map<string, () => void>());

/** What the server hands to the app for WeChat Pay. `paid` runs once, when the user has paid. */
export function prepay(paid: () => void) {
  const prepayId = `wx${randomUUID().replaceAll('-', '')}`;
  open().set(prepayId, paid);
  return {
    prepayId,
    nonceStr: randomUUID().replaceAll('-', ''),
    timeStamp: String(Math.floor(clock.now() / 1000)),
  };
}

/** WeChat's notice of a payment; returns whether the payment was still open. */
export function payWechat({ prepayId }: { prepayId: string }): boolean {
  const paid = open().get(prepayId);
  open().delete(prepayId);
  paid?.();
  return !!paid;
}
