import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { Spu } from '@/shell/api/app/product';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { SpuTypeEnum } from '@/widgets/enums';
import { PriceLabel } from '@/widgets/goods/PriceLabel';

interface Props {
  spu: Spu;
  /** Its place in the list: the even ones are in the left column. */
  index: number;
  chosen: boolean;
  onToggle: () => void;
}

export function ChoiceCard({ spu, index, chosen, onToggle }: Props) {
  const page = spu.type === SpuTypeEnum.SHOP ? 'ShopSpuDetail' : 'ProductDetail';
  return (
    <View style={[styles.cell, index % 2 ? styles.right : styles.left]}>
      <View style={styles.card}>
        <PlainTouchable onPress={() => NavigationService.navigate(page, { spuId: spu.id })}>
          <Image source={{ uri: spu.mainImage }} resizeMode="stretch" style={styles.picture} />
          <Text style={styles.name} numberOfLines={2}>
            {spu.name}
          </Text>
          <View style={styles.price}>
            <PriceLabel price={spu.minPrice} color="#D0B98D" />
          </View>
        </PlainTouchable>
        {/* Overlays the card: a button can't hold another one. */}
        <PillButton
          size="small"
          text={chosen ? '已添加' : '添加'}
          filled={chosen}
          color={palette.browsePrimary}
          style={styles.choose}
          onPress={onToggle}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { width: '50%', paddingBottom: 10 },
  left: { paddingLeft: 10, paddingRight: 5 },
  right: { paddingLeft: 5, paddingRight: 10 },
  card: { borderWidth: 1, borderColor: palette.border, borderRadius: 10, overflow: 'hidden' },
  picture: { width: '100%', aspectRatio: 1, backgroundColor: palette.bgContent },
  name: { height: 40, marginTop: 8, marginHorizontal: 8, fontSize: 14, lineHeight: 20 },
  price: { height: 44, paddingLeft: 8, justifyContent: 'center' },
  choose: { position: 'absolute', right: 8, bottom: 2 },
});
