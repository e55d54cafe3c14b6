import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Image } from '@/platform/Image';
import type { Order, OrderSku } from '@/shell/api/app/order';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { Card } from '../layout/Card';
import { MerchantAfterSaleDetailStyles as look } from '../styles/MerchantAfterSaleDetailStyles';
import { OrderLine } from './OrderLine';

interface Props {
  order: Order;
  /** The row under the name of a line's goods. */
  figures: (line: OrderSku) => ReactNode;
  /** Shown below the goods. */
  children?: ReactNode;
}

/** The card with an order's shop and lines, for the merchant and for the operator. */
export const OrderGoods = ({ order, figures, children }: Props) => (
  <Card style={look.rows}>
    <View style={look.owner}>
      <Image source={{ uri: order.shopAvatar }} style={look.avatar} />
      <Text style={look.name} numberOfLines={1}>
        {order.shopName}
      </Text>
    </View>
    {order.orderSkuList?.map((line) => (
      <OrderLine
        key={line.id}
        line={line}
        onPress={() => NavigationService.navigate('ShopSpuDetail', { spuId: line.spuId })}
      >
        {figures(line)}
      </OrderLine>
    ))}
    {children}
  </Card>
);
