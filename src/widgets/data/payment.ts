import { payWithWechat, type Prepayment } from '@/platform/wechat';
import { showNotice } from '@/shell/dialogs';

/**
 * Hands a payment that the server has prepared to WeChat, and returns whether it was paid. If so, a dialog says it, and
 * `onConfirmed` runs when that is closed. Else the order stays unpaid, and only `onUnpaid` may tell the user.
 */
export async function payOrder(
  { prepayId, nonceStr, timeStamp, sign }: Partial<Prepayment>,
  onConfirmed?: () => void,
  onUnpaid?: (result: 'cancelled' | 'failed') => void,
) {
  const result = await payWithWechat({ prepayId, nonceStr, timeStamp, sign } as Prepayment);
  if (result === 'paid') showNotice('支付成功', onConfirmed);
  else if (result !== 'missing') onUnpaid?.(result);
  return result === 'paid';
}
