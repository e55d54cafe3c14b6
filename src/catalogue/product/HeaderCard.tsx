import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { ProductDetailReply, SpuFeature } from '@/shell/api/app/product';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { IconButton } from '@/widgets/buttons/IconButton';
import { parseJson } from '@/widgets/data';
import { typeTag } from '@/widgets/goods/rows';
import { shareNetworkIcon } from '@/widgets/icons/share-network';
import { Card } from '@/widgets/layout/Card';
import { CouponRow, Prices } from './Prices';
import { fittingCoupons } from './rules';

/** Price, coupons and name. */
export function HeaderCard({ detail, onShare }: { detail: ProductDetailReply; onShare: () => void }) {
  const { spu, activity } = detail;
  const advertise = parseJson<SpuFeature>(spu.feature, {}).advertise || spu.advertise;
  const tag = typeTag(spu.type);
  return (
    <Card tight spacing={8} style={styles.card}>
      <Prices detail={detail} />
      <CouponRow spu={spu} coupons={fittingCoupons(detail.couponList, spu.minPrice)} />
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
  title: { flexDirection: 'row', alignItems: 'flex-start' },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 18, lineHeight: 26, fontWeight: '600', color: palette.textDark },
  tag: { width: 32, height: 16, marginRight: 6 },
  advertise: { fontSize: 14, lineHeight: 20, color: palette.textLight },
  limit: { fontSize: 12, lineHeight: 16, color: palette.primaryText },
  share: { marginTop: -8, marginRight: -8 },
});
