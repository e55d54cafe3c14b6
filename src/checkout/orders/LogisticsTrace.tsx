import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { CourierTrace } from '@/shell/api/app/order';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { getCouriers, parseJson } from '@/widgets/data';
import { useLoad } from '@/widgets/hooks';
import { Retry } from '@/widgets/Retry';
import { StepTimeline } from '@/widgets/StepTimeline';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

/** Where a parcel has been, the newest station first. */
export function LogisticsTrace({ route }: ScreenProps<'LogisticsTrace'>) {
  const { orderId } = route.params;
  const line = useStore((state) => state.order.orderSku);
  const {
    value: trace,
    failed,
    reload,
  } = useLoad(async () => {
    const couriers = await getCouriers();
    const { ShipperCode, LogisticCode, Traces } = parseJson<CourierTrace>(await api.getLogisticsTrace({ orderId }), {});
    const steps = Traces?.map(({ AcceptStation = '', AcceptTime }) => ({ title: AcceptStation, text: AcceptTime }));
    return {
      company: couriers.find(({ value }) => value === ShipperCode)?.label ?? ShipperCode,
      number: LogisticCode,
      steps: steps?.length === 0 ? [{ title: '暂无物流信息' }] : (steps ?? []).toReversed(),
    };
  }, [orderId]);
  return (
    <ScrollView style={CommonStyles.page} contentContainerStyle={styles.page}>
      <View style={styles.card}>
        {/* A content link hands no line over, and the last one would be of another order. */}
        {line.orderId === Number(orderId) && (
          <ProductBriefRow img={line.image} name={line.productName} spec={`共${line.kind}种商品`} />
        )}
        <Text style={styles.text}>快递公司: {trace?.company}</Text>
        <Text style={styles.text}>快递单号: {trace?.number}</Text>
      </View>
      {failed && <Retry onPress={reload} />}
      {!!trace?.steps.length && (
        <View style={styles.card}>
          <StepTimeline done steps={trace.steps} color={palette.primary} />
        </View>
      )}
    </ScrollView>
  );
}

const ProductBriefRow = ({ img, name, spec }: { img?: string; name?: string; spec: string }) => (
  <View style={styles.product}>
    <Image source={{ uri: img }} style={styles.image} />
    <View style={styles.texts}>
      <Text style={styles.text} numberOfLines={2}>
        {name}
      </Text>
      <Text style={styles.spec}>{spec}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { padding: 12, gap: 12 },
  card: { padding: 16, borderRadius: 10, gap: 8, backgroundColor: '#fff' },
  text: { fontSize: 14, lineHeight: 20 },
  product: {
    flexDirection: 'row',
    gap: 12,
    marginBottom: 8,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderColor: palette.border,
  },
  image: { width: 100, height: 100, borderRadius: 6, backgroundColor: palette.bgContent },
  texts: { flex: 1, gap: 8, justifyContent: 'center' },
  spec: { fontSize: 12, lineHeight: 18, color: palette.textLight },
});
