import { View } from 'react-native';
import { api } from '@/shell/api';
import type { CouponItem } from '@/shell/api/app/discounts';
import type { CouponDto, PickedCoupon } from '@/shell/api/app/order';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { dispatch, OrderActions, useStore } from '@/shell/store';
import { CouponButton } from '@/widgets/coupons/CouponButton';
import { CouponCard } from '@/widgets/coupons/CouponCard';
import { couponFits } from '@/widgets/coupons/couponFits';
import { usePagedList } from '@/widgets/hooks';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import { PagedList } from '@/widgets/lists/PagedList';
import { leave } from '@/widgets/navigation/leave';
import { couponListStyles as styles } from './couponListStyles';

/** A tab's position is the status of its coupons. */
const tabs: { title: string; stamp?: 'used' | 'expired' }[] = [
  { title: '未使用' },
  { title: '已使用', stamp: 'used' },
  { title: '已过期', stamp: 'expired' },
];

const isUsable = (coupon: CouponItem, order: CouponDto) =>
  !(coupon.tenantId > 0 && coupon.tenantId !== order.tenantId) && couponFits(coupon, order);

/** The user's coupons. With `id` it is the checkout's picker, which leaves its choice in the store. */
export function Coupon({ route, navigation }: ScreenProps<'Coupon'>) {
  const { id: picking, useCouponId } = route.params;
  const order = useStore((state) => state.order.couponDto);
  const coupons = usePagedList(api.getUserCouponPage, { query: { status: 0 } });
  const { status } = coupons.query;
  const { title, stamp } = tabs[status]!;

  const open = ({ id }: CouponItem) => NavigationService.navigate('CouponDetail', { id, status });
  function choose(coupon: PickedCoupon) {
    dispatch(OrderActions.updateSelectCoupon(coupon));
    leave(navigation);
  }
  function action(coupon: CouponItem) {
    if (stamp) return { text: title, grey: true, onPress: () => open(coupon) };
    if (!picking) return { text: title };
    if (!isUsable(coupon, order)) return { text: '不可用', grey: true, onPress: () => open(coupon) };
    if (coupon.id === Number(useCouponId)) return { text: '取消选择', onPress: () => choose({ id: 0 }) };
    return { text: '选择', onPress: () => choose(coupon) };
  }

  return (
    <View style={styles.page}>
      <TopTabStrip
        tabs={tabs}
        index={status}
        style={styles.tabs}
        onIndexChange={(index) => coupons.reload({ status: index })}
      />
      <PagedList
        {...coupons.list}
        paddingBottom={0}
        renderItem={({ item }) => (
          <CouponCard coupon={item} stamp={stamp} style={styles.card} onPress={() => open(item)}>
            <CouponButton {...action(item)} />
          </CouponCard>
        )}
      />
    </View>
  );
}
