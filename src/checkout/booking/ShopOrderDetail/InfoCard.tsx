import { StyleSheet } from 'react-native';
import { dialPhone } from '@/platform/phone';
import type { Order } from '@/shell/api/app/order';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { inYuan } from '@/widgets/data/replies';
import { ActivityList, PayTypeList, ShopOrderStatusList } from '@/widgets/enums';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { phoneFillIcon } from '@/widgets/icons/phone-fill';
import { Card } from '@/widgets/layout/Card';
import { LabelRow } from '@/widgets/lists/LabelRow';
import { MerchantOrderDetailStyles as look } from '@/widgets/styles/MerchantOrderDetailStyles';

export function InfoCard({ order }: { order: Order }) {
  const { shopId = order.tenantId, shopName, shopPhone } = order;
  return (
    <Card tight style={styles.card}>
      <PlainTouchable style={styles.row} onPress={() => NavigationService.navigate('ShopDetail', { id: shopId })}>
        <Text style={[look.rowLabel, styles.label]}>商家</Text>
        <Text style={[look.rowValue, styles.value]} numberOfLines={1}>
          {shopName}
        </Text>
        <Icon icon={caretRightIcon} size={14} color={palette.info} />
      </PlainTouchable>
      {shopPhone ? (
        <PlainTouchable style={styles.row} onPress={() => dialPhone(shopPhone)}>
          <Text style={[look.rowLabel, styles.label]}>商家电话</Text>
          <Icon icon={phoneFillIcon} size={14} color={palette.primary} />
          <Text style={look.rowValue}>{shopPhone}</Text>
        </PlainTouchable>
      ) : (
        <LabelRow label="商家电话" />
      )}
      <LabelRow label="实付款" value={inYuan(order.totalPayAmount)} />
      <LabelRow label="订单编号" value={order.tradeNo} />
      <LabelRow label="下单时间" value={order.createdAt} />
      <LabelRow label="支付方式" value={PayTypeList[order.payType]} />
      <LabelRow label="项目类型" value={ActivityList[Number(order.orderSkuList?.[0]?.activityType)]} />
      <LabelRow label="订单状态" value={ShopOrderStatusList[order.status]} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 40 },
  label: { flexGrow: 1, flexShrink: 0, marginRight: 24 },
  value: { flexShrink: 1 },
});
