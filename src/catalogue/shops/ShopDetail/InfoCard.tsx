import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ShopDetailReply } from '@/shell/api/app/shop';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { IconButton } from '@/widgets/buttons/IconButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { mapPinFillIcon } from '@/widgets/icons/map-pin-fill';
import { shareNetworkIcon } from '@/widgets/icons/share-network';
import { trophyFillIcon } from '@/widgets/icons/trophy-fill';
import { StarRating } from '@/widgets/indicators/StarRating';
import { Card } from '@/widgets/layout/Card';
import { showTheWay } from '../directions';

/** Name, hours, scores, address and rank; it overlaps the pictures above it. */
export function InfoCard({ detail, onShare }: { detail: ShopDetailReply; onShare: () => void }) {
  const { shop, commentCount, orderCount, rank } = detail;
  const tags = { 服务: shop.serviceStar, 环境: shop.environmentStar, 品质: shop.valueStar, 已售: orderCount };
  return (
    <Card tight spacing={-30}>
      <View style={styles.head}>
        <Text role="heading" style={styles.name} numberOfLines={1}>
          {shop.shopName}
        </Text>
        <IconButton icon={shareNetworkIcon} size={20} style={styles.share} aria-label="分享店铺" onPress={onShare} />
      </View>
      <View style={styles.scores}>
        <View style={styles.texts}>
          {!!shop.businessEnd && (
            <Text style={styles.light}>
              营业时间：{shop.businessEnd} - {shop.businessStart}
            </Text>
          )}
          <View style={styles.line}>
            <StarRating star={shop.overallStar} size={16} />
            <Text style={styles.score}>{shop.overallStar ?? 0}分</Text>
            <Text style={styles.light}>{commentCount ?? 0}评价</Text>
          </View>
          <View style={styles.line}>
            {Object.entries(tags).map(([name, value], index) => (
              <Fragment key={name}>
                {index > 0 && <View style={styles.stroke} />}
                <Text style={styles.light}>{`${name}${value ?? 0}`}</Text>
              </Fragment>
            ))}
          </View>
        </View>
        <View style={styles.value}>
          <Text style={styles.valueStar}>{shop.valueStar ?? 0}</Text>
          <Text style={styles.valueName}>性价比</Text>
        </View>
      </View>
      <PlainTouchable style={styles.row} onPress={() => showTheWay(shop)}>
        <View style={styles.texts}>
          <Text style={styles.text} numberOfLines={2}>
            {shop.mergerName}
          </Text>
          <Text style={styles.light}>
            {shop.address} | 距离您{shop.distance ?? 0}米
          </Text>
        </View>
        <Icon icon={mapPinFillIcon} size={16} color={palette.primary} />
        <Text>位置</Text>
        <Icon icon={caretRightIcon} size={12} color={palette.info} />
      </PlainTouchable>
      {!!rank && (
        <View style={styles.row}>
          <Icon icon={trophyFillIcon} size={16} color="#F5A623" />
          <Text style={styles.rank}>同类型商家排名第{rank}名</Text>
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  name: { flex: 1, fontSize: 20, lineHeight: 28, fontWeight: '600', color: palette.textDark },
  share: { marginRight: -8 },
  scores: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingBottom: 12 },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  light: { lineHeight: 18, color: palette.info },
  text: { fontSize: 14, lineHeight: 20 },
  score: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: palette.primaryText },
  stroke: { width: 1, height: 10, backgroundColor: colors.outline },
  value: {
    width: 60,
    height: 60,
    borderWidth: 1,
    borderColor: palette.gradientStart,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  valueStar: { fontSize: 20, lineHeight: 26, fontWeight: 'bold', color: palette.primaryText },
  valueName: { fontSize: 10, color: palette.primaryText },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderColor: palette.border,
  },
  rank: { color: '#B9770E' },
});
