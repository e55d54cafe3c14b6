import { ScrollView, StyleSheet } from 'react-native';
import type { Id } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { BottomSheet } from '../popups/BottomSheet';

export interface Category {
  /** null stands for all of them. */
  id: Id | null;
  title: string;
}
export interface CategoryChoice {
  categories: Category[];
  active: Category['id'];
  onChange: (category: Category) => void;
}

interface Props extends CategoryChoice {
  visible: boolean;
  close: () => void;
}

/** All categories at a glance. A choice closes it. */
export function CategorySheet({ categories, active, onChange, visible, close }: Props) {
  return (
    <BottomSheet visible={visible} close={close} style={styles.sheet}>
      <ScrollView contentContainerStyle={styles.chips}>
        {categories.map((category) => {
          const on = category.id === active;
          return (
            <PlainTouchable
              key={String(category.id)}
              role="radio"
              aria-checked={on}
              style={[styles.chip, on && styles.chosen]}
              onPress={() => {
                close();
                onChange(category);
              }}
            >
              <Text style={{ color: on ? ORANGE : colors.textSecondary }} numberOfLines={1}>
                {category.title}
              </Text>
            </PlainTouchable>
          );
        })}
      </ScrollView>
    </BottomSheet>
  );
}

const ORANGE = '#fe733b';
const styles = StyleSheet.create({
  sheet: { maxHeight: '35%' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 12, paddingTop: 24, paddingBottom: 40 },
  chip: {
    minWidth: 80,
    maxWidth: '100%',
    height: 40,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#eee',
    borderRadius: 20,
    backgroundColor: '#eee',
  },
  chosen: { borderColor: ORANGE, backgroundColor: colors.surface },
});
