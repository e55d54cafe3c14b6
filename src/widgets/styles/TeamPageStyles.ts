import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { flatSheet } from './flatSheet';

/** A page whose list is a table: its head ends the list's header, and its rows continue the white card. */
export const TeamPageStyles = flatSheet({
  pageBox: { flex: 1, backgroundColor: palette.bgColor },
  teamWrap: {
    marginHorizontal: 12,
    marginTop: 12,
    paddingHorizontal: 8,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: colors.surface,
  },
  revenueHead: { flexDirection: 'row', justifyContent: 'space-between' },
  revenueHeadText: { fontSize: 14, lineHeight: 40, textAlign: 'center' },
  revenueItem: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    marginHorizontal: 12,
    paddingHorizontal: 8,
    borderTopWidth: 1,
    borderColor: palette.border,
    backgroundColor: colors.surface,
  },
  lastItem: { borderBottomLeftRadius: 10, borderBottomRightRadius: 10 },
  revenueItemText: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: colors.textSecondary },
});
