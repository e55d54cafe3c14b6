import { palette } from '@/shell/palette';
import { flatSheet } from './flatSheet';

/** An order's page: of the merchant, and of the buyer of a shop's service. */
export const MerchantOrderDetailStyles = flatSheet({
  page: { flex: 1, backgroundColor: palette.bgColor },
  card: { marginHorizontal: 12, marginTop: 12, padding: 16, borderRadius: 10, backgroundColor: '#fff' },

  statusHead: { flexDirection: 'row', alignItems: 'center', padding: 24, gap: 12 },
  statusImage: { width: 32, height: 32 },
  statusText: { fontSize: 20, lineHeight: 28, fontWeight: '600' },

  sku: { flexDirection: 'row', paddingVertical: 8 },
  skuImage: { width: 80, height: 80, marginRight: 12, borderRadius: 6, backgroundColor: palette.bgContent },
  skuBody: { flex: 1 },
  skuName: { fontSize: 14, lineHeight: 20 },
  skuSpec: { marginTop: 4, fontSize: 12, lineHeight: 16, color: palette.textLight },
  skuBottom: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 'auto' },
  skuCount: { fontSize: 12, color: palette.textLight },

  codeBox: { alignItems: 'center', paddingVertical: 24 },
  codeText: { marginTop: 12, fontSize: 14, lineHeight: 20, color: palette.textLight },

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

  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 36 },
  rowLabel: { fontSize: 14, color: palette.textLight },
  rowValue: { fontSize: 14 },
  total: { borderTopWidth: 1, borderColor: palette.border },

  buttons: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    backgroundColor: '#fff',
  },
  button: {
    height: 40,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: '#dddddd',
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: { fontSize: 14 },

  popup: { padding: 16 },
  popupTitle: { marginBottom: 16, fontSize: 16, lineHeight: 24, fontWeight: '600', textAlign: 'center' },
  /** The latest step of the courier's trace, and the earlier ones. */
  stepActive: { fontWeight: '500', color: '#333333' },
  stepLight: { color: '#9E9E9E' },
});
