import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { ShopAnnouncementRow } from '@/shell/api/app/shop';
import { colors } from '@/shell/colors';
import { miniNavigate } from '@/shell/links';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { CatalogList } from '@/widgets/enums';
import { usePagedList } from '@/widgets/hooks';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { PagedList } from '@/widgets/lists/PagedList';

/** What the platform tells shops, in four catalogues. */
export function NoticeSys({ route }: ScreenProps<'NoticeSys'>) {
  const first = CatalogList[Number(route.params.type)]?.value ?? 0;
  return <Catalogues key={first} first={first} />;
}

function Catalogues({ first }: { first: number }) {
  const [catalog, setCatalog] = useState(first);
  return (
    <View style={styles.page}>
      <TopTabStrip
        tabs={CatalogList}
        index={catalog}
        onIndexChange={setCatalog}
        focusedColor={palette.text}
        style={styles.tabs}
      />
      <Notices key={catalog} catalog={catalog} />
    </View>
  );
}

function Notices({ catalog }: { catalog: number }) {
  const { list } = usePagedList(api.getShopAnnouncementPage, { query: { catalog }, key: null });
  return (
    <PagedList
      {...list}
      paddingBottom={0}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <Notice {...item} />}
    />
  );
}

const Notice = ({ updatedAt, announcement }: ShopAnnouncementRow) => (
  <View style={styles.notice}>
    <Text style={styles.time}>{updatedAt}</Text>
    <View style={styles.card}>
      <Text style={styles.title}>{announcement?.title}</Text>
      <Text style={styles.content}>{announcement?.content}</Text>
      {!!announcement?.button && (
        <PlainTouchable style={styles.action} onPress={() => miniNavigate(announcement.path)}>
          <Text style={styles.actionText}>{announcement.button}</Text>
        </PlainTouchable>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F8F6F7' },
  tabs: { backgroundColor: colors.surface },
  notice: { paddingHorizontal: 12 },
  time: { marginTop: 16, marginBottom: 8, textAlign: 'center', color: palette.textLight },
  card: { paddingHorizontal: 16, paddingTop: 16, borderRadius: 5, backgroundColor: colors.surface },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
  content: { marginTop: 8, marginBottom: 12, fontSize: 14, lineHeight: 22, color: colors.textSecondary },
  action: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: palette.border,
  },
  actionText: { fontSize: 14, color: '#00C781' },
});
