import { StyleSheet, View } from 'react-native';
import type { Order } from '@/shell/api/app/order';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { OrderStatusEnum, OrderStatusList } from '@/widgets/enums';
import { Card } from '@/widgets/layout/Card';
import { Gradient } from '@/widgets/layout/Gradient';
import { Avatar } from '@/widgets/media/Avatar';
import { itemsOf, toCheckout } from '@/widgets/navigation/checkout';
import { OrderLine } from '@/widgets/orders/OrderLine';
import { OrderListStyles } from '../../orders/OrderListStyles';

const { PAID, COMMENT, DONE } = OrderStatusEnum;

export function PurchaseCard({ order }: { order: Order }) {
  const { id, tradeNo, status, shopAvatar, shopName, orderSkuList } = order;
  return (
    <Card tight>
      <View style={[OrderListStyles.shop, styles.head]}>
        <Avatar uri={shopAvatar} size={36} />
        <Text style={OrderListStyles.shopName} numberOfLines={1}>
          {shopName}
        </Text>
        <Text style={OrderListStyles.status}>{OrderStatusList[status]}</Text>
      </View>
      {orderSkuList.map((line) => (
        <OrderLine
          key={line.id}
          line={line}
          onPress={() => NavigationService.navigate('OrderDetail', { orderId: line.orderId })}
        >
          <Text style={styles.price}>¥{line.price}</Text>
          <Text style={styles.count}>X{line.count}</Text>
        </OrderLine>
      ))}
      <View style={OrderListStyles.buttons}>
        {[PAID, COMMENT, DONE].some((paid) => paid === status) && (
          <PillButton
            text="查看发票"
            onPress={() => NavigationService.navigate('InvoiceApply', { orderId: id, tradeNo })}
          />
        )}
        <PlainTouchable style={styles.touch} onPress={() => toCheckout(itemsOf(orderSkuList))}>
          <Gradient colors={[palette.gradientStart, palette.gradientEnd]} style={styles.again}>
            <Text style={styles.againText}>再次购买</Text>
          </Gradient>
        </PlainTouchable>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { paddingTop: 12, paddingBottom: 4 },
  touch: { height: 40, justifyContent: 'center' },
  again: { paddingHorizontal: 12, borderRadius: 16 },
  againText: { fontSize: 14, lineHeight: 32, color: colors.inverse },
  price: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: palette.priceColor },
  count: { fontSize: 12, lineHeight: 18, color: palette.textLight },
});
