import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { art } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Attached } from '@/widgets/forms/attachments';
import type { Edit } from '@/widgets/hooks/useDraft';
import { placeOf, type Draft } from './draft';

/** Tag, products and place: each is picked on a screen of its own. */
export function Extras({ draft, edit }: { draft: Draft; edit: Edit<Draft> }) {
  const { navigate } = NavigationService;
  const pickTag = () => navigate('BrowseTag', { returnData: (tag) => edit({ tag }) });
  const pickProducts = () => navigate('BrowseProduct', { returnData: (products) => edit({ products }) });
  const pickPlace = () => navigate('SelectAddress', { returnData: (place) => edit({ place: placeOf(place) }) });
  return (
    <>
      <View style={styles.chips}>
        <Chip icon="browse-tag" text={draft.tag?.title || '添加标签'} onPress={pickTag} />
        <Chip icon="browse-product" text="添加商品" onPress={pickProducts} />
        <Chip icon="browse-location" text={draft.place.cityName || '所在位置'} onPress={pickPlace} />
      </View>
      {draft.products.length > 0 && (
        <View style={styles.products}>
          <Image source={art('browse-product-bac')} style={styles.ground} />
          <View style={styles.strip}>
            {draft.products.map(({ id, name, mainImage }) => (
              <Attached
                key={id}
                size={80}
                label={`删除商品 ${name}`}
                onDelete={() => edit(({ products }) => ({ products: products.filter((one) => one.id !== id) }))}
              >
                <Image source={{ uri: mainImage }} style={styles.product} />
              </Attached>
            ))}
          </View>
        </View>
      )}
    </>
  );
}

const Chip = ({ icon, text, onPress }: { icon: string; text: string; onPress: () => void }) => (
  <PlainTouchable style={styles.touch} onPress={onPress}>
    <View style={styles.chip}>
      <Image source={art(icon)} style={styles.icon} />
      <Text style={styles.text} numberOfLines={1}>
        {text}
      </Text>
    </View>
  </PlainTouchable>
);

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', gap: 8 },
  touch: { flexShrink: 1, height: 40, justifyContent: 'center' },
  chip: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: palette.bgColor,
  },
  icon: { width: 15, height: 15 },
  text: { flexShrink: 1, fontSize: 14 },
  products: { marginTop: 8, borderRadius: 10, overflow: 'hidden' },
  ground: { position: 'absolute', width: '100%', height: '100%' },
  strip: { flexDirection: 'row', paddingTop: 12, paddingLeft: 12, paddingBottom: 2 },
  product: { width: 80, height: 80, borderRadius: 8 },
});
