import { StyleSheet } from 'react-native';
import { palette } from '@/shell/palette';

/** The cards of draws and of points orders. */
export const orderCardStyles = StyleSheet.create({
  page: { backgroundColor: palette.bgColor },
  between: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  status: { flexShrink: 0, fontSize: 14, color: palette.primary },
  goods: { flexDirection: 'row', gap: 12, marginTop: 12 },
  picture: { borderRadius: 8, backgroundColor: palette.bgContent },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 14, lineHeight: 20 },
  light: { lineHeight: 18, color: palette.textLight },
});
