import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { getCouriers } from '@/widgets/data';
import { readTrace, traceSteps } from '@/widgets/data/trace';
import { useLoad } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { StepTimeline } from '@/widgets/lists/StepTimeline';
import { Pending } from '@/widgets/loading/Pending';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { ProductBriefRow } from '../parts/ProductBriefRow';

/** Where a parcel has been, the newest station first. */
export function LogisticsTrace({ route }: ScreenProps<'LogisticsTrace'>) {
  const { orderId } = route.params;
  const line = useStore((state) => state.order.orderSku);
  const { value: trace, ...state } = useLoad(async () => {
    const couriers = await getCouriers();
    const parcel = readTrace(await api.getLogisticsTrace({ orderId }));
    return {
      company: couriers.find(({ value }) => value === parcel?.ShipperCode)?.label ?? parcel?.ShipperCode,
      number: parcel?.LogisticCode,
      steps: traceSteps(parcel),
    };
  }, [orderId]);
  return (
    <ScrollView style={CommonStyles.page} contentContainerStyle={styles.page}>
      <Card style={styles.card}>
        {/* A content link hands no line over, and the last one would be of another order. */}
        {line.orderId === Number(orderId) && (
          <View style={styles.product}>
            <ProductBriefRow img={line.image} name={line.productName} spec={`共${line.kind}种商品`} />
          </View>
        )}
        <Text style={styles.text}>快递公司: {trace?.company}</Text>
        <Text style={styles.text}>快递单号: {trace?.number}</Text>
      </Card>
      {!trace?.steps.length && <Pending {...state} emptyText="暂无物流信息" />}
      {!!trace?.steps.length && (
        <Card style={styles.card}>
          <StepTimeline done steps={trace.steps} color={palette.primary} />
        </Card>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 12 },
  card: { gap: 8 },
  text: { fontSize: 14, lineHeight: 20 },
  product: { marginBottom: 8, paddingBottom: 16, borderBottomWidth: 1, borderColor: palette.border },
});
