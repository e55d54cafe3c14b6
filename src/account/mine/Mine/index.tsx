import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import logo from '@/asset/img/app/black-logo.png';
import { Image } from '@/platform/Image';
import { RefreshControl } from '@/platform/RefreshControl';
import { api } from '@/shell/api';
import type { MineStatistics } from '@/shell/api/app/user';
import { palette } from '@/shell/palette';
import { isSignedIn, loadUser } from '@/shell/session';
import { useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { useLoad, useRefreshFlag } from '@/widgets/hooks';
import { RetryLine } from '@/widgets/loading/Retry';
import { Header } from './Header';
import { MenuCards } from './MenuCards';
import { OrderCards } from './OrderCards';
import { WalletCard } from './WalletCard';

const none: MineStatistics = {};

/** The personal centre: who the user is, and the way to everything that is theirs. Visitors see it too. */
export function Mine() {
  const userId = useStore((state) => state.user.detail.id);
  // Belongs to one user: with another one, or none, it starts empty, and late replies are dropped.
  const statistics = useLoad(async () => (userId && (await isSignedIn()) ? api.getMineStatistics() : none), [userId]);
  function load() {
    void loadUser();
    void statistics.reload();
  }
  useEffect(() => void loadUser(), []);
  useRefreshFlag(() => {
    statistics.set(none);
    load();
  });

  const shown = statistics.value ?? none;
  const unknown = !!userId && shown === none && (statistics.loading || statistics.failed);
  return (
    <ScrollView
      style={styles.page}
      refreshControl={<RefreshControl refreshing={false} onRefresh={load} title="下拉刷新" />}
    >
      <Header statistics={shown} />
      {statistics.failed && <RetryLine onPress={load} />}
      <WalletCard statistics={shown} unknown={unknown} />
      <OrderCards statistics={shown} />
      <MenuCards />
      <View style={styles.footer}>
        <Image source={logo} style={styles.logo} />
        <Text style={styles.operator}>阿禾电子商务有限公司 提供服务</Text>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.bgColor },
  footer: { alignItems: 'center', gap: 8, paddingVertical: 24 },
  logo: { width: 55, height: 15 },
  operator: { fontSize: 10, color: palette.textLighter },
});
