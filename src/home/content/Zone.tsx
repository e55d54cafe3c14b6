import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { api } from '@/shell/api';
import type { ZoneSpu } from '@/shell/api/app/product';
import { colors } from '@/shell/colors';
import type { ScreenProps } from '@/shell/navigation/route';
import { RoundBackButton } from '@/widgets/buttons/RoundBackButton';
import { GoodsCard } from '@/widgets/goods/GoodsCard';
import { feedRow } from '@/widgets/goods/rows';
import { useLoad } from '@/widgets/hooks';
import { Pending } from '@/widgets/loading/Pending';
import { FittedImage } from '@/widgets/media/FittedImage';

const cardOf = (row: ZoneSpu) => ({ ...feedRow(row), mainImage: row.image });

/** The goods of one theme, under its banner. */
export function Zone({ route }: ScreenProps<'Zone'>) {
  const { width } = useWindowDimensions();
  const { zoneId } = route.params;
  const { value: zone, ...state } = useLoad(async () => (zoneId ? api.getZoneSpuDetail({ zoneId }) : null), [zoneId]);
  const goods = zone?.zoneSpuVOList?.slice(0, 100).map(cardOf) ?? [];
  return (
    <View style={styles.page}>
      <FlatList
        data={goods}
        numColumns={2}
        renderItem={({ item, index }) => <GoodsCard goods={item} spuId={item.spuId} index={index} />}
        ListEmptyComponent={<Pending {...state} />}
        ListHeaderComponent={
          <>
            {zone?.mainImage ? <FittedImage uri={zone.mainImage} width={width} /> : <View style={styles.blank} />}
            {goods.length > 0 && <View style={styles.edge} />}
          </>
        }
      />
      <RoundBackButton />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  blank: { height: 100 },
  // The upper end of the goods' panel, which overlaps the banner.
  edge: {
    height: 20,
    marginTop: -20,
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    backgroundColor: colors.surface,
  },
});
