import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { Id } from '@/shell/api/endpoint';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { openStore } from '../navigation/openStore';
import { ProductCardStyles } from '../styles/ProductCardStyles';
import { PriceLabel } from './PriceLabel';

export interface CardGoods {
  /** Code of `SpuTypeEnum`. */
  type?: number;
  mainImage?: string | null;
  name?: string | null;
  minPrice?: number | null;
  /** Shown when there is no `minPrice`. */
  price?: number | null;
  originalPrice?: number | null;
  advertise?: string | null;
  /** A count, or its short form; 0 shows no line. */
  sales?: number | string | null;
}

interface Props {
  goods: CardGoods;
  spuId: Id;
  /** Its place in the list: the even ones are in the left column. */
  index: number;
  /** URL of a mall's badge. */
  tag?: string;
  /** The last line, in place of "已售:" and the count. */
  caption?: string;
  /** Shows a link to this store, at the right of the last line: leave it `STORE_ROOM` there. */
  storeId?: Id;
  /** Other lines under the picture than the usual ones. */
  children?: ReactNode;
  /** Opens another page than that of the platform's products. */
  onPress?: () => void;
}

export const STORE_ROOM = 48;

/** One of two cards side by side. Its row stretches the lower one, so that both end level. */
export const GoodsCard = memo(function GoodsCard({
  goods,
  spuId,
  index,
  tag,
  caption,
  storeId,
  children,
  onPress,
}: Props) {
  return (
    <View style={[ProductCardStyles.item, index % 2 ? styles.right : styles.left]}>
      <PlainTouchable
        style={ProductCardStyles.inner}
        onPress={onPress ?? (() => NavigationService.push('ProductDetail', { spuId }))}
      >
        <Image source={{ uri: goods.mainImage ?? undefined }} style={ProductCardStyles.image} resizeMode="stretch" />
        <View style={[ProductCardStyles.content, styles.content]}>
          {children ?? <UsualLines goods={goods} tag={tag} caption={caption} />}
        </View>
      </PlainTouchable>
      {/* Overlays the card: a button can't hold another one. */}
      {storeId != null && (
        <PlainTouchable
          style={[styles.store, { right: index % 2 ? 10 : 5 }]}
          onPress={() => openStore({ type: goods.type, tenantId: storeId })}
        >
          <Text style={styles.storeText}>进店 &gt;</Text>
        </PlainTouchable>
      )}
    </View>
  );
});

function UsualLines({ goods, tag, caption }: Pick<Props, 'goods' | 'tag' | 'caption'>) {
  const { name, minPrice, price, originalPrice, advertise, sales } = goods;
  const lastLine = caption ?? (sales ? `已售:${sales}` : '');
  return (
    <>
      <View style={ProductCardStyles.bottom}>
        <PriceLabel price={minPrice || price} color={palette.priceColor} />
        <FormerPrice price={originalPrice} />
      </View>
      {!!tag && <Image source={{ uri: tag }} style={styles.tag} />}
      {!!advertise && (
        <Text style={ProductCardStyles.desc} numberOfLines={1}>
          {advertise}
        </Text>
      )}
      <Text style={ProductCardStyles.title} numberOfLines={1}>
        {name}
      </Text>
      {!!lastLine && (
        <Text style={ProductCardStyles.sales} numberOfLines={1}>
          {lastLine}
        </Text>
      )}
    </>
  );
}

/** Struck through; nothing without one. */
export function FormerPrice({ price }: { price: number | null | undefined }) {
  if (!price) return null;
  return (
    <Text style={ProductCardStyles.originalPrice} numberOfLines={1}>
      ￥{price}
    </Text>
  );
}

const styles = StyleSheet.create({
  left: { paddingLeft: 10, paddingRight: 5 },
  right: { paddingLeft: 5, paddingRight: 10 },
  content: { flexGrow: 1 },
  tag: { width: 32, height: 16 },
  store: { position: 'absolute', bottom: 2, height: 40, paddingHorizontal: 8, justifyContent: 'center' },
  storeText: { fontSize: 12, color: palette.primary },
});
