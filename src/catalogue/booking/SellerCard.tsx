import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { ProductDetailReply } from '@/shell/api/app/product';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { Card } from '@/widgets/layout/Card';
import { ProductCardGrid } from '../product/ProductCards';

/** The shop behind a bookable product, and what else it offers. */
export function SellerCard({ detail, onPress }: { detail: ProductDetailReply; onPress: () => void }) {
  const { tenantInfoVO: shop, recommendSpuList } = detail;
  if (!shop && !recommendSpuList?.length) return null;
  return (
    <Card tight spacing={8} style={styles.card}>
      {shop && (
        <PlainTouchable style={styles.shop} onPress={onPress}>
          <Image source={{ uri: shop.avatar }} style={styles.avatar} />
          <View style={styles.texts}>
            <Text style={styles.name} numberOfLines={1}>
              {shop.tenantNickname}
            </Text>
            <View style={styles.scores}>
              <Text style={styles.light}>综合评分：{shop.star || '暂无评分'}</Text>
              <Text style={styles.light}>服务评分：{shop.serviceStar || '暂无评分'}</Text>
            </View>
          </View>
          <View style={styles.all}>
            <Text style={styles.light}>全部</Text>
            <Text style={styles.light}>（{shop.spuNumber ?? 0}）</Text>
          </View>
          <Icon icon={caretRightIcon} size={12} color={palette.textLight} />
        </PlainTouchable>
      )}
      {!!recommendSpuList?.length && <ProductCardGrid productList={recommendSpuList} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 12, gap: 12 },
  shop: { flexDirection: 'row', alignItems: 'center' },
  avatar: { width: 48, height: 48, marginRight: 12, borderRadius: 6, backgroundColor: palette.bgContent },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 16, lineHeight: 22, fontWeight: '600' },
  scores: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  light: { lineHeight: 16, color: palette.textLight },
  all: { alignItems: 'center' },
});
