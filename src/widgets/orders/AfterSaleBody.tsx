import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Image } from '@/platform/Image';
import type { MerchantAfterSaleDetail } from '@/shell/api/app/merchant';
import { Text } from '@/shell/text';
import { Card } from '../layout/Card';
import { MerchantAfterSaleDetailStyles as look } from '../styles/MerchantAfterSaleDetailStyles';
import { OrderLine } from './OrderLine';

interface Props {
  record: MerchantAfterSaleDetail;
  /** Named above the goods: the buyer, or the shop. */
  owner: { name?: string; avatar?: string };
  /** Written across the foot of the picture. */
  band?: string;
  /** The row under the name of the goods, where that isn't price and count. */
  figures?: ReactNode;
  /** Of the goods. */
  onPress?: () => void;
  /** Rows below the goods. */
  children?: ReactNode;
}

/** The card with the goods that a request is about. */
export function AfterSaleBody({ record, owner, band, figures, onPress, children }: Props) {
  const { sku, spu, orderSku, afterSale } = record;
  const line = { ...sku, productName: spu?.name, price: orderSku?.price, count: afterSale?.count };
  return (
    <Card style={look.rows}>
      <View style={look.owner}>
        {!!owner.avatar && <Image source={{ uri: owner.avatar }} style={look.avatar} />}
        <Text style={look.name} numberOfLines={1}>
          {owner.name}
        </Text>
      </View>
      <OrderLine line={line} band={band} onPress={onPress}>
        {figures}
      </OrderLine>
      {!!children && <View style={look.divided}>{children}</View>}
    </Card>
  );
}
