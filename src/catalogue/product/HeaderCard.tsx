import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { ProductDetailReply, SpuFeature } from '@/shell/api/app/product';
import { priceFormat } from '@/shell/money';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { Card } from '@/widgets/Card';
import { parseJson } from '@/widgets/data';
import { CouponTypeEnum } from '@/widgets/enums';
import { typeTag } from '@/widgets/goods/rows';
import { Icon } from '@/widgets/icon/Icon';
import { IconButton } from '@/widgets/IconButton';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { shareNetworkIcon } from '@/widgets/icons/share-network';
import { PlainTouchable } from '@/widgets/PlainTouchable';
import { fittingCoupons, priceNow } from './rules';

/** Price, coupons and name. */
export function HeaderCard({ detail, onShare }: { detail: ProductDetailReply; onShare: () => void }) {
  const { spu, activity } = detail;
  const coupons = fittingCoupons(detail.couponList, spu.minPrice);
  const advertise = parseJson<SpuFeature>(spu.feature, {}).advertise || spu.advertise;
  const tag = typeTag(spu.type);
  return (
    <Card tight spacing={8} style={styles.card}>
      <View style={styles.prices}>
        <Text style={styles.price}>
          <Text style={styles.yuan}>¥ </Text>
          {priceFormat(priceNow(detail))}
        </Text>
        {!!spu.originalPrice && <Text style={styles.original}>￥{spu.originalPrice}</Text>}
      </View>
      {coupons.length > 0 && (
        <PlainTouchable
          style={styles.coupons}
          onPress={() => NavigationService.open('CouponList', { relateId: spu.id, tenantId: spu.tenantId })}
        >
          <View style={styles.couponRow}>
            {coupons.map(({ id, type, minAmount, discountAmount }) => (
              <Text key={id} style={styles.coupon}>
                {type === CouponTypeEnum.ALL ? '通用券' : '专用券'}满{minAmount}减{discountAmount}
              </Text>
            ))}
          </View>
          <Text style={styles.claim}>领券</Text>
          <Icon icon={caretRightIcon} size={12} color={palette.primaryText} />
        </PlainTouchable>
      )}
      <View style={styles.title}>
        <View style={styles.texts}>
          <Text role="heading" style={styles.name}>
            {!!tag && <Image source={{ uri: tag }} style={styles.tag} />}
            {spu.name}
          </Text>
          {!!advertise && <Text style={styles.advertise}>{advertise}</Text>}
          {!!activity?.limitCount && <Text style={styles.limit}>每人限购{activity.limitCount}件</Text>}
        </View>
        <IconButton
          icon={shareNetworkIcon}
          size={20}
          color={palette.info}
          style={styles.share}
          aria-label="分享"
          onPress={onShare}
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 12, gap: 8 },
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  price: { fontSize: 28, lineHeight: 32, fontWeight: 'bold', color: palette.primaryText },
  yuan: { fontSize: 16, fontWeight: 'bold', color: palette.primaryText },
  original: { fontSize: 14, color: palette.textLight, textDecorationLine: 'line-through' },
  coupons: { flexDirection: 'row', alignItems: 'center', height: 40, marginVertical: -8 },
  // Those that don't fit into the line are in the list that it opens.
  couponRow: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 8, height: 20, overflow: 'hidden' },
  coupon: {
    paddingHorizontal: 8,
    borderRadius: 4,
    fontSize: 12,
    lineHeight: 20,
    color: palette.primaryText,
    backgroundColor: 'rgba(255, 42, 65, 0.08)',
  },
  claim: { marginLeft: 8, fontSize: 12, color: palette.primaryText },
  title: { flexDirection: 'row', alignItems: 'flex-start' },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 18, lineHeight: 26, fontWeight: '600', color: palette.textDark },
  tag: { width: 32, height: 16, marginRight: 6 },
  advertise: { fontSize: 14, lineHeight: 20, color: palette.textLight },
  limit: { fontSize: 12, lineHeight: 16, color: palette.primaryText },
  share: { marginTop: -8, marginRight: -8 },
});
