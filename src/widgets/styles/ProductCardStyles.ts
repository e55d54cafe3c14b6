import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { flatSheet } from './flatSheet';

/** The cards of two-column product grids. */
export const ProductCardStyles = flatSheet({
  productList: { flex: 1 },
  item: { width: '50%', marginBottom: 10 },
  inner: {
    flexGrow: 1,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.surface,
  },
  image: { width: '100%', aspectRatio: 1, backgroundColor: palette.bgContent },
  title: { fontSize: 14, lineHeight: 20 },
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: 4,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    color: palette.primaryText,
    backgroundColor: 'rgba(255, 42, 65, 0.08)',
  },
  desc: { fontSize: 12, lineHeight: 18, color: '#D0B98D' },
  sales: { fontSize: 12, lineHeight: 16, color: palette.textLight },
  content: { padding: 8, paddingBottom: 12, gap: 4 },
  bottom: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  yuan: { fontSize: 10, fontWeight: 'bold', color: palette.primaryText },
  price: { fontSize: 16, fontWeight: 'bold', color: palette.primaryText },
  preTagWrapper: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  preTag: {
    paddingHorizontal: 4,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    color: colors.inverse,
    backgroundColor: palette.primaryText,
  },
  originalPrice: { flexShrink: 1, fontSize: 12, color: palette.textLight, textDecorationLine: 'line-through' },
  suffixTag: { fontSize: 10, lineHeight: 16, color: palette.textLight },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  comment: { fontSize: 12, lineHeight: 16, color: palette.textLight },
});
