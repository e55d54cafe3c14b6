import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { flatSheet } from './flatSheet';

/** The forms that take money out of a balance: a block of rows above the white panel with the amount. */
export const WithdrawFormStyles = flatSheet({
  bankCard: { flexGrow: 1 },
  cardInfo: { paddingHorizontal: 24, paddingTop: 8 },
  bankItem: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  bankLeft: { flex: 1, fontSize: 14, fontWeight: '600' },
  bankRight: { fontSize: 14, color: colors.textSecondary, fontVariant: ['tabular-nums'] },

  withdrawal: {
    flexGrow: 1,
    marginTop: 12,
    padding: 24,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.surface,
  },
  head: { flexDirection: 'row', gap: 12 },
  title: { fontSize: 16, lineHeight: 20, fontWeight: '500' },
  amount: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 12,
    borderBottomWidth: 1,
    borderColor: palette.border,
  },
  unit: { fontSize: 28, fontWeight: 'bold' },
  input: { flex: 1, minWidth: 0, height: 64, padding: 0, fontSize: 40, fontWeight: 'bold' },
  remind: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  remindText: { fontSize: 14, lineHeight: 44, color: palette.textLight },
  withdrawalAll: { fontSize: 14, lineHeight: 44, color: palette.walletPrimary },
  btn: { height: 44, marginTop: 32, borderRadius: 22 },
});
