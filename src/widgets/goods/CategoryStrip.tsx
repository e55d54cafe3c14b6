import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { IconButton } from '../buttons/IconButton';
import { caretDownIcon } from '../icons/caret-down';
import type { IconShape } from '../icons/Icon';
import { TopTabStrip } from '../layout/TopTabStrip';
import { CategorySheet, type CategoryChoice } from './CategorySheet';

interface Props extends CategoryChoice {
  /** Marks the chosen one by a dark title alone, without colour and underline. */
  quiet?: boolean;
  icon?: IconShape;
  /** For a screen that opens the sheet from elsewhere too, and so holds its own `CategorySheet`. */
  onMore?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The categories of a mall in a line that scrolls; the arrow at its end shows them all in a sheet. */
export function CategoryStrip({ quiet = false, icon = caretDownIcon, onMore, style, ...choice }: Props) {
  const { categories, active, onChange } = choice;
  const [open, setOpen] = useState(false);
  return (
    <View style={[styles.row, style]}>
      {categories.length > 0 && (
        <>
          <View style={styles.strip}>
            <TopTabStrip
              scrollEnabled
              tabs={categories}
              index={categories.findIndex(({ id }) => id === active)}
              onIndexChange={(_, category) => onChange(category)}
              {...(quiet && { focusedColor: palette.text, indicatorColor: 'transparent' })}
            />
          </View>
          <IconButton
            icon={icon}
            size={16}
            color={palette.text}
            aria-label="展开分类"
            style={styles.more}
            onPress={onMore ?? (() => setOpen(true))}
          />
        </>
      )}
      <CategorySheet {...choice} visible={open} close={() => setOpen(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Keeps its height while the categories load, so that the page doesn't jump.
  row: { flexDirection: 'row', alignItems: 'center', height: 44, backgroundColor: colors.surface },
  strip: { flex: 1 },
  more: { width: '15%' },
});
