import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { dialPhone } from '@/platform/phone';
import type { LocalShop } from '@/shell/api/app/shop';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { splitList } from '@/widgets/data';
import { Icon } from '@/widgets/icons/Icon';
import { navigationArrowFillIcon } from '@/widgets/icons/navigation-arrow-fill';
import { phoneFillIcon } from '@/widgets/icons/phone-fill';
import { Card } from '@/widgets/layout/Card';
import { addressOf, distanceLabel, showTheWay } from './directions';

export function ShopRow({ shop }: { shop: LocalShop }) {
  const { id, shopName, avatar, phone } = shop;
  const distance = distanceLabel(shop.distance);
  return (
    <Card tight>
      <PlainTouchable style={styles.shop} onPress={() => NavigationService.navigate('ShopDetail', { id })}>
        <Image source={{ uri: splitList(avatar)[0] }} style={styles.avatar} />
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={2}>
            {shopName}
          </Text>
          <Text style={styles.address} numberOfLines={2}>
            {addressOf(shop)}
          </Text>
        </View>
      </PlainTouchable>
      {/* Over the card's lower edge, not within its button: a button holds no others. */}
      <View style={styles.ways}>
        {!!phone && (
          <PlainTouchable style={styles.way} onPress={() => dialPhone(phone)}>
            <Icon icon={phoneFillIcon} size={14} color={palette.primary} />
            <Text>{phone}</Text>
          </PlainTouchable>
        )}
        <PlainTouchable
          style={[styles.way, styles.far]}
          aria-label={`导航 ${distance}`}
          onPress={() => showTheWay(shop)}
        >
          <Icon icon={navigationArrowFillIcon} size={14} color={palette.primary} />
          <Text>{distance}</Text>
        </PlainTouchable>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  shop: { flexDirection: 'row', gap: 12, paddingVertical: 12 },
  avatar: { width: 80, height: 80, borderRadius: 6, backgroundColor: palette.bgContent },
  texts: { flex: 1, gap: 4, paddingBottom: 28 },
  name: { fontSize: 16, lineHeight: 22, fontWeight: '600' },
  address: { lineHeight: 18, color: palette.textLight },
  ways: { position: 'absolute', left: 104, right: 12, bottom: 2, flexDirection: 'row', pointerEvents: 'box-none' },
  way: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 40 },
  far: { minWidth: 40, marginLeft: 'auto', justifyContent: 'flex-end' },
});
