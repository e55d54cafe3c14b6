import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import { colors } from '@/shell/colors';
import { DecimalMath } from '@/shell/money';
import { NavigationService } from '@/shell/navigation/service';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { ifKnown, isUnknown } from '@/widgets/data/known';
import { rowsOf } from '@/widgets/data/replies';
import { BusinessTypeEnum, Regional } from '@/widgets/enums';
import { useLoad } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { Gradient } from '@/widgets/layout/Gradient';
import { IncomeTrendBoxes } from '@/widgets/ledger/IncomeTrendBoxes';
import type { Column } from '@/widgets/lists/ColumnTable';
import { CenterModal } from '@/widgets/popups/CenterModal';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { levelName, memberRow, stopOf, type MemberRow } from '../levels';
import { IncomeCard } from '../parts/IncomeCard';
import { InviteCodeTab } from '../parts/InviteCodeTab';
import { JoinTime } from '../parts/JoinTime';
import { BRICK_RED, LadderCard } from '../parts/LadderCard';
import { Section } from '../parts/Section';
import { ShortTable } from '../parts/ShortTable';

/** The number of partners that each stop requires, under the amount that they come to. */
const stops = [
  { title: '0' },
  { title: '3', label: '9k' },
  { title: '27', label: '81k' },
  { title: '81', label: '243k' },
];

const partnerColumns: Column<MemberRow>[] = [
  { title: '加入时间', width: 33.3, render: (row) => <JoinTime text={row.joinTime} /> },
  { title: '姓名', width: 33.3, render: (row) => row.memberNickname },
  { title: '身份', width: 33.3, render: (row) => row.levelName },
];
const anchorColumns = ['加入时间', '姓名', '主播地区'].map((title) => ({ title, width: 33.3 }));

/** Where the user stands on the partner line. */
export function PromoteDetail() {
  const { level, point } = useStore((state) => state.user.detail);
  const standing = useLoad(() => api.getUserIdentity(), []);
  const identity = standing.value;
  const partners = useLoad(
    () => api.getUserGroupMemberByMemberType({ pageNo: 1, pageSize: 10, captainType: Regional.PARTNER }),
    [],
  );
  const trends = useLoad(() => api.getPromotionIncomeChange(), []);
  const [noteOpen, setNoteOpen] = useState(false);

  const balance = point || '0.00';
  const counts = [identity?.partnerL1Number, identity?.partnerL2Number, identity?.partnerL3Number];
  const partnerCount = counts.reduce(DecimalMath.add, 0);

  return (
    <ScrollView style={CommonStyles.page}>
      <View style={styles.band}>
        <View style={styles.solid} />
        <Gradient down colors={[BRICK_RED, `${BRICK_RED}00`]} style={styles.fade} />
      </View>
      <IncomeCard
        ground="white"
        style={styles.identity}
        head={<Text style={styles.level}>当前身份：{levelName(level)}</Text>}
        title="可提现余额"
        unit="¥"
        amount={balance}
        foot={<Text style={styles.grey}>{ifKnown(standing, partnerCount)}个合伙人</Text>}
      >
        <InviteCodeTab onWhite />
      </IncomeCard>
      <LadderCard
        stops={stops}
        active={stopOf(identity?.partnerLevel)}
        help="奖励说明"
        markOnly
        onHelp={() => setNoteOpen(true)}
      />
      <Section
        title="直属合伙人"
        link="查看全部"
        onPress={() => NavigationService.navigate('FriendList', { captainType: Regional.PARTNER })}
      />
      <ShortTable
        columns={partnerColumns}
        rows={rowsOf(partners.value?.data).map(memberRow)}
        loading={partners.loading}
        onRetry={partners.failed && partners.reload}
        empty="暂无信息"
      />
      {/* The platform has no list of a partner's anchors yet. */}
      <Section title="推荐主播" />
      <ShortTable columns={anchorColumns} rows={[]} empty="暂无信息" />
      <Section
        title="业绩收入"
        link="去提现"
        onPress={() => NavigationService.navigate('Withdrawal', { businessType: BusinessTypeEnum.USER })}
      />
      <Card spacing={0} style={CommonStyles.between}>
        <Text style={styles.grey}>提现金额</Text>
        <Text style={styles.amount}>¥{balance}</Text>
      </Card>
      <View style={styles.trend}>
        <IncomeTrendBoxes
          unknown={isUnknown(trends)}
          trend={rowsOf(trends.value).find(({ type }) => type === Regional.VIP)}
        />
      </View>
      <RewardNote visible={noteOpen} close={() => setNoteOpen(false)} />
    </ScrollView>
  );
}

function RewardNote({ visible, close }: { visible: boolean; close: () => void }) {
  return (
    <CenterModal visible={visible} close={close} style={styles.note}>
      <Text style={CommonStyles.modalTitle}>奖励说明</Text>
      <Text style={styles.noteText}>
        总部全国合伙人每累计达到600人总部奖励价值30万元奔驰一辆（董事按晋级时间排队领取,领取奖励按钮高亮即可领取）
      </Text>
      <GradientButton text="我知道了" onPress={close} />
    </CenterModal>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0 },
  solid: { height: 120, backgroundColor: BRICK_RED },
  fade: { height: 80 },
  identity: { marginTop: 27, marginBottom: 0 },
  level: { marginBottom: 16, fontSize: 16, fontWeight: '600' },
  grey: { fontSize: 14, color: colors.textSecondary },
  amount: { fontSize: 20, fontWeight: '600' },
  trend: { margin: 12, marginBottom: 80 },
  note: { paddingHorizontal: 24, paddingBottom: 24, borderRadius: 10 },
  noteText: { marginBottom: 24, fontSize: 14, lineHeight: 22 },
});
