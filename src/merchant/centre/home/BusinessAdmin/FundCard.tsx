import { StyleSheet, View } from 'react-native';
import type { TenantFundInfo } from '@/shell/api/app/merchant';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { PillButton } from '@/widgets/buttons/PillButton';
import { UNKNOWN } from '@/widgets/data/known';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { Card } from '@/widgets/layout/Card';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { withdrawableOf } from '../../wallet/fund';

const { navigate } = NavigationService;

export function FundCard({ fund, unknown }: { fund: TenantFundInfo | null | undefined; unknown: boolean }) {
  const parts = {
    '未提现余额（元）': fund?.totalFreezeAmount,
    可提现余额: withdrawableOf(fund),
  };
  return (
    <Card style={styles.card}>
      <View style={CommonStyles.between}>
        <Text style={styles.title}>总资产（元）</Text>
        <PillButton text="收支明细" size="small" onPress={() => navigate('BusinessBill')} />
      </View>
      <Text style={styles.total}>￥{unknown ? UNKNOWN : (fund?.point ?? 0)}</Text>
      <View style={styles.parts}>
        {Object.entries(parts).map(([label, amount]) => (
          <View key={label} style={styles.part}>
            <Text style={styles.label}>{label}</Text>
            <PriceLabel size="large" price={unknown ? UNKNOWN : amount} />
          </View>
        ))}
      </View>
      <View style={styles.buttons}>
        <PillButton text="提现记录" size="large" style={styles.half} onPress={() => navigate('BusinessIncomeDetail')} />
        <GradientButton
          text="我要提现"
          gradientStart={palette.gradientStart4}
          gradientEnd={palette.gradientEnd4}
          style={styles.half}
          onPress={() => navigate('BusinessWithdrawal')}
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: 8 },
  title: { fontSize: 14, color: colors.textSecondary },
  total: { fontSize: 28, lineHeight: 36, fontWeight: 'bold' },
  parts: {
    flexDirection: 'row',
    marginTop: 12,
    paddingVertical: 12,
    borderRadius: 6,
    backgroundColor: palette.bgColor,
  },
  part: { flex: 1, alignItems: 'center', gap: 4 },
  label: { lineHeight: 16, color: palette.textLight },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 16 },
  half: { flex: 1 },
});
