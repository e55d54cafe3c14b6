import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { flatSheet } from './flatSheet';

export const ChipTabsStyles = flatSheet({
  myTab: { flexDirection: 'row' },
  tabBox: {
    minWidth: 60,
    height: 32,
    paddingHorizontal: 16,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  tab: { fontSize: 14, color: colors.textSecondary },
  active: { fontSize: 14, color: palette.primary, fontWeight: '500' },
});
