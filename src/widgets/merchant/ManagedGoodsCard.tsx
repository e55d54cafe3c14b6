import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PriceLabel } from '../goods/PriceLabel';
import { Card } from '../layout/Card';
import { CommonStyles } from '../styles/CommonStyles';

interface Props {
  /** Without `maxPrice` it shows one price. */
  spu: { name: string; mainImage: string; minPrice: number; maxPrice?: number };
  /** Of the picture. */
  size?: number;
  nameLines?: number;
  bold?: boolean;
  /** Grey lines above the price, and below it. */
  note?: string | null;
  footnote?: string;
  /** For a tap anywhere outside its buttons. */
  onPress?: () => void;
  /** Below picture and texts, such as `GoodsActions`. */
  children?: ReactNode;
}

const PRICE_COLOR = palette['primary-info'];

/** The card of a product for those who manage it. */
export function ManagedGoodsCard({
  spu,
  size = 83,
  nameLines = 2,
  bold = false,
  note,
  footnote,
  onPress,
  children,
}: Props) {
  const grey = (text?: string | null) =>
    !!text && (
      <Text style={styles.note} numberOfLines={1}>
        {text}
      </Text>
    );
  return (
    // A link, since a button can't hold other buttons.
    <Card role={onPress && 'link'} style={styles.card} onPress={onPress}>
      <View style={styles.summary}>
        <Image source={{ uri: spu.mainImage }} style={[styles.picture, { width: size, height: size }]} />
        <View style={styles.texts}>
          <Text style={[CommonStyles.productTitle, bold && styles.bold]} numberOfLines={nameLines}>
            {spu.name}
          </Text>
          {grey(note)}
          <View style={styles.prices}>
            <PriceLabel price={spu.minPrice} color={PRICE_COLOR} />
            {spu.maxPrice !== undefined && (
              <>
                <Text style={styles.to}>~</Text>
                <PriceLabel price={spu.maxPrice} color={PRICE_COLOR} />
              </>
            )}
          </View>
          {grey(footnote)}
        </View>
      </View>
      {children}
    </Card>
  );
}

/** A wrapping row of small `PillButton`s at the foot of a `ManagedGoodsCard`. */
export const GoodsActions = ({ children }: { children: ReactNode }) => <View style={styles.actions}>{children}</View>;

const styles = StyleSheet.create({
  card: { padding: 12 },
  summary: { flexDirection: 'row', gap: 12 },
  picture: { borderRadius: 6, backgroundColor: palette.bgContent },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  bold: { fontWeight: '600' },
  note: { lineHeight: 16, color: colors.textHint },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', marginTop: 'auto' },
  to: { marginHorizontal: 2, fontSize: 14, color: PRICE_COLOR },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: 8,
    marginTop: 4,
    marginBottom: -6,
  },
});
