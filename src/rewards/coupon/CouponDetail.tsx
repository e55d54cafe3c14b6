import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import { colors } from '@/shell/colors';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { parseTime } from '@/widgets/data';
import { CouponTypeEnum } from '@/widgets/enums';
import { useCountdown, useLoad } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { Pending } from '@/widgets/loading/Pending';

const UNUSED = '0';
const rules = [
  '1、补贴券仅限购买指定商品可使用；',
  '2、本券为禾悦官方仅限为指定会员发放；',
  '3、补贴券为禾悦官方为答谢部分会员用户所发放的优惠福利，不得兑换现金，仅限指定商品消费时使用；',
  '4、本券不可分享，仅限本人使用；',
  '5、针对此券禾悦官方拥有最终解释权。',
];

export function CouponDetail({ route }: ScreenProps<'CouponDetail'>) {
  const { id, status } = route.params;
  const { value: coupon, ...state } = useLoad(
    async () => (id ? api.getUserCouponDetail({ id: Number(id) }) : null),
    [id],
  );
  if (!coupon?.id) return <Pending {...state} />;

  const { type, spuId, discountAmount, minAmount, useEndTime } = coupon;
  const scope = type === CouponTypeEnum.ALL ? '全场' : '指定商品';
  const toGoods = () =>
    type === CouponTypeEnum.ALL || !spuId
      ? NavigationService.navigate('ProductList')
      : NavigationService.navigate('ProductDetail', { spuId });
  return (
    <ScrollView style={styles.page}>
      <Card style={styles.card}>
        <Text style={styles.yuan}>
          ¥<Text style={styles.amount}>{discountAmount}</Text>
        </Text>
        <Text style={styles.name}>{scope}优惠券</Text>
        <Text style={styles.line}>
          使用条件：{scope}消费满{minAmount}元可用
        </Text>
        {String(status) === UNUSED && <TimeLeft end={useEndTime} />}
        <View style={styles.cut}>
          <View style={styles.notch} />
          <View style={styles.rule} />
          <View style={styles.notch} />
        </View>
        <GradientButton
          text="立即使用"
          gradientStart={palette.gradientStart3}
          gradientEnd={palette.gradientEnd3}
          style={styles.button}
          onPress={toGoods}
        />
      </Card>
      <View style={styles.rules}>
        <Text role="heading" style={styles.heading}>
          使用规则
        </Text>
        {rules.map((rule) => (
          <Text key={rule} style={styles.ruleText}>
            {rule}
          </Text>
        ))}
      </View>
    </ScrollView>
  );
}

function TimeLeft({ end }: { end: string }) {
  const { days, hours, minutes, seconds } = useCountdown(parseTime(end)?.getTime() ?? null);
  return (
    <Text role="timer" style={styles.line}>
      距补贴失效剩余：
      <Text style={styles.left}>{`${days}天${hours}时${minutes}分${seconds}秒`}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: palette.bgColor },
  card: { alignItems: 'center', gap: 8, paddingHorizontal: 0, paddingVertical: 24, borderRadius: 15 },
  yuan: { fontSize: 18, fontWeight: 'bold', color: palette.primaryText },
  amount: { fontSize: 36, color: palette.primaryText },
  name: { marginBottom: 4, fontSize: 18, fontWeight: '600' },
  line: { fontSize: 14, lineHeight: 20, color: palette.textLight },
  left: { fontSize: 14, fontVariant: ['tabular-nums'], color: palette.primaryText },
  cut: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', marginHorizontal: -12, marginVertical: 8 },
  notch: { width: 24, height: 24, borderRadius: 12, backgroundColor: palette.bgColor },
  rule: { flex: 1, height: 3, backgroundColor: palette.bgColor },
  button: { width: 220 },
  rules: { gap: 8, padding: 24 },
  heading: { fontSize: 16, fontWeight: '600' },
  ruleText: { fontSize: 14, lineHeight: 22, color: colors.textSecondary },
});
