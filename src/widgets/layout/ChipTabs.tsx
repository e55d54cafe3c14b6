import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { ChipTabsStyles } from '../styles/ChipTabsStyles';

interface Props<Item> {
  list: readonly Item[];
  /** The `value` of the active chip; compared as it is, a string never equals a number. */
  active?: unknown;
  /** Without it the chips take no taps. */
  onChange?: (item: Item) => void;
}

export function ChipTabs<Item extends { label: string; value: unknown }>({ list, active, onChange }: Props<Item>) {
  return (
    <View style={ChipTabsStyles.myTab}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.scroller}
        contentContainerStyle={styles.row}
      >
        {list.map((item) => {
          const on = item.value === active;
          return (
            <PlainTouchable
              key={String(item.value)}
              role="tab"
              aria-selected={on}
              style={styles.touch}
              onPress={onChange && (() => onChange(item))}
            >
              <View style={[ChipTabsStyles.tabBox, on ? styles.tint : styles.plain]}>
                <Text style={on ? ChipTabsStyles.active : ChipTabsStyles.tab}>{item.label}</Text>
              </View>
            </PlainTouchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  scroller: { marginTop: 16 },
  row: { paddingHorizontal: 12, gap: 8 },
  // The chip is lower than a finger needs.
  touch: { paddingBottom: 8 },
  tint: { backgroundColor: 'rgba(251, 109, 109, 0.1)' },
  plain: { backgroundColor: '#f9f9f9' },
});
