import { StyleSheet, View } from 'react-native';
import { adminApi } from '@/shell/api';
import type { AdminAfterSaleRow } from '@/shell/api/admin/afterSale';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { usePagedList } from '@/widgets/hooks';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { PagedList } from '@/widgets/lists/PagedList';
import { AfterSaleCard } from '@/widgets/orders/AfterSaleCard';
import { afterSaleTabs } from '@/widgets/orders/afterSaleFacts';
import { AfterSaleStatusMark } from '@/widgets/orders/StatusMark';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { Party, Pieces, Totals } from './cardParts';

/** The after-sale requests of all shops, by type. */
export function AdminBusinessAfterSaleList() {
  const { list, query, reload } = usePagedList(adminApi.getAfterSalePage);
  return (
    <View style={CommonStyles.page}>
      <TopTabStrip
        tabs={afterSaleTabs}
        index={afterSaleTabs.findIndex(({ type }) => type === query.type)}
        focusedColor={colors.office}
        tabStyle={styles.tab}
        onIndexChange={(_, { type }) => reload({ type })}
      />
      <PagedList {...list} paddingBottom={0} renderItem={({ item }) => <Request record={item} />} />
    </View>
  );
}

const Request = ({ record }: { record: AdminAfterSaleRow }) => (
  <AfterSaleCard
    record={record}
    head={
      <>
        <Party avatar={record.tenantAvatar} name={record.tenantName} />
        <AfterSaleStatusMark status={record.status} />
      </>
    }
    figures={<Pieces count={record.count} />}
    onPress={() => NavigationService.navigate('AdminBusinessAfterSaleDetail', { id: record.id })}
  >
    <Totals time={`下单时间：${record.createdAt ?? ''}`} count={record.count} amount={record.tenantAmount} />
  </AfterSaleCard>
);

const styles = StyleSheet.create({ tab: { height: 50 } });
