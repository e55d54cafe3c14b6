import { ScrollView, View } from 'react-native';
import { adminApi } from '@/shell/api';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { useRecord } from '@/widgets/hooks/useRecord';
import { Card } from '@/widgets/layout/Card';
import { Pending } from '@/widgets/loading/Pending';
import { AfterSaleBody } from '@/widgets/orders/AfterSaleBody';
import { afterSaleFacts } from '@/widgets/orders/afterSaleFacts';
import { AfterSalePictures } from '@/widgets/orders/AfterSalePictures';
import { signed } from '@/widgets/orders/OrderRows';
import { MerchantAfterSaleDetailStyles as look } from '@/widgets/styles/MerchantAfterSaleDetailStyles';
import { ContactShop, DetailStyles, Facts, Receiver } from './detailParts';

/** One request with its order, only to read: deciding is up to the shop. */
export function AdminBusinessAfterSaleDetail({ route }: ScreenProps<'AdminBusinessAfterSaleDetail'>) {
  const { value, ...state } = useRecord(route.params.id, adminApi.getAfterSaleDetail);
  if (!value && (state.loading || state.failed)) return <Pending {...state} />;

  const { orderAddress, ...record } = value ?? {};
  const { afterSale, orders: order, spu } = record;
  const facts = afterSaleFacts(record);
  return (
    <ScrollView style={look.page}>
      <Card style={DetailStyles.head}>
        <Text style={DetailStyles.headline}>{facts.typeLabel}</Text>
      </Card>
      <Receiver place={orderAddress} contact={orderAddress} />
      <AfterSaleBody
        record={record}
        owner={{ name: record.tenantName }}
        onPress={spu ? () => NavigationService.navigate('ProductDetail', { spuId: spu.id }) : undefined}
      />
      <Facts
        rows={[
          ['商品金额', signed('¥', order?.totalProductAmount)],
          ['运费', signed('￥', order?.totalFreight)],
          ['实付金额', signed('￥', order?.totalPayAmount)],
        ]}
      />
      <Facts
        rows={[
          ['订单编号', order?.tradeNo],
          ['下单时间', order?.payTime],
          ['支付方式', facts.payType],
        ]}
      />
      <Facts
        rows={[
          ['售后类型', facts.typeLabel],
          ['货物状态', facts.productStatus],
          ['退款原因', facts.refundReason],
          ['申请退款金额', signed('￥', afterSale?.applyAmount)],
          ['已退款金额', signed('￥', afterSale?.refundAmount)],
          ['售后状态', facts.statusLabel],
          ['创建时间', afterSale?.createdAt],
        ]}
      />
      <Facts
        rows={[
          ['处理理由', afterSale?.dealRemark || '/'],
          ['申请换货原因', facts.exchangeReason],
          ['用户说明', afterSale?.customerRemark || '/'],
          ['图片信息', <AfterSalePictures key="pictures" urls={facts.pictures} />],
        ]}
      />
      <Facts
        rows={[
          ['发货状态', facts.shipping],
          ['已退款总金额', signed('￥', order?.totalRefundAmount ?? 0)],
          ['支付总金额', signed('￥', order?.totalPayAmount ?? 0)],
        ]}
      />
      <View style={DetailStyles.buttons}>
        <ContactShop shopId={afterSale?.shopId} />
      </View>
    </ScrollView>
  );
}
