import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { MerchantOrder, MerchantOrderQuery } from '@/shell/api/app/order';
import type { Page } from '@/shell/api/endpoint';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { usePagedList } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { boundsOf, type Period, type Tab } from './periods';

interface Column {
  title: string;
  width: `${number}%`;
  lines?: number;
  text: (order: MerchantOrder) => string | null | undefined;
}

const price = ({ orderSkuList }: MerchantOrder) => ` ¥${orderSkuList?.[0]?.price ?? ''}`;

const details: Column[] = [
  { title: '日期', width: '25%', text: ({ payTime }) => payTime },
  { title: '昵称', width: '25%', lines: 2, text: ({ userNickname }) => userNickname },
  { title: '订单', width: '30%', lines: 1, text: ({ orderSkuList }) => orderSkuList?.[0]?.productName },
  { title: '金额', width: '20%', text: price },
];
const yearly: Column[] = [
  { title: '月份', width: '50%', text: ({ payTime }) => payTime?.slice(5, 7) || '/' },
  { title: '销售金额', width: '50%', text: price },
];
const columnsOf = ({ mode }: Tab) => (mode === 'year' ? yearly : details);

export const SalesHead = ({ tab }: { tab: Tab }) => (
  <View style={[styles.row, styles.head]}>
    {columnsOf(tab).map(({ title, width }) => (
      <Text key={title} style={[styles.cell, styles.title, { width }]}>
        {title}
      </Text>
    ))}
  </View>
);

interface Props {
  period: Period;
  /** It has come with the period's other figures. */
  firstPage: Page<MerchantOrder>;
  onRefresh: () => void;
}

/** The orders of one period, one in each row. */
export function SalesRows({ period, firstPage, onRefresh }: Props) {
  const { list } = usePagedList(
    async (query: MerchantOrderQuery) => (query.pageNo === 1 ? firstPage : api.getShopOrderPage(query)),
    { query: boundsOf(period) },
  );
  return (
    <PagedList
      {...list}
      onRefresh={onRefresh}
      paddingBottom={0}
      renderItem={({ item }) => (
        <View role="row" style={[styles.row, styles.order]}>
          {columnsOf(period.tab).map(({ title, width, lines, text }) => (
            <Text key={title} style={[styles.cell, { width }]} numberOfLines={lines}>
              {text(item)}
            </Text>
          ))}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 12 },
  head: { height: 40, borderRadius: 6, backgroundColor: palette.bgColor },
  order: { minHeight: 56, borderBottomWidth: 1, borderColor: palette.border },
  cell: { paddingHorizontal: 4, lineHeight: 18, textAlign: 'center' },
  title: { color: palette.textLight },
});
