import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { flatSheet } from './flatSheet';

/** A shop's particulars, as its own people and the operators see them. */
export const ShopInfoStyles = flatSheet({
  minePage: { flex: 1, backgroundColor: palette.bgColor },
  listBox: {
    marginHorizontal: 12,
    marginTop: 12,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: colors.surface,
  },
  listBoxWrap: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 56, paddingVertical: 8 },
  borderBottom: { borderBottomWidth: 1, borderColor: palette.border },
  listText: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  listImage: { width: 24, height: 24 },
  listLabel: { fontSize: 15, lineHeight: 22 },
  value: { flexShrink: 1, fontSize: 14, lineHeight: 20, textAlign: 'right', color: palette.info },
  shopName: { width: 100 },
  logo: { width: 45, height: 45, borderRadius: 23, backgroundColor: palette.bgContent },
  myIcon: { marginRight: -4 },
});
