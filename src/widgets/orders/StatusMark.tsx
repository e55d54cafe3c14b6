import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { MerchantOrder } from '@/shell/api/app/order';
import { art } from '@/shell/config';
import { Text } from '@/shell/text';
import { AfterSaleStatusEnum, AfterSaleStatusList, LogisticsStatusEnum, OrderStatusEnum } from '../enums';
import type { Labels } from '../enums/labels';
import type { OrderMode } from './orderModes';

const orderIcons: Labels = {
  [OrderStatusEnum.UNPAY]: 'order_unpay',
  [OrderStatusEnum.CANCEL]: 'order_undo',
  [OrderStatusEnum.PAID]: 'order_undo',
  [OrderStatusEnum.DONE]: 'order_done',
};
const afterSaleIcons: Labels = {
  [AfterSaleStatusEnum.PROCESSING]: 'clock-filling',
  [AfterSaleStatusEnum.REFUNDED]: 'success-filling',
  [AfterSaleStatusEnum.REJECT]: 'delete-filling',
};

const StatusMark = ({ icon, label }: { icon?: string; label?: string }) => (
  <View style={styles.mark}>
    {!!icon && <Image source={art(icon)} style={styles.icon} />}
    <Text style={styles.label}>{label}</Text>
  </View>
);

type Progress = Pick<MerchantOrder, 'status' | 'logisticsStatus'>;

/** An order keeps the status `PAID` until its buyer confirms the receipt. */
const isShipped = ({ status, logisticsStatus }: Progress) =>
  status === OrderStatusEnum.PAID && logisticsStatus >= LogisticsStatusEnum.DONE;

/** Shown at the right end of a card's head. */
export const OrderStatusMark = ({ order, mode }: { order: Progress; mode?: OrderMode }) => (
  <StatusMark icon={orderIcons[order.status]} label={isShipped(order) ? '已发货' : mode?.labels[order.status]} />
);

export const AfterSaleStatusMark = ({ status }: { status: number }) => (
  <StatusMark icon={afterSaleIcons[status]} label={AfterSaleStatusList[status]} />
);

const styles = StyleSheet.create({
  mark: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
  icon: { width: 18, height: 18 },
  label: { fontSize: 14, lineHeight: 20, fontWeight: '500' },
});
