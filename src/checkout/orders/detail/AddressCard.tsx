import { StyleSheet, View } from 'react-native';
import type { Order } from '@/shell/api/app/order';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { addressLabel } from '@/widgets/data';
import { latestStation } from '@/widgets/data/trace';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { mapPinFillIcon } from '@/widgets/icons/map-pin-fill';
import { Card } from '@/widgets/layout/Card';
import { isTraceable } from '../../orders';
import { openTrace } from '../orderActions';

/** Who receives the goods, and where they are; leads to the courier's trace. */
export function AddressCard({ order }: { order: Order }) {
  const { name, phone, mergerName, address } = order.orderAddress!;
  return (
    <Card tight style={styles.card} onPress={() => openTrace(order)}>
      {isTraceable(order) && <LatestStation order={order} />}
      <View style={styles.row}>
        <View style={styles.side}>
          <Icon icon={mapPinFillIcon} size={24} color={palette.primary} />
        </View>
        <View style={styles.texts}>
          <Text style={styles.bold}>
            {name} {phone}
          </Text>
          <Text style={styles.text}>{addressLabel(mergerName, address, 2)}</Text>
        </View>
        <Icon icon={caretRightIcon} size={16} color={palette.info} />
      </View>
    </Card>
  );
}

function LatestStation({ order }: { order: Order }) {
  const { day, time, state, station } = latestStation(order.logisticsTrace);
  return (
    <View style={[styles.row, styles.latest]}>
      <View style={styles.side}>
        <Text style={styles.day}>{day}</Text>
        <Text style={styles.time}>{time}</Text>
      </View>
      <View style={styles.texts}>
        <Text style={[styles.bold, { color: palette.primaryText }]}>{state}</Text>
        <Text style={styles.text} numberOfLines={2}>
          {station}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Overlays the foot of the picture above.
  card: { marginTop: -20, paddingVertical: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  latest: { alignItems: 'flex-start', borderBottomWidth: 1, borderColor: palette.border },
  side: { width: 40, alignItems: 'center' },
  texts: { flex: 1, gap: 4 },
  bold: { fontSize: 14, lineHeight: 20, fontWeight: 'bold' },
  text: { fontSize: 14, lineHeight: 20 },
  day: { fontSize: 12, lineHeight: 20 },
  time: { fontSize: 10, lineHeight: 16, color: palette.textLight },
});
