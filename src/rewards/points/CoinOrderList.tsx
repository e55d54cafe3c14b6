import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { CoinOrder } from '@/shell/api/app/coin';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { CoinProductTypeEnum } from '@/widgets/enums';
import { usePagedList, useRefreshFlag } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { PagedList } from '@/widgets/lists/PagedList';
import { orderCardStyles as look } from './orderCardStyles';

export function CoinOrderList() {
  const orders = usePagedList(api.getCoinOrderPage);
  useRefreshFlag(orders.reload);
  return (
    <PagedList
      {...orders.list}
      paddingBottom={0}
      wrapStyle={look.page}
      renderItem={({ item }) => <OrderCard order={item} />}
    />
  );
}

function OrderCard({ order }: { order: CoinOrder }) {
  const { logisticsCompanyName: courier, logisticsNumber } = order;
  const exchange = order.type === CoinProductTypeEnum.EXCHANGE;
  const lost = !exchange && !order.lotteryStatus;
  return (
    <Card>
      <View style={look.between}>
        <Text style={look.name}>{order.createdAt}</Text>
        <Text style={look.status}>{exchange ? '兑换成功' : lost ? '未中奖' : '已中奖'}</Text>
      </View>
      <PlainTouchable
        style={look.goods}
        onPress={() => NavigationService.navigate('CoinProductDetail', { id: order.coinProductId })}
      >
        <Image source={{ uri: order.mainImage }} style={[look.picture, styles.picture]} />
        <View style={look.texts}>
          <Text style={look.name} numberOfLines={2}>
            {order.productName}
          </Text>
          <Text style={look.light}>市场价：{order.price}元</Text>
          <View style={[look.between, styles.last]}>
            <Text style={[look.light, styles.shipping]}>
              {!lost && (courier ? `状态：已发货，${courier}，单号：${logisticsNumber ?? ''}` : '状态：待发货')}
            </Text>
            <Text style={look.light}>x {order.count}</Text>
          </View>
        </View>
      </PlainTouchable>
      <Text
        style={styles.paid}
      >{`积分商品${exchange ? '兑换' : '抽奖'}  已支付：${order.totalCostCoin ?? 0}积分`}</Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  picture: { width: 100, height: 100 },
  last: { marginTop: 'auto', alignItems: 'flex-end' },
  shipping: { flex: 1 },
  paid: {
    marginTop: 12,
    paddingTop: 12,
    borderTopWidth: 1,
    borderColor: palette.border,
    fontSize: 14,
    textAlign: 'right',
    color: colors.textSecondary,
  },
});
