import { ScrollView } from 'react-native';
import { RefreshControl } from '@/platform/RefreshControl';
import { api } from '@/shell/api';
import { colors } from '@/shell/colors';
import { priceFormat } from '@/shell/money';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { ifKnown } from '@/widgets/data/known';
import { inYuan, rowsOf, sumOf } from '@/widgets/data/replies';
import { IdentityTypeEnum, Regional } from '@/widgets/enums';
import { useLoad, usePagedList } from '@/widgets/hooks';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { Figures } from '@/widgets/layout/Figures';
import type { Column } from '@/widgets/lists/ColumnTable';
import { RetryLine } from '@/widgets/loading/Retry';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { levelOn, memberRow, stopOf, TeamLevelTabs, type LevelLine, type MemberRow } from '../levels';
import { DirectTeamStyles as styles } from '../parts/DirectTeamStyles';
import { IncomeCard } from '../parts/IncomeCard';
import { InviteCodeTab } from '../parts/InviteCodeTab';
import { LadderCard } from '../parts/LadderCard';
import { LevelTabs } from '../parts/LevelTabs';
import { LineTabs } from '../parts/LineTabs';
import { Section } from '../parts/Section';
import { ShortTable } from '../parts/ShortTable';
import { progressOn } from './progress';

const PAGE_SIZE = 5;

const memberColumns: Column<MemberRow>[] = [
  { title: '昵称', width: 25, render: (row) => row.memberNickname },
  { title: '身份', width: 25, render: (row) => row.levelName },
  { title: '加入日期', width: 25, render: (row) => row.date },
  { title: '业绩', width: 25, render: (row) => inYuan(row.amount) },
];
const helpColumns: Column<MemberRow>[] = [
  { title: '昵称', width: 20, render: (row) => row.memberNickname },
  { title: '加入日期', width: 30, render: (row) => row.date },
  { title: '订单业绩', width: 25, render: (row) => inYuan(row.amount) },
  { title: '佣金', width: 25, render: (row) => inYuan(row.commission) },
];

const levelQuery = (line: LevelLine, tab = 0) => ({ memberType: line, memberLevel: TeamLevelTabs[line][tab]!.level });

/** The people whom the user has brought, line by line, and how near they bring the next promotion. */
export function FriendPage() {
  const groups = useLoad(() => api.getUserGroupByIdentityType({ identityType: IdentityTypeEnum.MEMBER }), []);
  const identity = useLoad(() => api.getUserIdentity(), []);
  const help = usePagedList(api.getUserGroupMemberByMemberType, {
    query: levelQuery(Regional.VIP),
    pageSize: PAGE_SIZE,
    prepare: (page) => page.map(memberRow),
    key: 'memberId',
  });
  const line = help.query.memberType as LevelLine;
  const level = help.query.memberLevel;
  const first = useLoad(
    () => api.getUserGroupMemberByMemberType({ pageNo: 1, pageSize: PAGE_SIZE, captainType: line }),
    [line],
  );
  const { stops, figures } = progressOn(line, identity);
  function loadMissing() {
    for (const load of [groups, identity, first]) if (load.failed) void load.reload();
    if (help.list.failed) help.list.onRefresh();
  }

  const openTeamOf = ({ memberId: userId, memberType, memberNickname: userName }: MemberRow) =>
    NavigationService.navigate('FriendList', { captainType: line, userId, memberType, userName });

  return (
    <ScrollView
      style={CommonStyles.page}
      contentContainerStyle={styles.content}
      refreshControl={<RefreshControl refreshing={false} onRefresh={loadMissing} />}
    >
      {(groups.failed || identity.failed) && <RetryLine onPress={loadMissing} />}
      <IncomeCard
        title="直推总收入"
        amount={ifKnown(groups, priceFormat(sumOf(groups.value, 'userGroupCommission')))}
        link={<RewardsLink />}
      >
        <InviteCodeTab />
      </IncomeCard>
      <LineTabs line={line} onChange={(line) => help.reload(levelQuery(line))} />
      <Section
        title={`直推人数${ifKnown(groups, sumOf(groups.value, 'userGroupNumber'))}人`}
        link="查看全部"
        onPress={() => NavigationService.navigate('FriendList', { captainType: line })}
      />
      <ShortTable
        columns={memberColumns}
        rows={rowsOf(first.value?.data).map(memberRow)}
        loading={first.loading}
        onRetry={first.failed && first.reload}
        empty="暂无信息"
        onRow={openTeamOf}
      />
      <Section title="帮扶晋级查看数据" />
      <ShortTable
        head={
          <LevelTabs
            tabs={TeamLevelTabs[line]}
            index={stopOf(level) - 1}
            onChange={(tab) => help.reload(levelQuery(line, tab))}
          />
        }
        columns={helpColumns}
        rows={help.rows.filter(({ memberLevel }) => memberLevel === level)}
        loading={help.loading}
        onRetry={help.list.failed && !help.hasMore && help.list.onRefresh}
        empty={help.rows.length > 0 ? '' : '暂无信息'}
        onRow={openTeamOf}
        onMore={help.hasMore && help.next}
      />
      <LadderCard
        stops={stops}
        active={stopOf(levelOn(line, identity.value))}
        help="晋升规则"
        onHelp={() => NavigationService.navigate('Promote')}
      />
      <Section title="帮扶数据" link="晋级奖励" onPress={() => NavigationService.navigate('Award')} />
      <Figures figures={figures} spacing={0} />
    </ScrollView>
  );
}

function RewardsLink() {
  return (
    <PlainTouchable style={styles.link} onPress={() => NavigationService.navigate('FriendIncome')}>
      <Text style={styles.linkText}>新人邀请奖励记录</Text>
      <Icon icon={caretRightIcon} size={12} color={colors.inverse} />
    </PlainTouchable>
  );
}
