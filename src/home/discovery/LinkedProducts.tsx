import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Image } from '@/platform/Image';
import type { LinkedProduct } from '@/shell/api/app/blog';
import { art } from '@/shell/config';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { useSubmit } from '@/widgets/hooks';
import { addToCart } from '@/widgets/navigation/checkout';

interface Props {
  products?: LinkedProduct[] | null;
  cardWidth: number;
  style?: StyleProp<ViewStyle>;
}

/** The products that a post tells about, side by side. */
export function LinkedProducts({ products, cardWidth, style }: Props) {
  const [add] = useSubmit(addToCart);
  if (!products?.length) return null;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={style} contentContainerStyle={styles.strip}>
      {products.map(({ id, name, mainImage, minPrice }) => (
        <View key={id} style={{ width: cardWidth }}>
          <PlainTouchable
            style={styles.card}
            onPress={() => NavigationService.navigate('ProductDetail', { spuId: id })}
          >
            <Image source={{ uri: mainImage }} style={styles.picture} />
            <View style={styles.words}>
              <Text style={styles.name} numberOfLines={2}>
                {name}
              </Text>
              <Text style={styles.price}>¥{minPrice}</Text>
            </View>
          </PlainTouchable>
          <PlainTouchable style={styles.cart} aria-label={`加入购物车 ${name}`} onPress={() => add(id)}>
            <Image source={art('browse-cart')} style={styles.cartMark} />
          </PlainTouchable>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { gap: 8 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    borderRadius: 10,
    backgroundColor: palette.bgColor,
  },
  picture: { width: 48, height: 48, borderRadius: 6, backgroundColor: palette.bgContent },
  words: { flex: 1, gap: 2 },
  name: { height: 32, lineHeight: 16 },
  price: { fontSize: 14, lineHeight: 18, fontWeight: '600', color: palette.primaryText },
  cart: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 40,
    height: 40,
    padding: 10,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
  },
  cartMark: { width: 14, height: 14 },
});
