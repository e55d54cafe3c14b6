import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { picture } from '@/shell/config';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { requireLogin } from '@/shell/session';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { useSubmit } from '@/widgets/hooks';
import { ProgressBar } from '@/widgets/indicators/ProgressBar';
import { Card } from '@/widgets/layout/Card';
import { SafeEnd } from '@/widgets/layout/SafeEnd';
import { SectionTitle } from '@/widgets/layout/SectionTitle';
import { Pending } from '@/widgets/loading/Pending';
import { contactStore } from '@/widgets/navigation/contact';
import { leadOverPeers } from './scores';
import { setFollowing, useStoreDetail } from './useStoreDetail';

/** A store's followers and scores; the chat with its service leads here. */
export function StoreData({ route }: ScreenProps<'StoreData'>) {
  const { tenantId } = route.params;
  const { value, ...state } = useStoreDetail(tenantId);
  const tenant = value?.tenantInfoVO;
  const followed = !!value?.hasFollowed;

  const [contact] = useSubmit(() => contactStore(tenantId));
  const [follow] = useSubmit(async (shopId: number) => {
    if (!(await requireLogin())) return;
    const show = (hasFollowed: boolean) =>
      state.change((now) => (now.tenantInfoVO?.id === shopId ? { ...now, hasFollowed } : now));
    show(!followed);
    await setFollowing(shopId, !followed).catch(() => show(followed));
  });

  if (!tenant) return <Pending {...state} />;
  return (
    <ScrollView style={styles.page}>
      <Card style={styles.row}>
        <Image source={{ uri: tenant.avatar }} resizeMode="stretch" style={styles.avatar} />
        <View style={styles.names}>
          <Text style={styles.name} numberOfLines={1}>
            {tenant.tenantName}
          </Text>
          <Text style={styles.quiet}>粉丝数：{value.fansCount ?? 0}</Text>
        </View>
        <PlainTouchable
          style={styles.follow}
          aria-label={followed ? '已关注' : '关注'}
          onPress={() => follow(tenant.id)}
        >
          <Image
            source={{ uri: picture(`resource/${followed ? 'followed' : 'follow'}.png`) }}
            style={styles.followMark}
          />
        </PlainTouchable>
      </Card>
      <Card tight style={styles.scores}>
        <SectionTitle title="店铺好评率" />
        <Score label="描述相符" score={tenant.valueStar} />
        <Score label="服务态度" score={tenant.serviceStar} />
        <Score label="物流服务" score={tenant.environmentStar} />
      </Card>
      <Card onPress={() => NavigationService.navigate('Store', { id: tenant.id })}>
        <Text style={styles.link}>进入店铺</Text>
      </Card>
      <Card onPress={contact}>
        <Text style={styles.link}>联系客服</Text>
      </Card>
      <SafeEnd />
    </ScrollView>
  );
}

const Score = ({ label, score }: { label: string; score?: number }) => (
  <View style={styles.score}>
    <Text>{label}</Text>
    <ProgressBar progress={(Number(score) || 0) * 20} boxStyle={styles.track} itemStyle={styles.fill} />
    <Text style={styles.figure}>{score}</Text>
    <Text style={styles.lead} numberOfLines={1}>
      高于同行{leadOverPeers(score)}%
    </Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.bgColor },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  avatar: { width: 66, height: 63, borderRadius: 6 },
  names: { flex: 1, gap: 8 },
  name: { fontSize: 16, fontWeight: '600' },
  quiet: { color: palette.textLight },
  follow: { height: 40, justifyContent: 'center' },
  followMark: { width: 53, height: 22 },
  scores: { paddingBottom: 8 },
  score: { height: 36, flexDirection: 'row', alignItems: 'center', gap: 8 },
  track: { flexShrink: 1, width: 120, height: 12, backgroundColor: palette.bgContent },
  fill: { height: 12, backgroundColor: palette.primary },
  figure: { fontWeight: '600', color: palette.primary },
  lead: { marginLeft: 'auto', color: palette.textLight },
  link: { fontSize: 16, textAlign: 'center' },
});
