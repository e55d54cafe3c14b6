import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { specLabel } from '@/widgets/data';
import { RoundCheckBox } from '@/widgets/forms/RoundCheckBox';
import { Stepper } from '@/widgets/forms/Stepper';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { SwipeRow } from '@/widgets/lists/SwipeRow';
import { openStore } from '@/widgets/navigation/openStore';
import { unitPrice } from '../pricing';
import { isInvalid, type Line, type Store } from './cart';
import type { useCart } from './useCart';

type Actions = Pick<ReturnType<typeof useCart>, 'toggleLine' | 'toggleStore' | 'setCount' | 'remove'>;

/** One store's part of the cart. */
export function StoreCard({ store, actions }: { store: Store; actions: Actions }) {
  const { tenantId, name, select, lines } = store;
  return (
    <View style={styles.card}>
      <View style={styles.store}>
        <RoundCheckBox
          size={24}
          check={select}
          aria-label={`选择${name ?? '店铺'}`}
          onPress={() => actions.toggleStore(store)}
        />
        <PlainTouchable style={styles.storeLink} onPress={() => openStore({ type: lines[0]?.sku.type, tenantId })}>
          <Text style={styles.storeName} numberOfLines={1}>
            {name}
          </Text>
          <Icon icon={caretRightIcon} size={16} color={palette.info} />
        </PlainTouchable>
      </View>
      {lines.map((line, index) => (
        <SwipeRow key={line.key} actions={[{ text: '删除', onPress: () => void actions.remove(line) }]}>
          <View style={[styles.line, index === 0 ? styles.first : styles.rule]}>
            <Goods line={line} actions={actions} />
          </View>
        </SwipeRow>
      ))}
    </View>
  );
}

function Goods({ line, actions }: { line: Line; actions: Actions }) {
  const { sku, count, select } = line;
  const name = sku.name ?? '商品';
  const invalid = isInvalid(line);
  const open = () => NavigationService.navigate('ProductDetail', { spuId: sku.spuId });
  return (
    <>
      {invalid ? (
        <Text style={styles.pill}>失效</Text>
      ) : (
        <RoundCheckBox size={24} check={select} aria-label={`选择${name}`} onPress={() => actions.toggleLine(line)} />
      )}
      <PlainTouchable aria-label={`查看${name}`} onPress={open}>
        <Image source={{ uri: sku.image || sku.mainImage }} style={[styles.image, invalid && styles.faded]} />
      </PlainTouchable>
      <View style={styles.texts}>
        <PlainTouchable style={styles.about} onPress={open}>
          <Text style={[styles.name, invalid && styles.off]} numberOfLines={1}>
            {sku.name}
          </Text>
          <Text style={styles.spec} numberOfLines={1}>
            {specLabel(sku.specValues)}
          </Text>
        </PlainTouchable>
        {invalid ? (
          <Text style={styles.gone}>宝贝已不能购买</Text>
        ) : (
          <View style={styles.buy}>
            <Text style={styles.yuan} numberOfLines={1}>
              ￥<Text style={styles.price}>{unitPrice(line)}</Text>
            </Text>
            <Stepper value={count} max={sku.stock || 1} onChange={(next) => actions.setCount(line, next)} />
          </View>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 12, marginHorizontal: 12, borderRadius: 10, overflow: 'hidden', backgroundColor: colors.surface },
  store: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 12 },
  storeLink: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4, height: 48, paddingRight: 12 },
  storeName: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '600' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, marginLeft: 12, paddingVertical: 12, paddingRight: 12 },
  first: { paddingTop: 4 },
  rule: { borderTopWidth: 1, borderColor: palette.border },
  pill: {
    width: 32,
    marginHorizontal: -4,
    borderRadius: 10,
    fontSize: 10,
    lineHeight: 18,
    textAlign: 'center',
    color: colors.inverse,
    backgroundColor: '#c8c9cc',
  },
  image: { width: 90, height: 90, borderRadius: 6, backgroundColor: palette.bgContent },
  faded: { opacity: 0.5 },
  texts: { flex: 1, minHeight: 90 },
  about: { flexGrow: 1, gap: 4 },
  name: { fontSize: 14, lineHeight: 20 },
  off: { color: palette.textLight },
  spec: { fontSize: 12, lineHeight: 18, color: palette.textLight },
  gone: { fontSize: 12, lineHeight: 18, color: palette.info },
  // The buttons of the stepper are higher and wider than they look.
  buy: { flexDirection: 'row', alignItems: 'center', marginBottom: -8, marginRight: -8 },
  yuan: { flex: 1, fontSize: 12, fontWeight: 'bold', color: palette.primaryText },
  price: { fontSize: 16, color: palette.primaryText },
});
