import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import { priceFormat } from '@/shell/money';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { ifKnown } from '@/widgets/data/known';
import { SearchBox } from '@/widgets/forms/SearchBox';
import { usePagedList } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { ReferredCard } from './ReferredCard';

/** The shop's orders that came through referrers. */
export function RecommendOrder() {
  const [keyword, setKeyword] = useState('');
  /** Hides the loaded rows of all other referrers. */
  const [only, setOnly] = useState<{ userId: number }>();
  const { list, rows, total, extra, reload } = usePagedList(api.getShopOrderRecommendPage, {
    prepare: (page) => page.map((row) => ({ ...row, id: row.orderId })),
  });

  const totals = [
    ['订单总数量', ifKnown(list, total)],
    ['订单总金额', `¥${ifKnown(list, priceFormat(extra?.extra))}`],
  ];
  const header = (
    <>
      <SearchBox
        placeholder="输入商品名称搜索"
        style={CommonStyles.bg}
        value={keyword}
        onChange={setKeyword}
        onSubmit={(name) => void reload({ name })}
      />
      <Card style={styles.totals}>
        {totals.map(([label, value]) => (
          <View key={label} style={styles.cell}>
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.value}>{value}</Text>
          </View>
        ))}
      </Card>
    </>
  );
  return (
    <View style={CommonStyles.page}>
      <PagedList
        {...list}
        list={only ? rows.filter(({ userId }) => userId === only.userId) : rows}
        header={header}
        paddingBottom={0}
        renderItem={({ item }) => (
          <ReferredCard row={item} filtered={!!only} onFilter={() => setOnly(only ? undefined : item)} />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  totals: { flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', gap: 4 },
  label: { fontSize: 12, lineHeight: 18, color: palette.textLight },
  value: { fontSize: 18, lineHeight: 26, fontWeight: '600' },
});
