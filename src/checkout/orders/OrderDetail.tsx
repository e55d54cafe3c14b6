import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { Order } from '@/shell/api/app/order';
import { confirmed, showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { PillButton } from '@/widgets/buttons/PillButton';
import { OrderStatusEnum } from '@/widgets/enums';
import { markChanged, markRefused, useLoad, useRefreshFlag, useSubmit } from '@/widgets/hooks';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { Pending } from '@/widgets/loading/Pending';
import { itemsOf, toCheckout } from '@/widgets/navigation/checkout';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { buttonStatus, isUnderWay } from '../orders';
import { AddressCard } from './detail/AddressCard';
import { AmountsCard } from './detail/AmountsCard';
import { DataCard } from './detail/DataCard';
import { LinesCard } from './detail/LinesCard';
import { StatusHead } from './detail/StatusHead';
import { useReceipt } from './orderActions';

const { UNPAY, PAID, COMMENT, DONE } = OrderStatusEnum;

const removal =
  '确定要删除订单？删除订单后，订单将不在您的订单列表中显示，但订单仍然存在且有效。若对删除的订单有售后需求，请联系客服。';

/** One order of the user's, and all that can still be done with it. */
export function OrderDetail({ route }: ScreenProps<'OrderDetail'>) {
  const { orderId } = route.params;
  const {
    value: order,
    change,
    ...state
  } = useLoad(async () => {
    const loaded = await api.getOrderDetail({ orderId });
    return loaded && { ...loaded, orderSkuList: loaded.orderSkuList ?? [] };
  }, [orderId]);
  useRefreshFlag(state.reload);
  if (!order && !state.loading) return <Pending {...state} emptyText="暂无订单信息" />;
  return (
    <View style={CommonStyles.page}>
      <ScrollView contentContainerStyle={styles.page}>
        <StatusHead order={order} />
        {!!order?.orderAddress?.id && <AddressCard order={order} />}
        {order && <LinesCard order={order} />}
        <AmountsCard order={order} />
        {order && <DataCard order={order} />}
      </ScrollView>
      <Buttons order={order} onReceived={() => change((before) => ({ ...before, status: COMMENT }))} />
    </View>
  );
}

/** They do nothing until there is an order. */
function Buttons({ order, onReceived }: { order?: Order; onReceived: () => void }) {
  const navigation = useNavigation();
  const receive = useReceipt(onReceived);
  const [remove] = useSubmit(async ({ id }: Order) => {
    await api.deleteOrders({ id }).catch(markRefused);
    showToast({ title: '删除成功', icon: 'success' });
    markChanged();
    if (!navigation.isFocused()) return;
    // The way back must not lead here, and an open list keeps its tab.
    NavigationService.goBack();
    if (NavigationService.current() !== 'OrderList') NavigationService.navigate('OrderList');
  }, '');
  const askToRemove = async (mine: Order) => (await confirmed(removal, { confirmText: '删除' })) && remove(mine);

  const unpaid = order?.status === UNPAY;
  const buttons: [text: string, shown: boolean, action: (mine: Order) => void][] = [
    ['删除订单', true, askToRemove],
    [
      '发票申请',
      !!order && [PAID, COMMENT, DONE].some((status) => status === buttonStatus(order)),
      ({ id, tradeNo }) => NavigationService.navigate('InvoiceApply', { orderId: id, tradeNo }),
    ],
    ['确认收货', !!order && isUnderWay(order), ({ id }) => receive(id)],
    [
      unpaid ? '立即支付' : '再次购买',
      order?.orderSkuList.length !== 0,
      ({ id, orderSkuList }) => toCheckout(itemsOf(orderSkuList), unpaid ? id : undefined),
    ],
  ];
  const shown = buttons.filter(([, isShown]) => isShown);
  return (
    <FooterBar line style={styles.buttons}>
      {shown.map(([text, , action], index) => (
        <PillButton
          key={text}
          text={text}
          filled={index === shown.length - 1}
          disabled={!order}
          onPress={() => order && action(order)}
        />
      ))}
    </FooterBar>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 12 },
  // Four of them fit a phone 360 wide.
  buttons: { justifyContent: 'flex-end', gap: 4, paddingHorizontal: 8 },
});
