import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { Id } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { IconButton } from '@/widgets/buttons/IconButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { xCircleFillIcon } from '@/widgets/icons/x-circle-fill';
import { look } from './look';

/** A sample: the server doesn't tell which product the anchor is explaining. */
export function ExplainedProductCard({ spu: { id }, handleClose }: { spu: { id?: Id }; handleClose: () => void }) {
  const open = id ? () => NavigationService.navigate('ProductDetail', { spuId: id }) : undefined;
  return (
    <View style={styles.card}>
      <PlainTouchable style={styles.body} disabled={!open} onPress={open}>
        <Image source={art('live-sample')} style={styles.picture} />
        <View style={[look.capsule, styles.badge]}>
          <View style={look.dot} />
          <Text style={look.small}>讲解中</Text>
        </View>
        <Text numberOfLines={1}>当季鲜橙 尝鲜装</Text>
        <View style={look.row}>
          <Text style={styles.tag}>正品保障</Text>
          <View style={styles.rule} />
          <Text style={styles.tag}>极速退款</Text>
        </View>
        <View style={styles.bar}>
          <PriceLabel price="1" size="small" type="short" color={colors.inverse} />
          <Text style={styles.grab}>抢</Text>
        </View>
      </PlainTouchable>
      <IconButton
        aria-label="关闭讲解商品"
        icon={xCircleFillIcon}
        size={18}
        color="rgba(0, 0, 0, 0.4)"
        style={styles.close}
        onPress={handleClose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: 110, borderRadius: 10, backgroundColor: colors.surface },
  body: { padding: 4, gap: 4 },
  picture: { width: 102, height: 102, borderRadius: 6 },
  badge: { position: 'absolute', top: 8, left: 8, paddingHorizontal: 6, backgroundColor: palette.primaryText },
  close: { position: 'absolute', top: -5, right: -5 },
  tag: { fontSize: 10, color: palette.primaryText },
  rule: { width: 1, height: 8, backgroundColor: palette.border },
  bar: {
    height: 26,
    paddingHorizontal: 8,
    borderRadius: 6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: palette.primaryText,
  },
  grab: { fontSize: 14, fontWeight: 'bold', color: colors.inverse },
});
