import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import { art } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { isSignedIn, loadUser } from '@/shell/session';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { ProductGridList } from '@/widgets/goods/ProductGridList';
import { useLoad, useRefreshFlag } from '@/widgets/hooks';
import { Gradient } from '@/widgets/layout/Gradient';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { RetryLine } from '@/widgets/loading/Retry';
import { Avatar } from '@/widgets/media/Avatar';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { Lessons, Ranking, Task } from './samples';
import { Entries, Section } from './Section';

const tabs = ['权限申请', '带货热榜', '成长进阶'].map((title) => ({ title }));

async function loadCounters() {
  if (!(await isSignedIn())) return null;
  void loadUser();
  return (await api.getMineStatistics())?.mineStatisticsVO;
}

/** A promoter's page. Only the user, two counters and three links are live; the rest shows what is to come. */
export function CommodityWindow() {
  const { avatar, nickname } = useStore(({ user }) => user.detail);
  const { value: counters, failed, reload, set } = useLoad(loadCounters, []);
  useRefreshFlag(() => {
    set(null);
    void reload();
  });
  const [tab, setTab] = useState(0);
  const figures = {
    '总收益(元)': '¥0.00',
    成交订单数: counters?.voucherCount ?? 0,
    成交人数: counters?.shopPoint ?? 0,
  };

  const page = (
    <>
      <Gradient colors={['#F4F9FF', '#EAF0FD', '#F8EAFF', '#ffffff']} style={styles.user}>
        <Avatar uri={avatar} size={60} style={styles.avatar} />
        <View style={styles.names}>
          <Text style={styles.name} numberOfLines={1}>
            {nickname}
          </Text>
          <View style={styles.level}>
            <Image source={art('window-level')} style={styles.levelIcon} />
            <Text>LV8</Text>
          </View>
        </View>
      </Gradient>
      <Section title="权限申请" link="权限说明" onPress={() => NavigationService.navigate('OrderList')}>
        <View style={CommonStyles.between}>
          {Object.entries(figures).map(([label, figure]) => (
            <View key={label} role="group" aria-label={label} style={styles.counter}>
              <Text style={styles.name}>{figure}</Text>
              <Text style={CommonStyles.infoColor}>{label}</Text>
            </View>
          ))}
        </View>
        {failed && <RetryLine onPress={reload} />}
      </Section>
      <Image source={art('window-banner')} style={styles.banner} />
      <Entries
        title="权限申请"
        entries={[
          { label: '选品广场', icon: 'window-square', onPress: () => NavigationService.navigate('SelectionSquare') },
          { label: '橱窗管理', icon: 'window-manage' },
          { label: '佣金统计', icon: 'window-commission' },
        ]}
      />
      <Entries
        title="常用服务"
        entries={[
          { label: '达人活动', icon: 'window-events' },
          { label: '直播保证金', icon: 'window-deposit' },
          { label: '违规管理', icon: 'window-offences' },
        ]}
      />
      <TopTabStrip tabs={tabs} index={tab} onIndexChange={setTab} focusedColor={palette.text} style={styles.tabs} />
      <Section title="常用服务" link="历史任务" onPress={() => NavigationService.navigate('ShopOrderList')}>
        <Task />
      </Section>
      <Section title="带货热榜" link="查看更多">
        <Ranking />
      </Section>
      <Section title="成长进阶" link="历史任务">
        <Lessons />
      </Section>
    </>
  );
  return (
    <View style={CommonStyles.page}>
      <ProductGridList
        hideFooterList
        header={page}
        onRefresh={() => void reload()}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  user: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 24 },
  avatar: { backgroundColor: '#fff' },
  names: { flex: 1, gap: 4 },
  name: { fontSize: 18, fontWeight: '600' },
  level: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    height: 20,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: '#00000014',
  },
  levelIcon: { width: 12, height: 12 },
  counter: { flex: 1, alignItems: 'center', gap: 4 },
  banner: { height: 65, marginHorizontal: 12, marginTop: 12, borderRadius: 10 },
  tabs: { marginTop: 8 },
});
