import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { adminApi } from '@/shell/api';
import { art } from '@/shell/config';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { formatTime } from '@/widgets/data';
import { useLoad } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { EntryCard } from '@/widgets/layout/EntryCard';
import { SectionTitle } from '@/widgets/layout/SectionTitle';
import { ListRow } from '@/widgets/lists/ListRow';
import { RetryLine } from '@/widgets/loading/Retry';
import { Avatar } from '@/widgets/media/Avatar';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { Counts } from './Counts';
import { openAfterSales, openOrders, openShops, orderEntries, TO_SHIP, toolEntries } from './navigation';

const today = () => formatTime(Date.now(), 'yyyy-MM-dd');

/** The operator's start page. Its figures are those of the moment when it was opened. */
export function AdminHome() {
  const statistics = useLoad(() => adminApi.getHomeStatistics(), []);
  const account = useLoad(() => adminApi.getAdminDetail(), []);
  const failures = [statistics, account].filter(({ failed }) => failed);
  const figures = statistics.value ?? {};
  const operator = account.value ?? {};
  const shopIcon = <Image source={art('office-shops')} style={styles.icon} />;
  return (
    <ScrollView style={CommonStyles.page} contentContainerStyle={styles.content}>
      {failures.length > 0 && <RetryLine onPress={() => failures.forEach(({ reload }) => void reload())} />}
      <Card style={styles.account}>
        <Avatar uri={operator.avatar} size={60} resizeMode="stretch" />
        <View style={styles.names}>
          <Text style={styles.nickname} numberOfLines={1}>
            昵称：{operator.nickname}
          </Text>
          <Text style={styles.username} numberOfLines={1}>
            账号：{operator.username}
          </Text>
        </View>
      </Card>

      <Card style={styles.figures}>
        <View style={styles.head}>
          <SectionTitle title="订单数据" note={`更新于${today()}`} />
        </View>
        <Counts
          counts={[
            ['订单待发货', figures.waitDelivery, () => openOrders(TO_SHIP)],
            ['售后待处理', figures.afterSale, openAfterSales],
            ['退货待处理', figures.returnConfirm, openAfterSales],
          ]}
        />
      </Card>

      <Card style={[styles.figures, styles.totals]}>
        <View style={styles.underlined}>
          <SectionTitle title="全部" />
        </View>
        <Counts
          counts={[
            ['昨天新增用户', figures.yesterdayUser],
            ['总用户数', figures.totalUser],
            ['近七天新增用户', figures.weekUser],
          ]}
        />
        <Counts
          counts={[
            ['昨日新增订单', figures.yesterdayOrder],
            ['今日新增订单', figures.todayOrder],
          ]}
        />
      </Card>

      <Card style={styles.bare}>
        <ListRow last title="店铺列表" icon={shopIcon} onPress={openShops} />
      </Card>
      <EntryCard title="我的店铺订单" entries={orderEntries} perRow={3} />
      <EntryCard title="店铺功能" entries={toolEntries} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 100 },
  account: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1, gap: 4 },
  nickname: { fontSize: 16, lineHeight: 24, fontWeight: '600' },
  username: { fontSize: 14, lineHeight: 20, color: palette.info },
  figures: { paddingTop: 4, paddingHorizontal: 8, paddingBottom: 12 },
  head: { marginHorizontal: 4, marginBottom: 4 },
  totals: { gap: 16, paddingBottom: 16 },
  underlined: { marginHorizontal: 4, borderBottomWidth: 1, borderColor: palette.border },
  bare: { padding: 0 },
  icon: { width: 24, height: 24 },
});
