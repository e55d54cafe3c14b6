import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { CommissionRecord, TeamStatistics } from '@/shell/api/app/user';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { ifKnown, type Source } from '@/widgets/data/known';
import { inYuan } from '@/widgets/data/replies';
import { DetailType, Regional } from '@/widgets/enums';
import { useLoad, usePagedList } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { Figures } from '@/widgets/layout/Figures';
import { SectionTitle } from '@/widgets/layout/SectionTitle';
import { ListRow } from '@/widgets/lists/ListRow';
import { PagedList } from '@/widgets/lists/PagedList';
import { TeamPageStyles } from '@/widgets/styles/TeamPageStyles';
import { RecommenderCard } from './RecommenderCard';

const openMembers = () => NavigationService.navigate('FriendList', { captainType: Regional.VIP });

/** The recommender's home: who they are, their team in figures, and what its members' orders have earned them. */
export function Team() {
  const { list, rows } = usePagedList(api.getCommissionPage, { query: { type: DetailType.MEMBER_SHARE_COMMISSION } });
  const team = useLoad(() => api.getMyGroupStatistics(), []);
  return (
    <PagedList
      {...list}
      wrapStyle={TeamPageStyles.pageBox}
      paddingBottom={0}
      hideEmpty
      header={
        <Header team={team} alone={rows.length === 0} empty={rows.length === 0 && !list.loading && !list.failed} />
      }
      renderItem={({ item, index }) => <Row record={item} last={index === rows.length - 1} />}
    />
  );
}

interface HeaderProps {
  team: Source & { value: TeamStatistics | null | undefined };
  /** No list rows follow the header. */
  alone: boolean;
  /** The list has loaded and has no rows. */
  empty: boolean;
}

function Header({ team, alone, empty }: HeaderProps) {
  const { inviteAttention, member, performance, point, config } = team.value ?? {};
  return (
    <>
      <RecommenderCard showsLevel={!!config} />
      <Figures
        largeIcons
        figures={[
          {
            icon: 'team-data1',
            caption: '邀请关注',
            value: `${ifKnown(team, inviteAttention || 0)}人`,
            onPress: () => NavigationService.navigate('InviteAttention'),
          },
          { icon: 'team-data2', caption: '会员人数', value: `${ifKnown(team, member || 0)}人`, onPress: openMembers },
          {
            icon: 'team-data3',
            caption: '累计业绩',
            value: inYuan(ifKnown(team, performance)),
            onPress: () => NavigationService.navigate('OrderList'),
          },
          { icon: 'team-data4', caption: '佣金', value: inYuan(ifKnown(team, point)) },
        ]}
      />
      <Card style={styles.bare}>
        <ListRow last title="新人邀请奖励记录" onPress={() => NavigationService.navigate('FriendIncome')} />
      </Card>
      <View style={[TeamPageStyles.teamWrap, alone && TeamPageStyles.lastItem]}>
        <View style={styles.title}>
          <SectionTitle title="我的团队" link="查看全部" onPress={openMembers} />
        </View>
        <View style={TeamPageStyles.revenueHead}>
          {['昵称', '商品', '金额', '佣金'].map((title) => (
            <Text key={title} style={[TeamPageStyles.revenueHeadText, styles.words]}>
              {title}
            </Text>
          ))}
        </View>
        {empty && <Text style={styles.empty}>暂无数据</Text>}
      </View>
    </>
  );
}

function Row({ record, last }: { record: CommissionRecord; last: boolean }) {
  const words = [TeamPageStyles.revenueItemText, styles.words];
  const figure = [TeamPageStyles.revenueItemText, styles.figure];
  return (
    <View style={[TeamPageStyles.revenueItem, last && TeamPageStyles.lastItem]}>
      <Text style={words} numberOfLines={1}>
        {record.subordinateNickname || '/'}
      </Text>
      <Text style={words} numberOfLines={2}>
        {record.remark || '/'}
      </Text>
      <Text style={figure}>{record.amount || '/'}</Text>
      <Text style={figure}>{record.commission || '/'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bare: { padding: 0 },
  title: { paddingHorizontal: 8, paddingTop: 4 },
  empty: { paddingVertical: 24, textAlign: 'center', color: TeamPageStyles.textLighter },
  // The words give way to an amount that needs more than its quarter.
  words: { flex: 1, paddingHorizontal: 2 },
  figure: { minWidth: '25%', paddingHorizontal: 2 },
});
