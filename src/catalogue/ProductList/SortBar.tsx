import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { picture } from '@/shell/config';
import { palette } from '@/shell/palette';
import { AppActions, dispatch, useStore } from '@/shell/store';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { funnelIcon } from '@/widgets/icons/funnel';
import { SortEntry } from '../parts/SortEntry';

/** The highlighted entry; "search" is the price range and sorts nothing. */
export interface Sort {
  key: 'default' | 'sales' | 'min_price' | 'search';
  type?: 'asc' | 'desc';
}

export function SortBar({ sort, onSort }: { sort: Sort; onSort: (sort: Sort) => void }) {
  const horizontal = useStore((state) => state.app.horizontal);
  const priceType = sort.key === 'min_price' ? sort.type : undefined;

  const entry = (label: string, next: Sort) => (
    <SortEntry
      label={label}
      selected={sort.key === next.key}
      selectedColor={palette.primary}
      direction={next.key === 'min_price' ? (priceType ?? 'default') : undefined}
      icon={next.key === 'search' ? funnelIcon : undefined}
      onPress={() => onSort(next)}
    />
  );
  return (
    <View style={styles.bar}>
      {entry('全部', { key: 'default' })}
      {entry('销量', { key: 'sales', type: 'desc' })}
      {entry('价格', { key: 'min_price', type: priceType === 'asc' ? 'desc' : 'asc' })}
      <PlainTouchable
        style={styles.toggle}
        aria-label={horizontal ? '双列显示' : '单列显示'}
        onPress={() => dispatch(AppActions.updateHorizontal())}
      >
        <Image source={{ uri: picture('resource/listStyle.png') }} style={styles.layout} />
      </PlainTouchable>
      {entry('筛选', { key: 'search' })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  toggle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  layout: { width: 17, height: 17 },
});
