import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { UNKNOWN } from '../data/known';

const sizes = {
  normal: { minus: 14, yuan: 10, integer: 16, cents: 12 },
  large: { minus: 18, yuan: 16, integer: 20, cents: 16 },
  small: { minus: 12, yuan: 10, integer: 14, cents: 10 },
};

interface Props {
  price?: number | string | null;
  /** Shows a minus before the yuan sign, for discounts. */
  negative?: boolean;
  size?: keyof typeof sizes;
  color?: string;
  /** "long" shows two decimals at least, "short" only those that the amount has. */
  type?: 'long' | 'short';
  style?: StyleProp<TextStyle>;
}

/** An amount of money. It is never rounded. */
export function PriceLabel({
  price = 0,
  negative = false,
  size = 'normal',
  color = palette.priceColor,
  type = 'long',
  style,
}: Props) {
  const { minus, yuan, integer, cents } = sizes[size];
  const [whole, decimals] = String(price ?? 0).split('.');
  const places = type === 'long' && price !== UNKNOWN ? (decimals ?? '').padEnd(2, '0') : decimals;
  const part = (fontSize: number) => [styles.part, { fontSize, color }];
  return (
    <Text style={[part(integer), style]}>
      {negative && price !== 0 && <Text style={part(minus)}>-</Text>}
      <Text style={part(yuan)}>￥</Text>
      {whole || 0}
      {places !== undefined && <Text style={part(cents)}>.{places}</Text>}
    </Text>
  );
}

const styles = StyleSheet.create({ part: { fontWeight: 'bold' } });
