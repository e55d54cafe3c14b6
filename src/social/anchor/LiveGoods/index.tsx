import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { Order } from '@/shell/api/app/order';
import type { Id } from '@/shell/api/endpoint';
import { art } from '@/shell/config';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { OrderListTypeEnum } from '@/widgets/enums';
import { ToggleSwitch } from '@/widgets/forms/ToggleSwitch';
import { usePagedList, useRefreshFlag, useSubmit } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { Line } from './Line';

/** Goods to pick for a broadcast, out of the user's own orders. Nothing that is chosen here leaves the page. */
export function LiveGoods({ route }: ScreenProps<'LiveGoods'>) {
  const { status } = route.params;
  return <Candidates key={status} status={status} />;
}

function Candidates({ status }: { status?: Id }) {
  const query = {
    orderType: OrderListTypeEnum.USER,
    ...(status != null && status !== '' && { status: Number(status) }),
  };
  const orders = usePagedList(api.getOrderPage, { query });
  useRefreshFlag(orders.list.onRefresh);
  const [safe, setSafe] = useState(true);

  // The picks belong to the displayed rows: every page that arrives clears them.
  const [picks, setPicks] = useState({ rows: orders.rows, ids: [] as Id[] });
  const picked = picks.rows === orders.rows ? picks.ids : [];
  const toggle = (id: Id) =>
    setPicks({
      rows: orders.rows,
      ids: picked.includes(id) ? picked.filter((other) => other !== id) : [...picked, id],
    });

  const [openSimilar] = useSubmit(async ({ orderSkuList: [first] }: Order) => {
    const spu = await api.getSpu({ id: first!.spuId });
    if (spu && NavigationService.current() === 'LiveGoods')
      NavigationService.navigate('ProductList', { backCategoryId: spu.categoryId, categoryTitle: '相似商品' });
  });

  return (
    <PagedList
      {...orders.list}
      paddingBottom={0}
      header={
        <View style={styles.band}>
          <Image source={art('anchor-safe')} style={styles.icon} />
          <View style={styles.texts}>
            <Text style={styles.title}>本场直播开启安心购</Text>
            <Text style={styles.text}>开启仅安心购商品可上架｜直播中添加商品后不可关闭</Text>
          </View>
          <ToggleSwitch aria-label="本场直播开启安心购" checked={safe} onChange={setSafe} />
        </View>
      }
      renderItem={({ item: order }) => (
        <View style={styles.order}>
          {order.orderSkuList?.map((line) => (
            <Line
              key={line.id}
              line={line}
              place={picked.indexOf(line.id) + 1}
              onToggle={() => toggle(line.id)}
              onSimilar={() => openSimilar(order)}
            />
          ))}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12, backgroundColor: palette.bgColor },
  icon: { width: 28, height: 28 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 14, fontWeight: '500' },
  text: { fontSize: 10, color: palette.info },
  order: { borderBottomWidth: 1, borderColor: palette.border },
});
