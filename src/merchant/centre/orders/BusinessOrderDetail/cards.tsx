import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { MerchantOrder } from '@/shell/api/app/order';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { OrderKindList, PayTypeList } from '@/widgets/enums';
import { Card } from '@/widgets/layout/Card';
import { OrderGoods } from '@/widgets/orders/OrderGoods';
import { modeOfOrder } from '@/widgets/orders/orderModes';
import { OrderRows, signed } from '@/widgets/orders/OrderRows';
import { MerchantAfterSaleDetailStyles as look } from '@/widgets/styles/MerchantAfterSaleDetailStyles';
import { LineFigures, listCard, StatusHead } from '../../parts/salesLook';
import { openRemark } from '../openRemark';

interface Props {
  order: MerchantOrder;
}

export function Head({ order: { orderType, status } }: Props) {
  const mode = modeOfOrder(orderType);
  const [label, icon] = [mode?.labels[status], mode?.pictures[status]];
  return (
    <StatusHead>
      <View style={styles.status}>
        {!!icon && (
          <View style={styles.disc}>
            <Image source={art(icon)} style={styles.icon} />
          </View>
        )}
        <Text style={styles.label}>{label}</Text>
      </View>
      <Text style={styles.hint}>订单{label}</Text>
    </StatusHead>
  );
}

export function GoodsCard({ order }: Props) {
  const paid = <Text style={styles.paid}>{signed('¥ ', order.totalPayAmount)}</Text>;
  return (
    <OrderGoods order={order} figures={(line) => <LineFigures id={line.id} price={line.price} count={line.count} />}>
      <View style={look.divided}>
        <OrderRows
          rows={[
            ['商品总价', signed('¥ ', order.totalProductAmount)],
            ['运费', signed('¥ ', order.totalFreight)],
            ['实收货款', paid],
          ]}
        />
      </View>
    </OrderGoods>
  );
}

export function FactsCard({ order }: Props) {
  const { verifyTime, verifyNickname } = order.orderSkuList?.[0] ?? {};
  return (
    <Card style={look.rows}>
      <OrderRows
        rows={[
          ['订单编号', order.tradeNo, true],
          ['订单类型', OrderKindList[order.orderKind ?? NaN] ?? '/'],
          ['支付流水号', order.tradeNo, true],
          ['支付方式', PayTypeList[order.payType]],
          ['下单时间', order.createdAt || '/'],
          ['付款时间', order.payTime || '/'],
          ['发货时间', order.deliveryTime || '/'],
          ['完成时间', order.completeTime || '/'],
          !!verifyTime && ['订单状态', verifyTime],
          !!verifyNickname && ['核销员', verifyNickname],
        ]}
      />
      <PillButton size="small" text="备注" style={listCard.button} onPress={() => openRemark(order)} />
    </Card>
  );
}

const styles = StyleSheet.create({
  status: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  disc: { padding: 5, borderRadius: 14, backgroundColor: colors.inverse },
  icon: { width: 18, height: 18 },
  label: { fontSize: 20, lineHeight: 28, fontWeight: '600', color: colors.inverse },
  hint: { marginTop: 4, fontSize: 12, lineHeight: 18, color: colors.inverse },
  paid: { fontSize: 16, lineHeight: 20, fontWeight: 'bold', color: '#FD5252' },
});
