import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { api, isRefusal } from '@/shell/api';
import type { AppointmentItem, OrderItem } from '@/shell/api/app/order';
import { showNotice } from '@/shell/dialogs';
import { dispatch, OrderActions } from '@/shell/store';
import { splitTime } from '@/widgets/data';
import { payOrder } from '@/widgets/data/payment';
import { OrderTypeEnum, PayTypeEnum } from '@/widgets/enums';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { afterPayment } from '../../afterPayment';

const itemOf = ({ skuList, date, active, activityId, activityType }: AppointmentItem): OrderItem => ({
  count: 1,
  skuId: skuList[0]!.id,
  appointmentTime: `${splitTime(date).date} ${active}:00:00`,
  activityId,
  activityType,
});

/** How a booking is paid, and paying it. `onPaid` runs when the buyer has read that it is. */
export function useCashier(booking: AppointmentItem, onPaid: (orderId: number) => void) {
  const navigation = useNavigation();
  const item = itemOf(booking);
  const quote = useLoad(() => api.getConfirmOrderDetail([item]), [booking], { onFocus: true });
  const card = quote.value?.userVoucher?.id ? quote.value.userVoucher : undefined;
  // Each reply that names a card chooses it, until the buyer says otherwise.
  const [declined, setDeclined] = useState<typeof card>();
  const byCard = !!card && card !== declined;

  // A browser's forward button would else offer the paid booking again.
  const paid = useRef(false);
  useEffect(() => () => void (paid.current && dispatch(OrderActions.updateAppointmentItemList({}))), []);

  const [pay, paying] = useSubmit(async () => {
    if (paid.current) return;
    const order = {
      orderItemDTOList: [item],
      orderType: OrderTypeEnum.ONLINE_SELF,
      payType: byCard ? PayTypeEnum.EXCHANGE_CARD : PayTypeEnum.APP_WECHAT,
      userVoucherId: byCard ? card.id : null,
    };
    const reply = await api.createWechatPayOrder(order).catch((error) => {
      // The price may have changed, or the card may have gone.
      if (isRefusal(error)) void quote.reload();
      throw error;
    });
    const success = () => onPaid(reply.orderId);
    if (byCard || !reply.prepayId) showNotice(byCard ? '支付成功' : '预约/报名成功', success);
    else if (!navigation.isFocused() || !(await payOrder(reply, success))) return;
    paid.current = true;
    afterPayment();
  });

  return {
    quote,
    card,
    byCard,
    setByCard: (wanted: boolean) => setDeclined(wanted ? undefined : card),
    pay,
    /** Until the reply is there nobody knows whether a card would pay. */
    blocked: paying || quote.loading || quote.failed,
  };
}
