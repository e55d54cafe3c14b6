import { StyleSheet, View } from 'react-native';
import { adminApi } from '@/shell/api';
import type { KivoConfigRow } from '@/shell/api/admin/web';
import type { PageQuery } from '@/shell/api/endpoint';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { usePagedList, useRefreshFlag } from '@/widgets/hooks';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { PagedList } from '@/widgets/lists/PagedList';
import { TeamPageStyles } from '@/widgets/styles/TeamPageStyles';

/** The table is the rows of one reply, however many: its total never calls for a second page. */
const loadSettings = async (page: PageQuery) => ({
  data: (await adminApi.getKivoConfigList(page)) ?? [],
  total: page.pageSize,
});

/** The platform's distribution settings. The app knows none of them by name. */
export function AdminKivoConfig() {
  const { list, rows, reload } = usePagedList(loadSettings, { pageSize: 20 });
  useRefreshFlag(reload);
  return (
    <PagedList
      {...list}
      wrapStyle={TeamPageStyles.pageBox}
      paddingBottom={0}
      header={
        <View style={[TeamPageStyles.teamWrap, TeamPageStyles.revenueHead, !rows.length && TeamPageStyles.lastItem]}>
          <Text style={[TeamPageStyles.revenueHeadText, styles.id]}>编号</Text>
          <Text style={[TeamPageStyles.revenueHeadText, styles.name]}>名称</Text>
          <Text style={[TeamPageStyles.revenueHeadText, styles.valueTitle]}>值</Text>
        </View>
      }
      renderItem={({ item, index }) => <Row setting={item} last={index === rows.length - 1} />}
    />
  );
}

const Row = ({ setting, last }: { setting: KivoConfigRow; last: boolean }) => (
  <PlainTouchable
    style={[TeamPageStyles.revenueItem, last && TeamPageStyles.lastItem]}
    onPress={() => NavigationService.navigate('AdminConfigEdit', setting)}
  >
    <Text style={[TeamPageStyles.revenueItemText, styles.id]} numberOfLines={1}>
      {setting.id}
    </Text>
    <Text style={[TeamPageStyles.revenueItemText, styles.name]} numberOfLines={2}>
      {setting.remark || '/'}
    </Text>
    <View style={styles.valueCell}>
      <Text style={[TeamPageStyles.revenueItemText, styles.value]} numberOfLines={1}>
        {setting.value}
      </Text>
      <Icon icon={caretRightIcon} size={14} color={palette.info} />
    </View>
  </PlainTouchable>
);

const styles = StyleSheet.create({
  id: { width: '20%' },
  name: { width: '55%' },
  valueTitle: { width: '20%', paddingRight: 18, textAlign: 'right' },
  valueCell: { width: '20%', flexDirection: 'row', alignItems: 'center', gap: 4 },
  value: { flex: 1, textAlign: 'right', color: palette.text },
});
