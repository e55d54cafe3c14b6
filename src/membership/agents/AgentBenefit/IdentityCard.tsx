import { StyleSheet, View } from 'react-native';
import type { AreaHomeStatistics } from '@/shell/api/app/user';
import { colors } from '@/shell/colors';
import { priceFormat } from '@/shell/money';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { ifKnown, type Source } from '@/widgets/data/known';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { IncomeCard } from '../../parts/IncomeCard';
import { InviteCodeTab } from '../../parts/InviteCodeTab';

const toApplications = () => NavigationService.navigate('AgentList');

export function IdentityCard({ statistics, source }: { statistics: AreaHomeStatistics; source: Source }) {
  const { point, areaCount, partnerCount, expireTime, userAgentLevelList } = statistics;
  return (
    <IncomeCard
      ground="glass"
      title="可提现余额"
      unit="¥"
      amount={ifKnown(source, priceFormat(point))}
      head={
        <View style={styles.head}>
          <Text style={styles.identity}>
            当前身份：{ifKnown(source, userAgentLevelList?.length ? '区域中心' : '暂无')}
          </Text>
          <PlainTouchable style={styles.touch} onPress={toApplications}>
            <View style={styles.pill}>
              <Text style={styles.pillText}>立即申请</Text>
            </View>
          </PlainTouchable>
          <PlainTouchable style={[styles.touch, styles.records]} onPress={toApplications}>
            <Text style={styles.white}>申请记录</Text>
            <Icon icon={caretRightIcon} size={12} color={colors.inverse} />
          </PlainTouchable>
        </View>
      }
      foot={
        <View style={styles.foot}>
          <Text
            style={styles.white}
          >{`已管理${ifKnown(source, areaCount ?? 0)}个区域 ${ifKnown(source, partnerCount ?? 0)}个合伙人`}</Text>
          {!!expireTime && <Text style={styles.white}>{expireTime}到期</Text>}
        </View>
      }
    >
      <InviteCodeTab />
    </IncomeCard>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: -8, marginBottom: 12 },
  identity: { flexShrink: 1, fontSize: 16, fontWeight: '600', color: colors.inverse },
  touch: { flexDirection: 'row', alignItems: 'center', gap: 2, height: 40 },
  pill: { paddingHorizontal: 8, borderRadius: 11, backgroundColor: colors.surface },
  pillText: { lineHeight: 22, color: palette.primaryText },
  records: { marginLeft: 'auto' },
  foot: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
  white: { lineHeight: 18, color: colors.inverse },
});
