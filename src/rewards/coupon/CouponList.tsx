import { StyleSheet } from 'react-native';
import soldOut from '@/asset/img/app/coupon-out.png';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { CouponQuery } from '@/shell/api/app/marketing';
import { showModal } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { CouponButton } from '@/widgets/coupons/CouponButton';
import { CouponCard } from '@/widgets/coupons/CouponCard';
import { markRefused, usePagedList, useRefreshFlag, useSubmit } from '@/widgets/hooks';
import { PagedList } from '@/widgets/lists/PagedList';
import { couponListStyles } from './couponListStyles';

const CLAIMABLE = 1;

/** The coupons to be claimed: one of them, those of a product and its store, or the platform's. */
export function CouponList({ route }: ScreenProps<'CouponList'>) {
  const { couponId, relateId, tenantId, platformType } = route.params;
  const query = {
    relateId: relateId ?? null,
    id: couponId ?? null,
    platformType,
    tenantId: couponId ? undefined : (tenantId ?? 0),
  };
  return <Offers key={JSON.stringify(query)} query={query} />;
}

function Offers({ query }: { query: Omit<CouponQuery, 'pageNo' | 'pageSize'> }) {
  const coupons = usePagedList(api.getAllCouponPage, { query });
  useRefreshFlag(coupons.reload);
  const [claim] = useSubmit(async (id: number) => {
    await api.selectCoupon({ id }).catch(markRefused);
    showModal({ title: '温馨提示', content: '优惠券领取成功，赶快去使用吧 ~' });
    void coupons.reload();
  });
  return (
    <PagedList
      {...coupons.list}
      paddingBottom={0}
      wrapStyle={couponListStyles.page}
      renderItem={({ item }) => (
        <CouponCard coupon={item} style={couponListStyles.card}>
          {item.stock <= 0 ? (
            <Image source={soldOut} aria-label="已抢光" style={styles.stamp} />
          ) : item.status === CLAIMABLE ? (
            <CouponButton text=" 领取 " onPress={() => claim(item.id)} />
          ) : (
            <CouponButton grey text="已领取" />
          )}
        </CouponCard>
      )}
    />
  );
}

const styles = StyleSheet.create({ stamp: { width: 64, height: 64 } });
