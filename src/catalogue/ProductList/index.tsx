import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/shell/colors';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { SearchEntry } from '@/widgets/forms/SearchEntry';
import { Icon } from '@/widgets/icons/Icon';
import { xIcon } from '@/widgets/icons/x';
import { BackBar } from '@/widgets/layout/BackBar';
import { PriceSheet } from './PriceSheet';
import { Products } from './ProductListBody';
import { SortBar } from './SortBar';
import { useProducts } from './useProducts';

type Params = ScreenProps<'ProductList'>['route']['params'];

/** The search comes back with a keyword and a type at most; any other link asks for other goods. */
const fromSearch = (params: Params) =>
  'type' in params && Object.keys(params).every((name) => name === 'type' || name === 'searchValue');

export function ProductList({ route: { params } }: ScreenProps<'ProductList'>) {
  const [opening, setOpening] = useState({ params, count: 0 });
  if (opening.params !== params && !fromSearch(params)) setOpening({ params, count: opening.count + 1 });
  return <Goods key={opening.count} {...opening.params} searchValue={params.searchValue ?? ''} />;
}

function Goods({ searchValue, categoryTitle, ...params }: Params & { searchValue: string }) {
  const { frontCategoryId, backCategoryId, tenantId, tag } = params;
  const { query, filter, bar, list, sheet } = useProducts({
    frontCategoryId: frontCategoryId || null,
    backCategoryId: backCategoryId || null,
    tenantId: tenantId || null,
    tag: tag || null,
    type: params.type,
    name: searchValue,
  });
  const [title, setTitle] = useState(categoryTitle);

  // The search leads back to the open list: its other filters stay.
  const follow = useEffectEvent(() => {
    if (query.name !== searchValue) filter({ name: searchValue });
  });
  useEffect(() => follow(), [searchValue]);

  function closeCategory() {
    setTitle('');
    filter({ frontCategoryId: null, backCategoryId: null });
  }
  return (
    <View style={styles.page}>
      <BackBar>
        <SearchEntry
          placeholder="请输入搜索关键词"
          value={searchValue}
          // A new copy: going back from it shows this list as it was.
          onPress={() => NavigationService.push('ProductSearch', { searchValue })}
        />
      </BackBar>
      <View style={styles.bar}>
        <SortBar {...bar} />
      </View>
      {!!title && (
        <PlainTouchable style={styles.chipTouch} aria-label={`取消分类 ${title}`} onPress={closeCategory}>
          <View style={styles.chip}>
            <Text style={styles.chipText} numberOfLines={1}>
              {title}
            </Text>
            <Icon icon={xIcon} size={16} color={palette.textLight} />
          </View>
        </PlainTouchable>
      )}
      <Products {...list} contentContainerStyle={styles.rows} />
      <PriceSheet {...sheet} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.bgColor },
  bar: { backgroundColor: colors.surface },
  chipTouch: { alignSelf: 'flex-start', maxWidth: '100%', height: 44, paddingHorizontal: 12, justifyContent: 'center' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: colors.surface,
  },
  chipText: { flexShrink: 1, fontSize: 14 },
  rows: { paddingTop: 10, paddingBottom: 200 },
});
