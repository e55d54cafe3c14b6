import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { flatSheet } from './flatSheet';

/** The invitation sheet, and the cards of an income that grows by invitations. */
export const InviteShareSheetStyles = flatSheet({
  // Taps beside the poster reach the backdrop.
  page: { height: '100%', backgroundColor: 'transparent', pointerEvents: 'box-none' },
  // Gives way on low screens, so that the strip doesn't cover the poster.
  top: { height: 80, flexShrink: 1, pointerEvents: 'none' },
  strip: {
    marginTop: 'auto',
    paddingTop: 16,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.surface,
  },
  head: { textAlign: 'center', fontSize: 16, lineHeight: 24, fontWeight: '500' },
  ways: { flexDirection: 'row', justifyContent: 'space-around', marginTop: 16 },
  way: { width: '25%', alignItems: 'center', gap: 8 },
  icon: { width: 45, height: 45 },

  // The balance, with the way to the user's code at its edge
  incomeCard: { margin: 12, padding: 16, borderRadius: 10 },
  incomeLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  incomeText: { fontSize: 14, lineHeight: 20, color: colors.inverse },
  incomeAmount: {
    flexShrink: 1,
    marginVertical: 8,
    fontSize: 28,
    lineHeight: 40,
    fontWeight: '600',
    color: colors.inverse,
  },
  incomeAmountLong: { fontSize: 22 },
  incomeUnit: { fontSize: 16, color: colors.inverse },
  qrTab: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    marginRight: -16,
    paddingHorizontal: 12,
    gap: 4,
    borderTopLeftRadius: 20,
    borderBottomLeftRadius: 20,
    backgroundColor: colors.surface,
  },
  qrTabOnWhite: { backgroundColor: '#FFE7CF' },
  qrIcon: { width: 16, height: 16 },
  qrText: { fontSize: 14, fontWeight: '500', color: palette.primaryText },

  // The revenue table. Its keys are fixed, though nothing reads `revenueWrap`.
  revenueWrap: { marginHorizontal: 12, borderRadius: 10, backgroundColor: colors.surface },
  revenueHead: { flexDirection: 'row', borderBottomWidth: 1, borderColor: palette.border },
  revenueHeadText: {
    flex: 1,
    fontSize: 14,
    fontWeight: '500',
    lineHeight: 40,
    textAlign: 'center',
    color: palette.text,
  },
});
