import { palette } from '@/shell/palette';
import { flatSheet } from './flatSheet';

/** An order's page: of the merchant, and of the buyer of a shop's service. */
export const MerchantOrderDetailStyles = flatSheet({
  page: { flex: 1, backgroundColor: palette.bgColor },
  skuCount: { fontSize: 12, color: palette.textLight },
  codeBox: { alignItems: 'center', paddingVertical: 24 },

  /** The hint about shipping. */
  tip: {
    flexDirection: 'row',
    alignItems: 'center',
    flexWrap: 'wrap',
    marginHorizontal: 12,
    marginTop: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: '#FFC300',
    borderRadius: 6,
    backgroundColor: 'rgba(255, 195, 0, 0.08)',
  },
  tipText: { fontSize: 12, lineHeight: 20 },

  rowLabel: { fontSize: 14, color: palette.textLight },
  rowValue: { fontSize: 14 },

  /** The latest step of the courier's trace, and the earlier ones. */
  stepActive: { fontWeight: '500', color: palette.text },
  stepLight: { color: palette.textLight },
});
