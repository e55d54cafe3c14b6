import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { specLabel } from '@/widgets/data';
import { Stepper } from '@/widgets/forms/Stepper';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { storefrontIcon } from '@/widgets/icons/storefront';
import { Card } from '@/widgets/layout/Card';
import { openStore } from '@/widgets/navigation/openStore';
import { unitPrice } from '../pricing';
import { cards } from './cards';
import type { Checkout } from './useCheckout';

export function GoodsCard({ checkout }: { checkout: Checkout }) {
  const { shop, lines, isPackage } = checkout;
  return (
    <Card style={styles.card}>
      <PlainTouchable style={cards.row} onPress={() => openStore({ type: lines[0]?.sku.type, tenantId: shop.id })}>
        <Icon icon={storefrontIcon} />
        <Text style={styles.shop} numberOfLines={1}>
          {shop.name}
        </Text>
        <Icon icon={caretRightIcon} size={16} color={palette.info} />
      </PlainTouchable>
      {lines.map((line, index) => (
        <Line
          key={index}
          line={line}
          stock={checkout.stockOf(line)}
          fixed={isPackage || line.isNotDelivery}
          onCount={(count) => checkout.setCount(index, count)}
        />
      ))}
    </Card>
  );
}

interface LineProps {
  line: Checkout['lines'][number];
  stock: number;
  fixed: boolean;
  onCount: (count: number) => void;
}

function Line({ line, stock, fixed, onCount }: LineProps) {
  const { sku, count, isNotDelivery } = line;
  const open = () => NavigationService.navigate('ProductDetail', { spuId: sku.spuId });
  return (
    <View style={styles.line}>
      <PlainTouchable aria-label={`查看${sku.name ?? '商品'}`} onPress={open}>
        <Image source={{ uri: sku.image || sku.mainImage }} style={styles.image} />
      </PlainTouchable>
      <View style={styles.texts}>
        <PlainTouchable style={styles.about} onPress={open}>
          <Text style={cards.label} numberOfLines={2}>
            {sku.name}
          </Text>
          <Text style={cards.hint} numberOfLines={1}>
            {specLabel(sku.specValues)}
          </Text>
        </PlainTouchable>
        {isNotDelivery && <Text style={styles.warning}>不在可配送区域</Text>}
        <View style={styles.bottom}>
          <PriceLabel price={unitPrice(line)} />
          <Stepper value={count} max={stock} disabled={fixed} onChange={onCount} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingTop: 0, paddingBottom: 8 },
  shop: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '600' },
  line: { flexDirection: 'row', gap: 12, paddingVertical: 8 },
  image: { width: 96, height: 96, borderRadius: 6, backgroundColor: palette.bgContent },
  texts: { flex: 1 },
  about: { flexGrow: 1, gap: 4 },
  warning: { marginTop: 4, fontSize: 12, lineHeight: 18, color: palette.primaryText },
  // The buttons of the stepper are higher and wider than they look.
  bottom: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: -8,
    marginRight: -8,
  },
});
