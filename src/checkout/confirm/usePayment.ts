import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { shareMiniProgram } from '@/platform/wechat';
import { api, isRefusal } from '@/shell/api';
import type { PayOrderReply } from '@/shell/api/app/order';
import type { Id } from '@/shell/api/endpoint';
import { hideLoading, showAlert, showLoading, showModal, showNotice, showToast } from '@/shell/dialogs';
import { DecimalMath } from '@/shell/money';
import { NavigationService } from '@/shell/navigation/service';
import { dispatch, store, UserActions } from '@/shell/store';
import { payOrder } from '@/widgets/data/payment';
import { OrderTypeEnum, PayTypeEnum, SpuTypeEnum } from '@/widgets/enums';
import { markRefused, useSubmit } from '@/widgets/hooks';
import { afterPayment } from '../afterPayment';
import type { Checkout } from './useCheckout';

/**
 * Takes the place of the checkout, so that nobody returns to it and pays for the same goods again. A page that is
 * earlier in the stack, such as the list whose order has been paid, doesn't open a second time.
 */
const leadTo: typeof NavigationService.navigate = (...route) => {
  if (NavigationService.current() === 'ConfirmOrder') NavigationService.goBack();
  NavigationService.navigate(...route);
};

/** From "提交订单" to the page that follows the purchase. */
export function usePayment(checkout: Checkout, reload: () => Promise<void>, unpaidOrderId?: Id) {
  const { lines, address, price, payType, orderType } = checkout;
  const navigation = useNavigation();
  const amount = price.finalTotalPrice;
  const [asksPassword, setAsksPassword] = useState(false);
  /** The order that a friend is to pay. */
  const [friendOrderId, setFriendOrderId] = useState<number>();

  /** The money is taken: whatever fails from here on must not keep the buyer from being led on. */
  function complete() {
    setFriendOrderId(undefined);
    if (payType === PayTypeEnum.VIP_CARD) {
      // The next page shows what is left, even before the server reports it.
      const { detail } = store.getState().user;
      const cardPoint = DecimalMath.sub(detail.cardPoint, amount);
      dispatch(UserActions.updateUserDetail({ ...detail, cardPoint }));
    }
    afterPayment();

    if (orderType === OrderTypeEnum.ONLINE_SELF)
      showModal({
        title: '支付成功',
        content: '您可以立即选择预约或者下次再预约',
        cancelText: '下次再约',
        confirmText: '立即预约',
        success: ({ confirm }) =>
          confirm ? leadTo('ShopSpuDetail', { spuId: lines[0]!.sku.spuId }) : leadTo('ShopOrderList'),
      });
    else if (!navigation.isFocused()) showToast({ title: '支付成功', icon: 'success' });
    else if (payType === PayTypeEnum.VIP_CARD) leadTo('ConfirmSuccess', { type: SpuTypeEnum.EXCHANGE, price: amount });
    else if (lines.every(({ sku }) => sku.type === SpuTypeEnum.NORMAL)) leadTo('FreeIncome');
    else leadTo('OrderList');
  }

  const [pay, paying] = useSubmit(async (securityPassword?: string) => {
    if (securityPassword === '') return showAlert('请输入密码');
    const loading = showLoading({ title: '正在提交订单' });
    let reply: PayOrderReply;
    try {
      reply = await api.createWechatPayOrder({
        orderItemDTOList: lines.map(({ sku, count, activity }) => ({
          skuId: sku.id,
          count,
          activityType: activity?.activityType ?? null,
          activityId: activity?.activityId ?? null,
        })),
        userAddressId: address?.id,
        userMessage: checkout.userMessage || null,
        coinSettingId: checkout.useCoin ? price.useCoinSetting?.id : null,
        couponId: price.useCoupon?.id ?? null,
        orderType,
        unpaidOrderId: unpaidOrderId ?? null,
        payType,
        bargainRecordId: checkout.bargainRecordId,
        securityPassword: securityPassword ?? null,
      });
    } catch (error) {
      // The next try is to start from what the goods cost by now, and from where the address lies.
      if (isRefusal(error)) await Promise.all([reload(), checkout.renewAddress()]);
      // Perhaps only the reply was lost: the balance must tell before the buyer tries again.
      else if (payType === PayTypeEnum.VIP_CARD) afterPayment();
      return markRefused(error);
    } finally {
      hideLoading(loading);
      setAsksPassword(false);
    }

    if (payType === PayTypeEnum.VIP_CARD) complete();
    else if (payType === PayTypeEnum.ANOTHER_APY) setFriendOrderId(reply.orderId);
    // Who has left isn't asked for money on another page: the order waits for payment in the list.
    else if (navigation.isFocused()) await payOrder(reply, complete);
  });

  function submit() {
    const { agreements, isRead, cardPoint } = checkout;
    // One tick covers them all; the lowest level is named.
    const unread = !isRead && agreements.at(-1);
    if (unread) return showToast({ title: `请阅读并同意《${unread.name}》`, icon: 'fail' });
    if (!address) return showNotice('请填写收货地址', checkout.pickAddress);
    if (lines.some(({ isNotDelivery }) => isNotDelivery))
      return showNotice('您的收货地址不在配送区域，请更换地址或重新选择商品');
    if (payType !== PayTypeEnum.VIP_CARD) return void pay();
    if (amount > cardPoint) return showNotice('兑换余额不足');
    showModal({
      title: '温馨提示',
      content: `订单需支付${amount}元，确定要使用兑换余额进行支付吗？`,
      cancelText: '稍后再付',
      confirmText: '立即支付',
      success: ({ confirm }) => setAsksPassword(confirm),
    });
  }

  const [askFriend] = useSubmit(async () => {
    const { sku } = lines[0]!;
    const { nickname = '' } = store.getState().user.detail;
    await shareMiniProgram({
      title: `￥${amount},${nickname}请您为他代付【${sku.name}共${checkout.totalCount}件商品】`,
      path: `pages/packageOne/anotherPay?orderId=${friendOrderId}`,
      thumbImageUrl: sku.image || sku.mainImage,
    });
  });

  return {
    submit,
    paying,
    password: { visible: asksPassword, close: () => setAsksPassword(false), amount, onSubmit: pay, busy: paying },
    friend: { visible: !!friendOrderId, close: () => setFriendOrderId(undefined), onPaid: complete, onAsk: askFriend },
  };
}
