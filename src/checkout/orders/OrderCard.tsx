import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { api } from '@/shell/api';
import type { Order } from '@/shell/api/app/order';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { useSubmit } from '@/widgets/hooks';
import { Icon } from '@/widgets/icons/Icon';
import { storefrontIcon } from '@/widgets/icons/storefront';
import { openStore } from '@/widgets/navigation/openStore';
import { OrderLine } from '@/widgets/orders/OrderLine';
import { badgeOf, countOf, type OrderButton } from '../orders';
import { openTrace } from './orderActions';
import type { OrderKind } from './OrderKind';
import { OrderListStyles as styles } from './OrderListStyles';

interface Props {
  order: Order;
  kind: OrderKind;
  onReceive: () => void;
  onPaid: () => void;
}

export function OrderCard({ order, kind, onReceive, onPaid }: Props) {
  const { id, status, tenantId, shopName, createdAt, orderSkuList, totalPayAmount, tradeNo } = order;
  const badge = badgeOf(order);
  const navigation = useNavigation();

  const [openSimilar] = useSubmit(async () => {
    const { categoryId } = await api.getSpu({ id: orderSkuList[0]!.spuId });
    if (navigation.isFocused())
      NavigationService.navigate('ProductList', { backCategoryId: categoryId, categoryTitle: '相似商品' });
  }, '');
  const [pay] = useSubmit(async () => kind.pay(order, onPaid));
  const actions: Record<OrderButton, () => void> = {
    开发票: () => NavigationService.navigate('InvoiceApply', { orderId: id, tradeNo }),
    查看物流: () => openTrace(order),
    确认收货: onReceive,
    去支付: pay,
    再次购买: () => kind.buyAgain(order),
  };

  return (
    <View style={styles.card}>
      <PlainTouchable style={styles.head} onPress={() => openStore({ type: orderSkuList[0]?.spuType, tenantId })}>
        <Text style={styles.time}>下单时间：{createdAt}</Text>
        <View style={styles.shop}>
          <Icon icon={storefrontIcon} />
          <Text style={styles.shopName} numberOfLines={1}>
            {shopName}
          </Text>
          <Text style={styles.status}>{kind.statusList[status]}</Text>
        </View>
      </PlainTouchable>
      {badge && <Text style={[styles.badge, { backgroundColor: badge.color }]}>{badge.text}</Text>}
      {orderSkuList.map((line) => (
        <OrderLine
          key={line.id}
          line={line}
          onPress={() => NavigationService.navigate(kind.detail, { orderId: line.orderId })}
        />
      ))}
      <View style={styles.totals}>
        <Text>共{countOf(orderSkuList)}件商品</Text>
        <Text>实付：</Text>
        <PriceLabel price={totalPayAmount} />
      </View>
      <View style={styles.buttons}>
        <PillButton text="看相似" onPress={openSimilar} />
        {kind.buttonsOf(order).map((name) => (
          <PillButton key={name} filled text={name} onPress={actions[name]} />
        ))}
      </View>
    </View>
  );
}
