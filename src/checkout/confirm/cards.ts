import { StyleSheet } from 'react-native';
import { palette } from '@/shell/palette';

/** The rows and texts in the cards of the checkout. */
export const cards = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  line: { borderTopWidth: 1, borderColor: palette.border },
  label: { fontSize: 14, lineHeight: 20 },
  hint: { flexShrink: 1, fontSize: 12, lineHeight: 18, color: palette.textLight },
});
