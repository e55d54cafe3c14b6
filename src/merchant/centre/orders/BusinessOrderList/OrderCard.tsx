import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MerchantOrder } from '@/shell/api/app/order';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { BusinessOrderCard, pieceCount } from '@/widgets/orders/BusinessOrderCard';
import type { OrderMode } from '@/widgets/orders/orderModes';
import { LineFigures, listCard } from '../../parts/salesLook';
import { openRemark } from '../openRemark';

export const OrderCard = memo(function OrderCard({ order, mode }: { order: MerchantOrder; mode: OrderMode }) {
  return (
    <BusinessOrderCard
      order={order}
      mode={mode}
      head={<Text style={listCard.time}>下单时间：{order.createdAt}</Text>}
      figures={({ id, price, count }) => <LineFigures id={id} price={price} count={count} />}
      onLine={({ orderId }) => NavigationService.navigate('BusinessOrderDetail', { orderId })}
    >
      {!!order.remark && (
        <View style={styles.remark}>
          <Text style={[styles.text, styles.label]}>商家备注</Text>
          <Text style={[styles.text, styles.words]} numberOfLines={4}>
            {order.remark}
          </Text>
        </View>
      )}
      <Text style={listCard.sum}>
        共 {pieceCount(order)} 件商品 买家实付 <Text style={listCard.amount}>¥{order.totalPayAmount}</Text>
      </Text>
      <PillButton size="small" text="备注" style={listCard.button} onPress={() => openRemark(order)} />
    </BusinessOrderCard>
  );
});

const styles = StyleSheet.create({
  remark: {
    flexDirection: 'row',
    gap: 12,
    marginBottom: 8,
    padding: 8,
    borderRadius: 6,
    backgroundColor: palette.bgColor,
  },
  text: { fontSize: 12, lineHeight: 18 },
  label: { flexShrink: 0, color: palette.textLight },
  words: { flex: 1 },
});
