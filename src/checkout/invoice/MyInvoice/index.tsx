import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { InvoiceRow } from '@/shell/api/app/invoice';
import type { Order } from '@/shell/api/app/order';
import type { Page, PageQuery } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { ifKnown } from '@/widgets/data/known';
import { OrderListTypeEnum } from '@/widgets/enums';
import { useLoad, usePagedList } from '@/widgets/hooks';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { useInvoiceFile } from '../useInvoiceFile';
import { ApplicationCard } from './ApplicationCard';
import { PurchaseCard } from './PurchaseCard';

/** The first lists orders, the others the applications of one status. */
const tabs = [{ title: '购买商品' }, { title: '已开发票', status: 1 }, { title: '未开发票', status: 0 }];

type Entry = { id: number; skipped?: boolean } & ({ order: Order } | { application: InvoiceRow });

async function fetchTab({ tab, ...page }: PageQuery & { tab: number }): Promise<Page<Entry>> {
  const { status } = tabs[tab]!;
  if (status === undefined) {
    const reply = await api.getOrderPage({ ...page, orderType: OrderListTypeEnum.USER });
    return { total: reply?.total, data: reply?.data?.map((order) => ({ id: order.id, order })) };
  }
  // The server ignores the status. Rows are marked here and filtered in `prepare`: an empty page would end the paging.
  const reply = await api.getInvoiceApplyPage(page);
  return {
    total: reply?.total,
    data: reply?.data?.map((application) => ({
      id: application.id,
      application,
      skipped: application.status !== status,
    })),
  };
}

/** What can be invoiced, and what has been. */
export function MyInvoice() {
  const counters = useLoad(() => api.countInvoice(), []);
  const { list, query, reload } = usePagedList(fetchTab, {
    query: { tab: 0 },
    prepare: (page: Entry[]) => page.filter(({ skipped }) => !skipped),
  });
  const { openFile, previewer } = useInvoiceFile();
  return (
    <View style={CommonStyles.page}>
      <PagedList
        {...list}
        paddingBottom={0}
        header={
          <>
            <View style={styles.counters}>
              <Counter title="开发票次数" value={`${ifKnown(counters, counters.value?.count ?? 0)}次`} />
              <Counter title="开发票金额" value={`¥${ifKnown(counters, counters.value?.totalAmount ?? 0)}`} />
            </View>
            <TopTabStrip tabs={tabs} index={query.tab} onIndexChange={(tab) => void reload({ tab })} />
          </>
        }
        renderItem={({ item }) =>
          'order' in item ? (
            <PurchaseCard order={item.order} />
          ) : (
            <ApplicationCard application={item.application} onFile={openFile} />
          )
        }
      />
      {previewer}
    </View>
  );
}

const Counter = ({ title, value }: { title: string; value: string }) => (
  <View style={styles.counter}>
    <View style={styles.accent} />
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.value} numberOfLines={1}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  counters: { flexDirection: 'row', gap: 12, margin: 12, marginBottom: 8 },
  counter: { flex: 1, gap: 4, padding: 16, borderRadius: 10, backgroundColor: colors.surface },
  accent: {
    position: 'absolute',
    left: 0,
    top: 20,
    bottom: 20,
    width: 4,
    borderTopRightRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: palette.primary,
  },
  title: { fontSize: 12, lineHeight: 18, color: palette.textLight },
  value: { fontSize: 20, lineHeight: 28, fontWeight: 'bold', fontVariant: ['tabular-nums'] },
});
