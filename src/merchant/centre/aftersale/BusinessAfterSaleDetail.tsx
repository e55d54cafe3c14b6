import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { AfterSaleRecord } from '@/shell/api/app/afterPurchase';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { AfterSaleStatusEnum, AfterSaleStatusList } from '@/widgets/enums';
import { useRefreshFlag } from '@/widgets/hooks';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { Card } from '@/widgets/layout/Card';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { Pending } from '@/widgets/loading/Pending';
import { AfterSaleBody } from '@/widgets/orders/AfterSaleBody';
import { afterSaleFacts } from '@/widgets/orders/afterSaleFacts';
import { AfterSalePictures } from '@/widgets/orders/AfterSalePictures';
import { OrderRows, signed } from '@/widgets/orders/OrderRows';
import { MerchantAfterSaleDetailStyles as look } from '@/widgets/styles/MerchantAfterSaleDetailStyles';
import { LineFigures, StatusHead } from '../parts/salesLook';
import { useAfterSale } from './useAfterSale';

const settled: number[] = [AfterSaleStatusEnum.REFUNDED, AfterSaleStatusEnum.REJECT];

/** One request with its order, and the way to the shop's decision. */
export function BusinessAfterSaleDetail({ route }: ScreenProps<'BusinessAfterSaleDetail'>) {
  const { value: detail, ...state } = useAfterSale(route.params.id);
  useRefreshFlag(state.reload);
  if (!detail?.afterSale) return <Pending {...state} emptyText="暂无售后信息" />;

  const { afterSale, orders, orderSku } = detail;
  const { id, count } = afterSale;
  const facts = afterSaleFacts(detail);
  return (
    <View style={look.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <StatusHead>
          <Text style={styles.status}>{facts.statusLabel}</Text>
        </StatusHead>
        {!!afterSale.returnLogisticsNumber && <ReturnCard record={afterSale} />}
        <AfterSaleBody
          record={detail}
          owner={{ name: detail.userNickname, avatar: detail.userAvatar }}
          band={facts.shipping}
          figures={<LineFigures id={id} price={orderSku?.price} count={count} />}
        >
          <OrderRows
            rows={[
              ['售后类型', facts.typeLabel],
              ['售后原因', facts.refundReason],
              ['售后件数', `${count ?? ''}件`],
              ['申请退款金额', signed('￥', afterSale.applyAmount)],
              ['已退款金额', signed('￥', afterSale.refundAmount)],
              ['申请换货原因', facts.exchangeReason],
              facts.pictures.length > 0 && ['图片信息', <AfterSalePictures key="pictures" urls={facts.pictures} />],
            ]}
          />
        </AfterSaleBody>
        <Card style={look.rows}>
          <OrderRows
            rows={[
              ['申请时间', afterSale.createdAt || '/'],
              ['售后编号', afterSale.tradeNo, true],
              ['订单编号', orders?.tradeNo, true],
            ]}
          />
        </Card>
        <Card style={look.rows}>
          <OrderRows
            rows={[
              ['下单时间', orders?.payTime],
              ['商品金额', signed('¥', orders?.totalProductAmount)],
              ['运费', signed('¥ ', orders?.totalFreight)],
              ['实付金额', signed('¥ ', orders?.totalPayAmount)],
              ['支付总金额', signed('￥', orders?.totalPayAmount ?? 0)],
              ['已退款总金额', signed('￥', orders?.totalRefundAmount ?? 0)],
              ['用户说明', afterSale.customerRemark || '/'],
              ['支付方式', facts.payType],
              ['货物状态', facts.productStatus],
              ['处理理由', afterSale.dealRemark || '/'],
              ['售后状态', facts.statusLabel],
              ['发货状态', facts.shipping],
            ]}
          />
        </Card>
      </ScrollView>
      {!settled.includes(afterSale.status) && (
        <FooterBar line>
          <PillButton
            filled
            size="large"
            color={colors.office}
            text="处理"
            style={styles.fill}
            onPress={() => NavigationService.navigate('BusinessAfterSaleEdit', { id })}
          />
        </FooterBar>
      )}
    </View>
  );
}

const ReturnCard = ({ record }: { record: AfterSaleRecord }) => (
  <Card style={styles.card}>
    <Text style={styles.title}>买家退货物流</Text>
    <View style={styles.parcel}>
      <Image source={art('car2x')} style={styles.lorry} />
      <View style={styles.fill}>
        <Text style={styles.text}>{AfterSaleStatusList[record.status]}</Text>
        <Text selectable style={styles.waybill} numberOfLines={2}>
          {record.returnLogisticsCompany}&nbsp;{record.returnLogisticsNumber}
        </Text>
      </View>
      <Icon icon={caretRightIcon} size={16} color={palette.textLight} />
    </View>
  </Card>
);

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  fill: { flex: 1 },
  status: { fontSize: 20, lineHeight: 28, fontWeight: '600', color: colors.inverse },
  card: { gap: 12, padding: 12 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  parcel: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  lorry: { width: 36, height: 36 },
  text: { fontSize: 14, lineHeight: 20 },
  waybill: { fontSize: 12, lineHeight: 18, color: palette.textLight },
});
