import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { Sku } from '@/shell/api/app/product';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { specLabel, splitList } from '@/widgets/data';
import { askForCount, Stepper } from '@/widgets/forms/Stepper';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { BottomSheet, SheetList } from '@/widgets/popups/BottomSheet';
import { findChosen, preselected, specMatrix, valuesOf } from './specs';
import type { Purchase } from './usePurchase';

interface Props {
  purchase: Purchase;
  mainImage: string;
  preview: (urls: string[]) => void;
}

/** The choice of a variant and a count, before every purchase. */
export function SkuSheet({ purchase, ...rest }: Props) {
  const { visible, close, offer, buy } = purchase;
  return (
    <BottomSheet swipeAnywhere visible={visible} close={close} style={styles.sheet}>
      <Choice key={offer.turn} skuList={offer.skuList} buy={buy} {...rest} />
    </BottomSheet>
  );
}

interface ChoiceProps extends Omit<Props, 'purchase'> {
  skuList: Sku[];
  buy: Purchase['buy'];
}
function Choice({ skuList, buy, mainImage, preview }: ChoiceProps) {
  const [picked, setPicked] = useState<string[]>();
  const [count, setCount] = useState<number | null>(1);
  // A list that is loaded again may have lost what was picked.
  const sku = (picked && findChosen(skuList, picked)) ?? preselected(skuList)!;
  const chosen = valuesOf(sku);
  const image = sku.image || mainImage;
  const names = splitList(sku.specNames, '@');
  return (
    <>
      <View style={styles.head}>
        <PlainTouchable aria-label="查看图片" onPress={() => preview([image])}>
          <Image source={{ uri: image }} style={styles.image} />
        </PlainTouchable>
        <View style={styles.facts}>
          <PriceLabel price={sku.price} size="large" color={palette.primaryText} />
          <Text style={styles.stock}>
            库存 {sku.stock} {sku.stockUnit}
          </Text>
          <Text style={styles.chosen} numberOfLines={2}>
            已选 {specLabel(sku.specValues)}
            {count !== null && `,${count}${sku.stockUnit ?? ''}`}
          </Text>
        </View>
      </View>
      <SheetList style={styles.specs}>
        {specMatrix(skuList, chosen).map((cells, position) => (
          <View key={position} style={styles.spec} role="radiogroup" aria-label={names[position]}>
            <Text style={styles.name}>{names[position]}</Text>
            <View style={styles.cells}>
              {cells.map(({ value, status, leadsTo }) => (
                <PlainTouchable
                  key={value}
                  role="radio"
                  aria-checked={value === chosen[position]}
                  disabled={status !== 'default'}
                  style={[styles.cell, status === 'active' && styles.activeCell]}
                  onPress={() => setPicked(leadsTo)}
                >
                  <Text style={[styles.value, styles[status]]}>{value}</Text>
                </PlainTouchable>
              ))}
            </View>
          </View>
        ))}
      </SheetList>
      <View style={styles.count}>
        <Text style={styles.countName}>数量</Text>
        <Stepper value={count} max={sku.stock} onChange={setCount} onEmpty={() => setCount(null)} />
      </View>
      <GradientButton
        text="确认"
        style={styles.confirm}
        onPress={() => (count === null ? askForCount() : buy(sku, count))}
      />
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { height: '70%', paddingTop: 16 },
  head: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  image: { width: 100, height: 100, borderRadius: 10, backgroundColor: palette.bgContent },
  facts: { flex: 1, justifyContent: 'flex-end', gap: 4 },
  stock: { fontSize: 12, lineHeight: 16, color: palette.textLight },
  chosen: { fontSize: 14, lineHeight: 20 },
  specs: { flex: 1, borderTopWidth: 1, borderColor: palette.border },
  spec: { paddingHorizontal: 16 },
  name: { marginTop: 16, marginBottom: 8, fontSize: 14, lineHeight: 20, color: palette.info },
  cells: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  cell: {
    minWidth: 64,
    maxWidth: '100%',
    minHeight: 40,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#f2f3f5',
  },
  activeCell: { borderColor: palette.primary, backgroundColor: 'rgba(251, 109, 109, 0.08)' },
  value: { maxWidth: '100%', fontSize: 14, lineHeight: 20 },
  active: { color: palette.primary },
  default: { color: palette.text },
  inactive: { color: palette.textLighter },
  count: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 56,
    paddingLeft: 16,
    paddingRight: 8,
  },
  countName: { fontSize: 14 },
  confirm: { marginHorizontal: 16, marginBottom: 12, height: 44, borderRadius: 22 },
});
