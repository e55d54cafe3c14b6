import { useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { TeamChoice, TeamMember } from '@/shell/api/app/user';
import { priceFormat } from '@/shell/money';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { ifKnown } from '@/widgets/data/known';
import { inYuan } from '@/widgets/data/replies';
import { monthBounds } from '@/widgets/data/time';
import { usePagedList } from '@/widgets/hooks';
import type { Column } from '@/widgets/lists/ColumnTable';
import { MonthPicker } from '@/widgets/pickers/MonthPicker';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { TableList } from '../parts/TableList';
import { MemberSheet } from './MemberSheet';
import { TeamListStyles as styles } from './TeamListStyles';

const columns: Column<TeamMember>[] = [
  { title: '昵称', width: 40, render: (member) => <Person member={member} /> },
  { title: '订单', width: 20, render: (member) => member.orderCount || 0 },
  { title: '业绩', width: 20, render: (member) => priceFormat(member.amount) },
  { title: '总业绩', width: 20, render: (member) => inYuan(member.commission) },
];

/** Those who joined the user's team in one month, or the team of one of them. */
export function FriendList({ route, navigation }: ScreenProps<'FriendList'>) {
  const { userName, captainType, memberType, userId } = route.params ?? {};
  useLayoutEffect(() => {
    navigation.setOptions({ title: userName ? `${userName}-团队名单` : '团队名单' });
  }, [navigation, userName]);
  const team = { captainType, memberType, userId };
  // An open screen may be handed another team.
  return <Members key={JSON.stringify(team)} team={team} />;
}

function Members({ team }: { team: TeamChoice }) {
  const [month, setMonth] = useState(() => new Date());
  const [chosen, setChosen] = useState<TeamMember>();
  const { list, total, reload } = usePagedList(api.getUserGroupMemberByMemberType, {
    query: { ...team, ...monthBounds(month.getFullYear(), month.getMonth() + 1) },
    key: 'memberId',
  });

  function changeMonth([year, number]: [number, number]) {
    setMonth(new Date(year, number - 1));
    void reload({ ...team, ...monthBounds(year, number) });
  }
  const openTeamOf = ({ memberId: userId, memberNickname: userName }: TeamMember) =>
    NavigationService.push('FriendList', { ...team, userId, userName });

  return (
    <View style={CommonStyles.page}>
      <View style={[CommonStyles.between, styles.head]}>
        <MonthPicker date={month} onDateChange={changeMonth} />
        <Text style={styles.count}>直推总数:{ifKnown(list, total)}人</Text>
      </View>
      <TableList
        {...list}
        columns={columns}
        keyExtractor={({ memberId }) => String(memberId)}
        showsVerticalScrollIndicator={false}
        onRow={setChosen}
      />
      <MemberSheet member={chosen} close={() => setChosen(undefined)} onTeam={team.userId ? undefined : openTeamOf} />
    </View>
  );
}

function Person({ member }: { member: TeamMember }) {
  return (
    <View style={styles.person}>
      <Image source={{ uri: member.memberAvatar }} style={styles.avatar} />
      <Text style={styles.name} numberOfLines={1}>
        {member.memberNickname}
      </Text>
    </View>
  );
}
