import { palette } from '@/shell/palette';
import { flatSheet } from './flatSheet';

const GREEN = '#07C160';

/** The lists of what came into a balance and what left it. */
export const BalanceFlowStyles = flatSheet({
  header: { paddingHorizontal: 16, paddingBottom: 12, backgroundColor: '#fff' },
  headerRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  totals: { flexDirection: 'row', gap: 16 },
  totalText: { fontSize: 12, lineHeight: 16, color: palette.textLight },

  /** The choice of trade types. */
  typeButton: { flexDirection: 'row', alignItems: 'center', height: 40, gap: 4 },
  typeText: { fontSize: 14 },
  menu: { padding: 16 },
  menuTitle: { marginBottom: 16, fontSize: 16, lineHeight: 24, fontWeight: '600' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    width: '31%',
    height: 40,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#EEEEEE',
  },
  chipText: { fontSize: 14, color: '#ABAAB0' },
  chipActive: { backgroundColor: GREEN },
  chipActiveText: { color: '#fff' },

  flow: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: 16,
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: palette.border,
  },
  flowTitle: { fontSize: 14, lineHeight: 20 },
  flowTime: { marginTop: 4, fontSize: 12, lineHeight: 16, color: palette.textLight },
  flowRight: { alignItems: 'flex-end' },
  income: { fontSize: 16, lineHeight: 20, fontWeight: '600', color: '#EFB023' },
  spending: { fontSize: 16, lineHeight: 20, fontWeight: '600', color: GREEN },
  flowBalance: { marginTop: 4, fontSize: 12, lineHeight: 16, color: palette.textLight },

  modalWrap: { padding: 24 },
  modalAmount: { marginBottom: 16, fontSize: 20, lineHeight: 28, fontWeight: '600', textAlign: 'center' },
});
