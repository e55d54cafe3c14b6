import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { flatSheet } from './flatSheet';

const ACCENT = '#07C160';

/** The lists of what came into a balance and what left it. */
export const BalanceFlowStyles = flatSheet({
  header: { backgroundColor: '#EEEEEE' },
  totals: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, paddingHorizontal: 16, paddingBottom: 12 },
  totalText: { fontSize: 14, lineHeight: 20, color: colors.textSecondary, fontVariant: ['tabular-nums'] },

  /** The choice of trade types. */
  typeButton: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    height: 40,
    paddingHorizontal: 16,
  },
  typeText: { fontSize: 14 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 12, paddingBottom: 24 },
  chipBox: { width: '50%', padding: 4 },
  chip: { height: 40, borderRadius: 6, alignItems: 'center', justifyContent: 'center', backgroundColor: '#EEEEEE' },
  chipText: { fontSize: 14, color: '#ABAAB0' },
  chipActive: { backgroundColor: ACCENT },
  chipActiveText: { color: colors.inverse },

  flow: {
    flexDirection: 'row',
    gap: 16,
    paddingVertical: 16,
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: palette.border,
  },
  flowLeft: { flex: 1, gap: 4 },
  flowTitle: { fontSize: 14, lineHeight: 20 },
  flowRemark: { maxWidth: 200, fontSize: 12, lineHeight: 16, color: colors.textSecondary },
  flowTime: { fontSize: 12, lineHeight: 16, color: palette.textLight },
  flowRight: { alignItems: 'flex-end', gap: 4 },
  amount: { fontSize: 16, lineHeight: 20, fontWeight: '600', fontVariant: ['tabular-nums'] },
  income: { color: '#EFB023' },
  spending: { color: ACCENT },
  flowBalance: { fontSize: 12, lineHeight: 16, color: palette.textLight, fontVariant: ['tabular-nums'] },
});
