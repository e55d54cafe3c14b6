import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { picture } from '@/shell/config';
import { palette } from '@/shell/palette';
import { AppActions, dispatch, useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { funnelIcon } from '@/widgets/icons/funnel';
import { Icon } from '@/widgets/icons/Icon';
import { SortIcons } from '@/widgets/icons/SortIcons';

/** The highlighted entry; "search" is the price range and sorts nothing. */
export interface Sort {
  key: 'default' | 'sales' | 'min_price' | 'search';
  type?: 'asc' | 'desc';
}

export function SortBar({ sort, onSort }: { sort: Sort; onSort: (sort: Sort) => void }) {
  const horizontal = useStore((state) => state.app.horizontal);
  const priceType = sort.key === 'min_price' ? sort.type : undefined;

  const entry = (label: string, next: Sort, color = sort.key === next.key ? palette.primary : palette.text) => (
    <PlainTouchable style={styles.entry} aria-selected={sort.key === next.key} onPress={() => onSort(next)}>
      <Text style={[styles.label, { color }]}>{label}</Text>
      {next.key === 'min_price' && <Image source={SortIcons[priceType ?? 'default']} style={styles.direction} />}
      {next.key === 'search' && <Icon icon={funnelIcon} size={14} color={color} />}
    </PlainTouchable>
  );
  return (
    <View style={styles.bar}>
      {entry('全部', { key: 'default' })}
      {entry('销量', { key: 'sales', type: 'desc' })}
      {entry('价格', { key: 'min_price', type: priceType === 'asc' ? 'desc' : 'asc' })}
      <PlainTouchable
        style={styles.entry}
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
  entry: { width: '20%', height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  label: { fontSize: 14 },
  direction: { width: 14, height: 14 },
  layout: { width: 17, height: 17 },
});
