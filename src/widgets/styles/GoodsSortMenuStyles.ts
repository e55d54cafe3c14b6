import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { flatSheet } from './flatSheet';

export const GoodsSortMenuStyles = flatSheet({
  bar: { flexDirection: 'row', height: 44, backgroundColor: colors.surface },
  item: { width: '25%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  active: { fontSize: 14, color: palette.primaryText },
});
