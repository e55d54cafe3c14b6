import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { Id } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import { art, config } from '@/shell/config';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { useLoad, usePagedList, useRefreshFlag } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { Pending } from '@/widgets/loading/Pending';
import { ArticleSheet } from '@/widgets/popups/ArticleSheet';
import { HelpRow, HelpsHead } from './Helps';
import { RecordCard } from './RecordCard';

/** The header floats over the background; what scrolls stays below it. */
const HEADER = 56;

/** One bargain: its owner invites friends and buys here, and the friends cut. */
export function BargainHome({ route }: ScreenProps<'BargainHome'>) {
  const { id } = route.params;
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top + HEADER }]}>
      <Image source={art('bargain-bac')} style={styles.ground} />
      <Record key={id} id={id} />
    </View>
  );
}

function Record({ id }: { id: Id }) {
  const { width } = useWindowDimensions();
  const { value: record, ...state } = useLoad(() => api.getBargainRecordDetail({ id }), [id]);
  const helps = usePagedList(api.getBargainDetailPage, { query: { relateId: id } });
  const [showsRules, setShowsRules] = useState(false);
  function reload() {
    void state.reload();
    void helps.reload();
  }
  useRefreshFlag(reload);

  if (!record?.id)
    return (
      <View style={styles.blank}>
        <Pending {...state} reload={reload} emptyText="暂无砍价信息" />
      </View>
    );
  const count = helps.rows.length;
  const header = (
    <>
      <Image source={art('bargain-title')} resizeMode="contain" style={[styles.title, { width: width - 80 }]} />
      <PlainTouchable style={styles.rules} onPress={() => setShowsRules(true)}>
        <Text style={styles.rulesText}>活动规则</Text>
      </PlainTouchable>
      <RecordCard record={record} onCut={reload} />
      <HelpsHead count={count} />
    </>
  );
  return (
    <>
      <PagedList
        {...helps.list}
        header={header}
        hideEmpty
        hideEnd
        marginBottom={24}
        paddingBottom={0}
        onRefresh={reload}
        renderItem={({ item, index }) => <HelpRow help={item} last={index === count - 1} />}
      />
      <ArticleSheet
        id={config.bargainId}
        title="活动规则"
        place="bottom"
        visible={showsRules}
        close={() => setShowsRules(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.starPrimary },
  ground: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  blank: { flex: 1, borderTopLeftRadius: 20, borderTopRightRadius: 20, backgroundColor: palette.bgColor },
  title: { alignSelf: 'center', aspectRatio: 3.1, marginTop: 8 },
  rules: { position: 'absolute', top: 72, right: 0, height: 40, justifyContent: 'center' },
  rulesText: {
    paddingLeft: 12,
    paddingRight: 8,
    borderTopLeftRadius: 12,
    borderBottomLeftRadius: 12,
    overflow: 'hidden',
    lineHeight: 24,
    color: colors.inverse,
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
});
