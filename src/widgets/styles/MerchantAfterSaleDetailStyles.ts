import { palette } from '@/shell/palette';
import { flatSheet } from './flatSheet';

/** The page of an after-sale request, for the merchant and for the operator. */
export const MerchantAfterSaleDetailStyles = flatSheet({
  page: { flex: 1, backgroundColor: '#f2f3f3' },
  /** A `Card` that holds `OrderRows`. */
  rows: { paddingHorizontal: 12, paddingVertical: 8 },
  /** Whose goods they are: a small round picture and a name. */
  owner: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  avatar: { width: 20, height: 20, borderRadius: 10, backgroundColor: palette.bgContent },
  name: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '500' },
  /** The rows under the goods. */
  divided: { marginTop: 4, paddingTop: 4, borderTopWidth: 1, borderColor: palette.border },
});
