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
    backgroundColor: '#fff',
  },
  head: { textAlign: 'center', fontSize: 16, lineHeight: 24, fontWeight: '500' },
  ways: { flexDirection: 'row', justifyContent: 'space-around', marginTop: 16 },
  way: { width: '25%', alignItems: 'center', gap: 8 },
  icon: { width: 45, height: 45 },

  // The balance, with the way to the user's code at its edge
  incomeCard: { margin: 12, padding: 16, borderRadius: 10, backgroundColor: 'rgba(255, 255, 255, 0.24)' },
  incomeText: { fontSize: 14, lineHeight: 20, color: '#fff' },
  incomeAmount: { marginVertical: 8, fontSize: 20, lineHeight: 28, fontWeight: '600', color: '#fff' },
  qrTab: {
    position: 'absolute',
    top: 16,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    paddingHorizontal: 12,
    gap: 4,
    borderTopLeftRadius: 20,
    borderBottomLeftRadius: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.24)',
  },
  summary: { flexDirection: 'row', marginTop: 8 },
  half: { flex: 1, alignItems: 'center' },

  revenueWrap: { marginHorizontal: 12, borderRadius: 10, backgroundColor: '#fff' },
  revenueHead: { flexDirection: 'row', borderBottomWidth: 1, borderColor: palette.border },
  revenueHeadText: { flex: 1, fontSize: 14, fontWeight: '500', lineHeight: 40, textAlign: 'center', color: '#333333' },
  revenueItem: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  revenueItemText: { flex: 1, fontSize: 12, lineHeight: 18, textAlign: 'center' },
});
