import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { FrontCategory } from '@/shell/api/app/category';
import { colors } from '@/shell/colors';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { CategoryLevelEnum } from '@/widgets/enums';
import { SearchEntry } from '@/widgets/forms/SearchEntry';
import { useLoad } from '@/widgets/hooks';
import { Pending } from '@/widgets/loading/Pending';
import { Groups } from './Groups';

/** The three levels of categories: the first in a column, the other two beside it. */
export function Category() {
  const top = useLoad(() => api.findAllFrontCategoryList({ level: CategoryLevelEnum.FIRST }), []);
  const firsts = top.value ?? [];
  // A tap loads even when the category is selected already, so that it can retry a failure.
  const [tap, setTap] = useState<{ id: number }>();
  const selected = firsts.find(({ id }) => id === tap?.id) ?? firsts[0];
  const groups = useLoad(
    async () => selected && { first: selected, below: await api.findAllFrontCategoryList({ rid: selected.id }) },
    [selected?.id, tap],
  );
  // The displayed groups stay until the next ones are there.
  const [shown, setShown] = useState(groups.value);
  if (groups.value && groups.value !== shown) setShown(groups.value);
  const awaited = selected ? groups : top;

  return (
    <View style={styles.page}>
      <View style={styles.search}>
        <SearchEntry placeholder="搜索商品、品牌 " onPress={() => NavigationService.push('ProductSearch')} />
      </View>
      <View style={styles.columns}>
        <ScrollView style={styles.firsts} showsVerticalScrollIndicator={false}>
          {firsts.map((first) => (
            <First
              key={first.id}
              first={first}
              selected={first === selected}
              onPress={() => setTap({ id: first.id })}
            />
          ))}
        </ScrollView>
        {shown ? (
          <Groups {...shown} />
        ) : (
          <View style={styles.rest}>
            <Pending {...awaited} />
          </View>
        )}
      </View>
    </View>
  );
}

function First({ first, selected, onPress }: { first: FrontCategory; selected: boolean; onPress: () => void }) {
  return (
    <PlainTouchable
      role="tab"
      aria-selected={selected}
      style={[styles.first, selected && styles.selected]}
      onPress={onPress}
    >
      {selected && <View style={styles.mark} />}
      <Text style={selected ? styles.selectedTitle : styles.title} numberOfLines={2}>
        {first.title}
      </Text>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  search: { flexDirection: 'row', paddingHorizontal: 12, paddingVertical: 8 },
  columns: { flex: 1, flexDirection: 'row' },
  rest: { flex: 1 },
  firsts: { flexGrow: 0, width: 100, backgroundColor: '#f9f9f9' },
  first: { minHeight: 52, paddingHorizontal: 8, justifyContent: 'center', backgroundColor: '#F6F7F8' },
  selected: { backgroundColor: colors.surface },
  mark: { position: 'absolute', left: 0, width: 4, height: 21, backgroundColor: '#333333' },
  title: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: colors.textHint },
  selectedTitle: { fontSize: 15, lineHeight: 20, fontWeight: '500', textAlign: 'center', color: palette.text },
});
