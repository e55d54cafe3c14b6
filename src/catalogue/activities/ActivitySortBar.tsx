import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { ActivityFilters } from '@/shell/api/app/product';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { SearchBox } from '@/widgets/forms/SearchBox';
import { Icon } from '@/widgets/icons/Icon';
import { magnifyingGlassIcon } from '@/widgets/icons/magnifying-glass';
import { SortIcons } from '@/widgets/icons/SortIcons';

type Sort = Pick<ActivityFilters, 'sortKey' | 'sortType'>;

interface Props {
  /** What the list is sorted by. */
  sort: Sort;
  /** Draws one after "搜索". */
  magnifier?: boolean;
  onSort: (sort: Sort) => void;
  onSearch: (name: string) => void;
}

/** Sorts and searches the flash sales and the bargains. */
export function ActivitySortBar({ sort, magnifier = false, onSort, onSearch }: Props) {
  const [searching, setSearching] = useState(false);
  const [text, setText] = useState('');
  const highlighted = searching ? undefined : (sort.sortKey ?? 'default');
  const priceType = highlighted === 'min_price' ? sort.sortType : undefined;

  /** Without a sort it is the entry that shows the search box. */
  function entry(label: string, next?: Sort) {
    const selected = highlighted === next?.sortKey;
    const color = selected ? '#FA632C' : palette.text;
    const choose = () => {
      setSearching(!next);
      if (next) onSort(next);
    };
    return (
      <PlainTouchable style={styles.entry} aria-selected={selected} onPress={choose}>
        <Text style={[styles.label, { color }]}>{label}</Text>
        {next?.sortKey === 'min_price' && <Image source={SortIcons[priceType ?? 'default']} style={styles.direction} />}
        {!next && magnifier && <Icon icon={magnifyingGlassIcon} size={14} color={color} />}
      </PlainTouchable>
    );
  }
  return (
    <View style={styles.bar}>
      <View style={styles.entries}>
        {entry('综合', { sortKey: 'default', sortType: null })}
        {entry('折扣', { sortKey: 'min_discount', sortType: 'asc' })}
        {entry('价格', { sortKey: 'min_price', sortType: priceType === 'asc' ? 'desc' : 'asc' })}
        {entry('搜索')}
      </View>
      {searching && <SearchBox value={text} onChange={setText} onSubmit={onSearch} placeholder="请输入搜索关键词" />}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: '#fff' },
  entries: { flexDirection: 'row' },
  entry: { flex: 1, height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  label: { fontSize: 14 },
  direction: { width: 14, height: 14 },
});
