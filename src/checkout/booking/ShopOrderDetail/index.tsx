import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import { confirmed } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { markChanged, markRefused, useLoad, useRefreshFlag, useSubmit } from '@/widgets/hooks';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { Pending } from '@/widgets/loading/Pending';
import { leave } from '@/widgets/navigation/leave';
import { MerchantOrderDetailStyles as look } from '@/widgets/styles/MerchantOrderDetailStyles';
import { bookingState } from '../bookings';
import { CodeCard } from './CodeCard';
import { InfoCard } from './InfoCard';

/** An order of a local shop, with the code that is shown at its counter. */
export function ShopOrderDetail({ route, navigation }: ScreenProps<'ShopOrderDetail'>) {
  const { orderId } = route.params;
  const { value: order, ...state } = useLoad(async () => (orderId ? api.getOrderDetail({ orderId }) : null), [orderId]);
  useRefreshFlag(state.reload);

  const [cancel] = useSubmit(async () => {
    if (!(await confirmed('是否取消预约', { title: '确认' }))) return;
    await api.cancelAppointment({ id: orderId }).catch(markRefused);
    markChanged();
    await confirmed('已经成功取消预约！', { title: '提示', showCancel: false });
    leave(navigation);
  });

  if (!order?.id) return <Pending {...state} emptyText="暂无订单信息" />;
  const { awaited, cancellable } = bookingState(order);
  return (
    <View style={look.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <CodeCard order={order} />
        <InfoCard order={order} />
        {awaited && (
          <View style={look.tip}>
            <Text style={look.tipText}>到店后，请出示预约二维码</Text>
          </View>
        )}
      </ScrollView>
      {cancellable && (
        <FooterBar>
          <PillButton size="large" text="取消预约" style={styles.cancel} onPress={cancel} />
        </FooterBar>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: 16 }, cancel: { flex: 1 } });
