import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { BottomSheet } from '@/widgets/BottomSheet';
import { specLabel, splitList } from '@/widgets/data';
import { GradientButton } from '@/widgets/GradientButton';
import { PlainTouchable } from '@/widgets/PlainTouchable';
import { PriceLabel } from '@/widgets/PriceLabel';
import { Stepper } from '@/widgets/Stepper';
import { specMatrix } from './specs';
import type { Purchase } from './usePurchase';

interface Props {
  purchase: Purchase;
  mainImage: string;
  preview: (urls: string[]) => void;
}

/** The choice of a variant and a count, before every purchase. */
export function SkuSheet({ purchase, mainImage, preview }: Props) {
  const { sku, skuList, chosen, choose, count, setCount } = purchase;
  if (!sku) return null;
  const image = sku.image || mainImage;
  const names = splitList(sku.specNames, '@');
  return (
    <BottomSheet visible={purchase.visible} close={purchase.close} style={styles.sheet}>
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
            已选 {specLabel(sku.specValues)},{count}
            {sku.stockUnit}
          </Text>
        </View>
      </View>
      <ScrollView style={styles.specs} keyboardShouldPersistTaps="handled">
        {specMatrix(skuList, chosen).map((cells, position) => (
          <View key={position} role="radiogroup" aria-label={names[position]}>
            <Text style={styles.name}>{names[position]}</Text>
            <View style={styles.cells}>
              {cells.map(({ value, status }) => (
                <PlainTouchable
                  key={value}
                  role="radio"
                  aria-checked={value === chosen[position]}
                  disabled={status !== 'default'}
                  style={[styles.cell, status === 'active' && styles.active]}
                  onPress={() => choose(position, value)}
                >
                  <Text style={[styles.value, styles[status]]}>{value}</Text>
                </PlainTouchable>
              ))}
            </View>
          </View>
        ))}
        <View style={styles.count}>
          <Text style={styles.countName}>数量</Text>
          <Stepper value={count} max={sku.stock} onChange={setCount} />
        </View>
      </ScrollView>
      <GradientButton text="确认" style={styles.confirm} disabled={purchase.busy} onPress={purchase.confirm} />
    </BottomSheet>
  );
}
