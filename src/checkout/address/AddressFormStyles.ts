import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { flatSheet } from '@/widgets/styles/flatSheet';

/** The forms and cards of addresses and invoices. */
export const AddressFormStyles = flatSheet({
  itemWrap: { borderRadius: 10, overflow: 'hidden', backgroundColor: colors.surface },
  checkText: { fontSize: 14, lineHeight: 40 },
  tag: {
    minWidth: 40,
    paddingHorizontal: 12,
    borderRadius: 6,
    overflow: 'hidden',
    fontSize: 14,
    lineHeight: 28,
    textAlign: 'center',
    color: palette.info,
    backgroundColor: palette.bgContent,
  },
  selectTag: { color: colors.inverse, backgroundColor: palette.primary },
});
