import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { flatSheet } from '@/widgets/styles/flatSheet';

/** The rows of flash sales, bargains and services: a picture, texts beside it, the price and a pill below these. */
export const DealStyles = flatSheet({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 12 },
  picture: { width: 100, height: 100, borderRadius: 6, backgroundColor: palette.bgContent },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '500' },
  light: { lineHeight: 18, color: palette.textLight },
  struck: { color: palette.textLight, textDecorationLine: 'line-through' },
  tag: {
    flexShrink: 0,
    paddingHorizontal: 4,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    color: colors.inverse,
    backgroundColor: palette.primaryText,
  },
  bottom: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 4, marginTop: 'auto' },
  prices: { flexShrink: 1, color: palette.primaryText },
  /** A long price takes a line of its own. */
  wrapping: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 2 },
  /** Looks like a button, but the whole row takes the tap. */
  pill: {
    flexShrink: 0,
    paddingHorizontal: 12,
    borderRadius: 15,
    overflow: 'hidden',
    lineHeight: 30,
    fontWeight: '500',
    textAlign: 'center',
    color: colors.inverse,
    backgroundColor: palette.primaryText,
  },
});
