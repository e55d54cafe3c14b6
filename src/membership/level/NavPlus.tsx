import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import { art } from '@/shell/config';
import type { AppRoutes, ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { useStore } from '@/shell/store';
import { ApplyShopType, UserLevelEnum } from '@/widgets/enums';
import { useLoad } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { SafeEnd } from '@/widgets/layout/SafeEnd';
import { ListRow } from '@/widgets/lists/ListRow';
import { renderEmptyState } from '@/widgets/lists/renderEmptyState';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

interface Entry {
  title: string;
  icon: number;
  path: keyof AppRoutes;
  query?: object;
  /** Only for operations centres and teachers. */
  forHosts?: boolean;
}

const dataMap: Record<string, { title: string; entries: Entry[] }> = {
  invite: {
    title: '推广工具',
    entries: [
      { title: '推广赚米', icon: 1, path: 'Invite' },
      { title: '一键发圈', icon: 2, path: 'OnePost' },
    ],
  },
  venue: {
    title: '会场',
    entries: [
      { title: '会场列表', icon: 1, path: 'VenueList' },
      { title: '我创建的会场', icon: 2, path: 'VenueMyList', forHosts: true },
      { title: '我报名的会场', icon: 3, path: 'VenueJoinList' },
    ],
  },
  cooperation: {
    title: '我要合作',
    entries: [
      { title: '门店合作', icon: 4, path: 'Cooperation', query: { shopType: ApplyShopType.BUSINESS } },
      { title: '商家合作', icon: 5, path: 'Cooperation', query: { shopType: ApplyShopType.PRODUCER } },
      { title: '申请选品', icon: 6, path: 'SelectProductApply' },
    ],
  },
  anchor: { title: '主播设置', entries: [{ title: '主播保证金', icon: 4, path: 'Margin' }] },
};

/** A small menu: one group of links, chosen by the route. */
export function NavPlus({ route, navigation }: ScreenProps<'NavPlus'>) {
  const { title, entries } = dataMap[route.params.type] ?? {};
  const level = useStore((state) => state.user.detail.level ?? 0);
  const { value: identity, loading, failed } = useLoad(() => api.getUserIdentity(), []);
  useLayoutEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);

  if (!entries) return renderEmptyState(false);
  const noHost = !loading && !failed && level < UserLevelEnum.SHAREHOLDER_L1 && !identity?.teacherLevel;
  const shown = entries.filter(({ forHosts }) => !(forHosts && noHost));
  return (
    <ScrollView style={CommonStyles.page}>
      <Card spacing={24} style={styles.card}>
        {shown.map((entry, index) => (
          <ListRow
            key={entry.title}
            title={entry.title}
            icon={<Image source={art(`nav-plus${entry.icon}`)} resizeMode="contain" style={styles.icon} />}
            last={index === shown.length - 1}
            onPress={() => NavigationService.open(entry.path, entry.query)}
          />
        ))}
      </Card>
      <SafeEnd />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 24, padding: 0 },
  icon: { width: 22, height: 32 },
});
