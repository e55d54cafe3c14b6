import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { MerchantOrder } from '@/shell/api/app/order';
import { art } from '@/shell/config';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { addressLabel, getCouriers } from '@/widgets/data';
import { readTrace } from '@/widgets/data/trace';
import { useSubmit } from '@/widgets/hooks';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { Card } from '@/widgets/layout/Card';
import { StepTimeline } from '@/widgets/lists/StepTimeline';
import { BottomSheet, SheetList } from '@/widgets/popups/BottomSheet';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

/** Where the parcel is, once it has left, and where it goes. A booking has neither. */
export function DeliveryCard({ order, shipped }: { order: MerchantOrder; shipped: boolean }) {
  const { name, phone, mergerName, address } = order.orderAddress ?? {};
  const place = addressLabel(mergerName, address);
  if (!shipped && !name && !phone && !place) return null;
  return (
    <Card tight>
      {shipped && <TraceRow order={order} />}
      <View style={styles.row}>
        <Image source={art('store_detail_location%402x')} style={styles.icon} />
        <View style={styles.fill}>
          <View style={styles.receiver}>
            <Text style={styles.name} numberOfLines={1}>
              {name}
            </Text>
            <Text style={styles.phone}>{phone}</Text>
          </View>
          {!!place && (
            <Text style={styles.text} numberOfLines={2}>
              {place}
            </Text>
          )}
        </View>
      </View>
    </Card>
  );
}

function TraceRow({ order }: { order: MerchantOrder }) {
  const [steps, setSteps] = useState<{ title: string; text: string }[]>();
  const [open] = useSubmit(async () => {
    await getCouriers();
    const trace = readTrace(await api.mGetLogisticsTrace({ orderId: order.id }));
    if (!trace) return;
    const stations = trace.stations?.length ? trace.stations : [{ at: '', station: '暂无物流信息' }];
    setSteps(stations.map(({ at, station }) => ({ title: at, text: station })));
  });
  return (
    <>
      <PlainTouchable style={[styles.row, CommonStyles.cellBorder]} onPress={open}>
        <Image source={art('car2x')} aria-label="物流" style={styles.icon} />
        <Text style={[styles.text, styles.fill]} numberOfLines={2}>
          {readTrace(order.logisticsTrace)?.Reason}
        </Text>
        <Icon icon={caretRightIcon} size={16} color={palette.textLight} />
      </PlainTouchable>
      <BottomSheet visible={!!steps} close={() => setSteps(undefined)} style={styles.sheet}>
        <Text style={CommonStyles.modalTitle}>物流信息</Text>
        <SheetList style={styles.fill}>
          <View style={styles.steps}>
            <StepTimeline done steps={steps ?? []} color={palette.primary} />
          </View>
        </SheetList>
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  icon: { width: 24, height: 24 },
  receiver: { flexDirection: 'row', alignItems: 'baseline', gap: 8, marginBottom: 4 },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: '600' },
  phone: { flexShrink: 0, fontSize: 14, color: palette.textLight },
  text: { fontSize: 14, lineHeight: 20 },
  sheet: { height: '60%' },
  steps: { paddingHorizontal: 24, paddingTop: 8, paddingBottom: 24 },
});
