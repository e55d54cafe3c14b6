import { ScrollView, StyleSheet } from 'react-native';
import { api } from '@/shell/api';
import type { BossInviteCommission, BossInviteShop } from '@/shell/api/app/shop';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { jpegUrl } from '@/widgets/data';
import { ifKnown } from '@/widgets/data/known';
import { inYuan, rowsOf } from '@/widgets/data/replies';
import { DetailType } from '@/widgets/enums';
import { useLoad } from '@/widgets/hooks';
import { Figures } from '@/widgets/layout/Figures';
import type { Column } from '@/widgets/lists/ColumnTable';
import { RetryLine } from '@/widgets/loading/Retry';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { IncomeCard } from '../parts/IncomeCard';
import { InviteCodeTab } from '../parts/InviteCodeTab';
import { Section } from '../parts/Section';
import { ShortTable } from '../parts/ShortTable';

const twoLines = (text: string | undefined) => (
  <Text style={styles.twoLines} numberOfLines={2}>
    {text || '/'}
  </Text>
);

const shopColumns: Column<BossInviteShop>[] = [
  { title: '商店名称', width: 30, render: ({ shopName }) => shopName },
  { title: '业绩', width: 20, render: ({ performance }) => `¥${performance ?? '/'}` },
  { title: '佣金', width: 20, render: ({ commission }) => inYuan(commission) },
  { title: '时间', width: 30, render: ({ updatedAt }) => twoLines(updatedAt) },
];

const commissionColumns: Column<BossInviteCommission>[] = [
  { title: '商店名称', width: 30, render: ({ shopName }) => shopName },
  { title: '业绩', width: 20, render: ({ amount }) => `¥${amount ?? '/'}` },
  { title: '佣金', width: 20, render: ({ commission }) => inYuan(commission) },
  { title: '备注', width: 30, render: ({ remark }) => twoLines(remark) },
];

const loadCode = async () => jpegUrl(await api.getBossInviteQrcode());
const toLedger = () => NavigationService.navigate('Bill', { type: DetailType.BOSS_INVITE_COMMISSION });

/** The shops that the user has recommended to the platform, and the commission on their business. */
export function Boss() {
  const totals = useLoad(() => api.getBossInviteStatistics(), []);
  const shops = useLoad(() => api.getBossInviteShopList(), []);
  const commissions = useLoad(() => api.getBossInviteCommissionList(), []);
  const failed = [totals, shops, commissions].filter((load) => load.failed);
  const statistics = totals.value;
  const earned = ifKnown(totals, statistics?.totalCommission ?? 0);
  return (
    <ScrollView style={CommonStyles.page} contentContainerStyle={styles.content}>
      {failed.length > 0 && <RetryLine onPress={() => failed.forEach((load) => load.reload())} />}
      <IncomeCard ground="white" title="总收入" amount={earned}>
        <InviteCodeTab onWhite title="老板直推" loadCode={loadCode} />
      </IncomeCard>
      <Figures
        spacing={0}
        figures={[
          { caption: '总业绩', icon: 'wallet-menu1', value: inYuan(ifKnown(totals, statistics?.totalPerformance)) },
          { caption: '总金额', icon: 'wallet-menu2', value: inYuan(earned) },
          {
            caption: '推荐商店数量',
            icon: 'wallet-menu3',
            value: `${ifKnown(totals, statistics?.inviteCount ?? 0)}个`,
          },
        ]}
      />
      <Section title="推荐商店" link="查看全部" onPress={() => NavigationService.navigate('BossList')} />
      <ShortTable columns={shopColumns} rows={rowsOf(shops.value)} loading={shops.loading} empty="" />
      <Section title="推荐佣金收入" link="查看全部" onPress={toLedger} />
      <ShortTable columns={commissionColumns} rows={rowsOf(commissions.value)} loading={commissions.loading} empty="" />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 40 },
  twoLines: { paddingHorizontal: 4, marginVertical: 6, lineHeight: 16, textAlign: 'center' },
});
