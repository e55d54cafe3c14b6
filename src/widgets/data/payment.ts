import { payWithWechat, type Prepayment } from '@/platform/wechat';
import { showModal } from '@/shell/dialogs';

/**
 * Hands a payment that the server has prepared to WeChat, and tells whether it was paid. If so, a dialog says it, and
 * `onConfirmed` runs when that is closed. Else the order stays unpaid, without a word.
 */
export async function payOrder({ prepayId, nonceStr, timeStamp, sign }: Partial<Prepayment>, onConfirmed?: () => void) {
  const paid = (await payWithWechat({ prepayId, nonceStr, timeStamp, sign } as Prepayment)) === 'paid';
  if (paid) showModal({ title: '温馨提示', content: '支付成功', showCancel: false, success: onConfirmed });
  return paid;
}
