import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { VenueSignUp } from '@/shell/api/app/meeting';
import type { Id } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { MeetingStatusEnum, MeetingStatusList, VerifyStatusList } from '@/widgets/enums';
import { SearchBox } from '@/widgets/forms/SearchBox';
import { usePagedList } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { VenueStyles } from './VenueStyles';

/** Who has signed up to one of the user's venues. */
export const VenueLook = ({ route: { params } }: ScreenProps<'VenueLook'>) => (
  <SignUps key={params.id} meetingId={params.id} />
);

function SignUps({ meetingId }: { meetingId: Id }) {
  const [search, setSearch] = useState('');
  const { list, reload } = usePagedList(api.getMeetingUserPage, { query: { meetingId } });
  return (
    <View style={CommonStyles.page}>
      <SearchBox
        style={CommonStyles.bg}
        placeholder="请输入搜索关键词"
        value={search}
        onChange={setSearch}
        onSubmit={(userNickname) => reload({ meetingId, userNickname })}
      />
      <PagedList
        {...list}
        paddingBottom={0}
        onRefresh={() => reload({ meetingId })}
        renderItem={({ item }) => <SignUpCard signUp={item} />}
      />
    </View>
  );
}

function SignUpCard({ signUp }: { signUp: VenueSignUp }) {
  const { userId, userAvatar, userNickname, status, verifyStatus, createdAt } = signUp;
  const look = status === MeetingStatusEnum.CANCEL ? VenueStyles.cancel : VenueStyles.signText;
  return (
    <Card style={styles.card} onPress={() => NavigationService.navigate('Card', { userId })}>
      <Image source={{ uri: userAvatar }} style={styles.avatar} />
      <View style={styles.words}>
        <View style={styles.head}>
          <Text style={styles.nickname} numberOfLines={1}>
            {userNickname}
          </Text>
          <Text style={[VenueStyles.status, look, styles.label]} numberOfLines={1}>
            {MeetingStatusList[status]}
          </Text>
          <Text style={[styles.verified, styles.label]} numberOfLines={1}>
            {VerifyStatusList[verifyStatus]}
          </Text>
        </View>
        <Text style={VenueStyles.fact}>报名时间：{createdAt}</Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  avatar: { width: 50, height: 50, borderRadius: 6, backgroundColor: palette.bgContent },
  words: { flex: 1, gap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  nickname: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: '500' },
  label: { flexShrink: 0 },
  verified: { marginLeft: 'auto', color: colors.textSecondary },
});
