import { StyleSheet } from 'react-native';
import { palette } from '@/shell/palette';

/** A style sheet that ends with the palette: whoever holds the sheet reads a colour from it by name. */
export const flatSheet = <Sheet extends StyleSheet.NamedStyles<Sheet>>(
  // No style may take a colour's name: the colour would win.
  styles: Sheet & StyleSheet.NamedStyles<unknown> & Partial<Record<keyof typeof palette, never>>,
) => ({ ...StyleSheet.create(styles), ...palette });
