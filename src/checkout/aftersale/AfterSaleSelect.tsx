import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { picture } from '@/shell/config';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { AfterSaleTypeEnum } from '@/widgets/enums';
import { useLoad } from '@/widgets/hooks';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { Card } from '@/widgets/layout/Card';
import { Pending } from '@/widgets/loading/Pending';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { LineBrief } from '../parts/LineBrief';
import { loadSubject } from './afterSaleActions';

const { ONLY_REFUND, RETURN_REFUND, EXCHANGE } = AfterSaleTypeEnum;

const kinds = [
  {
    type: ONLY_REFUND,
    icon: 'after-sale3-2',
    title: '我要退款(无需退货)',
    text: '没收到货，或与卖家协商同意不用退货只退款',
  },
  { type: RETURN_REFUND, icon: 'after-sale2-2', title: '我要退货退款', text: '已收到货，需要退换收到的货物' },
  { type: EXCHANGE, icon: 'after-sale1-2', title: '我要换货', text: '已收到货，需要更换已收到的货物' },
];

/** The first step of a new request, and of changing the stored one with the `id`. */
export function AfterSaleSelect({ route }: ScreenProps<'AfterSaleSelect'>) {
  const { id, orderSkuId } = route.params;
  const { value, ...state } = useLoad(() => loadSubject(id, orderSkuId), [id, orderSkuId]);
  if (!value) return <Pending {...state} emptyText="暂无订单信息" />;

  const choose = (type: number) =>
    NavigationService.navigate(
      'AfterSale',
      id ? { type, showType: 'edit', id } : { type, showType: 'add', orderSkuId: value.line.id },
    );
  return (
    <ScrollView style={CommonStyles.page}>
      <Card style={styles.goods}>
        <LineBrief line={value.line} size={85} />
      </Card>
      <Card tight>
        {kinds.map(({ type, icon, title, text }, index) => (
          <PlainTouchable key={type} style={[styles.row, index > 0 && styles.rule]} onPress={() => choose(type)}>
            <Image source={{ uri: picture(`resource/v2/${icon}.png`) }} style={styles.icon} />
            <View style={styles.texts}>
              <Text style={styles.title}>{title}</Text>
              <Text style={styles.text}>{text}</Text>
            </View>
            <Icon icon={caretRightIcon} size={16} color={palette.info} />
          </PlainTouchable>
        ))}
      </Card>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  goods: { padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  rule: { borderTopWidth: 1, borderColor: palette.border },
  icon: { width: 32, height: 32 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '500' },
  text: { fontSize: 12, lineHeight: 18, color: palette.textLight },
});
