import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { flatSheet } from '@/widgets/styles/flatSheet';

/** The cards of the order lists, of goods and of services alike. */
export const OrderListStyles = flatSheet({
  card: {
    marginHorizontal: 12,
    marginBottom: 12,
    paddingHorizontal: 12,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 8,
    borderBottomRightRadius: 10,
    fontSize: 10,
    lineHeight: 20,
    color: colors.inverse,
  },
  time: { fontSize: 12, lineHeight: 18, textAlign: 'right', color: palette.textLight },
  head: { paddingVertical: 12, gap: 8 },
  shop: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shopName: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold' },
  status: { fontSize: 14, lineHeight: 20, color: palette.primaryText },
  totals: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'flex-end', gap: 4, paddingTop: 8 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: 8, paddingVertical: 4 },
});
