import { StyleSheet, View } from 'react-native';
import type { AdminOrder } from '@/shell/api/admin/order';
import { colors } from '@/shell/colors';
import { Text } from '@/shell/text';
import { parseTime } from '@/widgets/data';
import { LogisticsStatusEnum, OrderStatusEnum, OrderTypeEnum } from '@/widgets/enums';
import { useCountdown } from '@/widgets/hooks';
import { Countdown } from '@/widgets/indicators/Countdown';

const DAY = 24 * 60 * 60 * 1000;
const URGENT = '#FF4040';

/** A shop has one day to ship, from when the order was placed. Null where there is nothing to ship. */
function deadlineOf({ status, orderType, logisticsStatus, createdAt }: AdminOrder) {
  const waits = status === OrderStatusEnum.PAID && logisticsStatus === LogisticsStatusEnum.UNDO;
  const placed = parseTime(createdAt);
  return waits && placed && orderType !== OrderTypeEnum.ONLINE_SELF ? placed.getTime() + DAY : null;
}

export function ShippingDeadline({ order }: { order: AdminOrder }) {
  const end = deadlineOf(order);
  const { left } = useCountdown(end);
  if (end === null) return null;
  return (
    <View style={styles.row}>
      <Text style={styles.text}>{left > 0 ? '发货时间还剩' : '发货时间超时'}</Text>
      {left > 0 && <Countdown end={end} style={styles.cell} colon={URGENT} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { fontSize: 14, color: URGENT },
  cell: { fontSize: 14, fontWeight: '600', color: URGENT, backgroundColor: colors.surface },
});
