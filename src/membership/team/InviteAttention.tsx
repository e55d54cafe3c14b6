import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { SubordinateUser } from '@/shell/api/app/user';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { timeAgo } from '@/widgets/data/time';
import { UserLevelEnum } from '@/widgets/enums';
import { usePagedList } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { levelName } from '../levels';

const InviteeGroupTabs = [
  { title: '全部' },
  { title: '会员', status: 0 },
  { title: '合伙人', status: 1 },
  { title: '运营中心', status: 9 },
];

/** Those whom the user has invited, by group. From partners on, users may see their name cards. */
export function InviteAttention() {
  const seesCards = useStore((state) => (state.user.detail.level ?? 0) > UserLevelEnum.MEMBER_L4);
  const { list, query, reload } = usePagedList(api.getUserSubordinatePage);
  return (
    <View style={CommonStyles.page}>
      <TopTabStrip
        tabs={InviteeGroupTabs}
        index={InviteeGroupTabs.findIndex(({ status }) => status === query.status)}
        onIndexChange={(_, { status }) => reload({ status })}
        tabStyle={InviteAttentionStyles.tab}
      />
      <PagedList
        {...list}
        paddingBottom={0}
        marginBottom={150}
        renderItem={({ item }) => <Invitee invitee={item} seesCard={seesCards} />}
      />
    </View>
  );
}

function Invitee({ invitee, seesCard }: { invitee: SubordinateUser; seesCard: boolean }) {
  const openCard = () => NavigationService.navigate('Card', { userId: invitee.subordinateId });
  return (
    <Card style={InviteAttentionStyles.card} onPress={seesCard ? openCard : undefined}>
      <Image source={{ uri: invitee.subordinateAvatar }} style={InviteAttentionStyles.avatar} />
      <View style={InviteAttentionStyles.texts}>
        <View style={InviteAttentionStyles.line}>
          <Text style={InviteAttentionStyles.name} numberOfLines={1}>
            {invitee.subordinateNickname}
          </Text>
          <Text style={InviteAttentionStyles.level}>{levelName(invitee.subordinateLevel)}</Text>
        </View>
        <View style={InviteAttentionStyles.line}>
          <Text style={InviteAttentionStyles.tag}>该用户关注了你</Text>
          {!!invitee.isFarmUser && (
            <Text style={[InviteAttentionStyles.tag, InviteAttentionStyles.farm]}>农场玩家</Text>
          )}
        </View>
        {seesCard && <Text style={InviteAttentionStyles.grey}>查看名片</Text>}
      </View>
      <Text style={InviteAttentionStyles.grey}>{timeAgo(invitee.createdAt)}</Text>
    </Card>
  );
}

const InviteAttentionStyles = StyleSheet.create({
  tab: { minHeight: 40 },
  card: { flexDirection: 'row', gap: 12, borderRadius: 15 },
  avatar: { width: 40, height: 40, borderRadius: 20, backgroundColor: palette.bgContent },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '600' },
  level: { flexShrink: 0, color: '#D98310' },
  tag: {
    paddingHorizontal: 6,
    borderRadius: 6,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 18,
    color: palette.primaryText,
    backgroundColor: '#FFF0F1',
  },
  farm: { color: '#4E9A3C', backgroundColor: '#EEF8E8' },
  grey: { lineHeight: 20, color: palette.textLight },
});
