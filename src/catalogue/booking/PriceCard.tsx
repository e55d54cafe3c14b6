import { StyleSheet, View } from 'react-native';
import type { ProductDetailReply } from '@/shell/api/app/product';
import { humanizedNum } from '@/shell/format';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { heartIcon } from '@/widgets/icons/heart';
import { heartFillIcon } from '@/widgets/icons/heart-fill';
import { shareNetworkIcon } from '@/widgets/icons/share-network';
import { Card } from '@/widgets/layout/Card';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { BarButton } from '../product/BarButton';
import { CouponRow, Prices } from '../product/Prices';
import { useCollection } from '../product/useCollection';

/** Price, coupons and name. */
export function PriceCard({ detail, onShare }: { detail: ProductDetailReply; onShare: () => void }) {
  const { spu, activity, couponList } = detail;
  const { collected, toggle } = useCollection(spu.id);
  const sales = humanizedNum(spu.sales);
  return (
    <Card tight spacing={8} style={styles.card}>
      <View style={CommonStyles.between}>
        <Prices detail={detail} />
        <View style={styles.buttons}>
          <BarButton icon={shareNetworkIcon} text="分享" onPress={onShare} />
          <BarButton
            icon={collected ? heartFillIcon : heartIcon}
            color={collected ? palette.primary : undefined}
            text="收藏"
            selected={collected}
            onPress={toggle}
          />
        </View>
      </View>
      <CouponRow spu={spu} coupons={couponList ?? []} />
      <Text role="heading" style={styles.name}>
        {spu.name}
      </Text>
      {!!activity?.limitCount && <Text style={styles.limit}>每人限购{activity.limitCount}件</Text>}
      {!!sales && <Text style={styles.sales}>近期销量：{sales}</Text>}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 12, gap: 8 },
  buttons: { flexDirection: 'row', width: 88, margin: -8 },
  name: { fontSize: 18, lineHeight: 26, fontWeight: '600', color: palette.textDark },
  limit: { lineHeight: 16, color: palette.primaryText },
  sales: { lineHeight: 16, color: palette.textLight },
});
