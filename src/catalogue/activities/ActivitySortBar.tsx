import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ActivityFilters } from '@/shell/api/app/product';
import { colors } from '@/shell/colors';
import { SearchBox } from '@/widgets/forms/SearchBox';
import { magnifyingGlassIcon } from '@/widgets/icons/magnifying-glass';
import { SortEntry } from '../parts/SortEntry';

type Sort = Pick<ActivityFilters, 'sortKey' | 'sortType'>;

interface Props {
  /** What the list is sorted by. */
  sort: Sort;
  /** Shows a magnifier after "搜索". */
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
    const choose = () => {
      setSearching(!next);
      if (next) onSort(next);
    };
    return (
      <SortEntry
        label={label}
        selected={highlighted === next?.sortKey}
        selectedColor="#FA632C"
        direction={next?.sortKey === 'min_price' ? (priceType ?? 'default') : undefined}
        icon={!next && magnifier ? magnifyingGlassIcon : undefined}
        onPress={choose}
      />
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
  bar: { backgroundColor: colors.surface },
  entries: { flexDirection: 'row' },
});
