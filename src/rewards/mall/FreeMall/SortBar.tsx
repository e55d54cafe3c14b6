import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import type { GoodsSort } from '@/widgets/goods/GoodsSortMenu';
import { SortArrows } from '@/widgets/goods/SortArrows';
import { caretDownFillIcon } from '@/widgets/icons/caret-down-fill';
import { Icon } from '@/widgets/icons/Icon';
import { GoodsSortMenuStyles } from '@/widgets/styles/GoodsSortMenuStyles';

export type SortItem = NonNullable<GoodsSort['name']>;

interface Props {
  /** What the platform's own order is called. */
  first: string;
  categoryTitle: string;
  highlighted: SortItem;
  descending: boolean;
  onPick: (item: SortItem) => void;
}

export function SortBar({ first, categoryTitle, highlighted, descending, onPick }: Props) {
  const item = (name: SortItem, label: string, mark?: ReactNode) => (
    <PlainTouchable style={GoodsSortMenuStyles.item} onPress={() => onPick(name)}>
      <Text style={name === highlighted ? styles.highlighted : styles.label} numberOfLines={1}>
        {label}
      </Text>
      {mark}
    </PlainTouchable>
  );
  const priceDescending = highlighted === 'min_price' ? descending : undefined;
  return (
    <View style={GoodsSortMenuStyles.bar}>
      {item('default', first)}
      {item('sales', '销量排名')}
      {item('min_price', '价格', <SortArrows descending={priceDescending} color="#ccc" activeColor={palette.text} />)}
      {item('filter', categoryTitle, <Icon icon={caretDownFillIcon} size={10} color={palette.textLight} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { flexShrink: 1, fontSize: 14, color: palette.textLight },
  highlighted: { flexShrink: 1, fontSize: 14, fontWeight: 'bold' },
});
