import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { MerchantAfterSaleRow } from '@/shell/api/app/merchant';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { OrderListTypeEnum } from '@/widgets/enums';
import { usePagedList, useRefreshFlag } from '@/widgets/hooks';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { PagedList } from '@/widgets/lists/PagedList';
import { AfterSaleCard } from '@/widgets/orders/AfterSaleCard';
import { afterSaleTabs } from '@/widgets/orders/afterSaleFacts';
import { AfterSaleStatusMark } from '@/widgets/orders/StatusMark';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { LineFigures, listCard } from '../parts/salesLook';

const orderType = OrderListTypeEnum.USER;

/** What buyers want to give back or to exchange. */
export function BusinessAfterSaleList() {
  const { list, query, reload } = usePagedList(api.mGetAfterSalePage, { query: { orderType } });
  useRefreshFlag(reload);
  return (
    <View style={CommonStyles.page}>
      <TopTabStrip
        tabs={afterSaleTabs}
        index={afterSaleTabs.findIndex(({ type }) => type === query.type)}
        focusedColor={colors.merchant}
        disFocusedColor={palette.text}
        labelStyle={styles.tab}
        style={CommonStyles.bg}
        onIndexChange={(_, { type }) => void reload({ orderType, type })}
      />
      <PagedList {...list} paddingBottom={0} renderItem={({ item }) => <RequestCard row={item} />} />
    </View>
  );
}

function RequestCard({ row }: { row: MerchantAfterSaleRow }) {
  const { id, userId, count } = row;
  const open = () => NavigationService.navigate('BusinessAfterSaleDetail', { id });
  const head = (
    <PlainTouchable style={styles.head} onPress={() => NavigationService.navigate('Card', { userId })}>
      <Text style={listCard.time} numberOfLines={1}>
        申请时间：{row.createdAt}
      </Text>
      <AfterSaleStatusMark status={row.status} />
    </PlainTouchable>
  );
  return (
    <AfterSaleCard
      record={row}
      head={head}
      figures={<LineFigures id={id} price={row.applyAmount} count={count} />}
      onPress={open}
    >
      <Text style={listCard.sum}>
        售后 {count} 件 退款金额 <Text style={listCard.amount}>¥{row.refundAmount ?? '--'}</Text>
      </Text>
      <PillButton size="small" text="查看详情" style={listCard.button} onPress={open} />
    </AfterSaleCard>
  );
}

const styles = StyleSheet.create({
  tab: { fontSize: 14 },
  head: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, height: 40 },
});
