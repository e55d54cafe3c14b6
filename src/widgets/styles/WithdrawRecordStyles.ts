import { palette } from '@/shell/palette';
import { flatSheet } from './flatSheet';

/** The lists of withdrawals. */
export const WithdrawRecordStyles = flatSheet({
  header: { paddingHorizontal: 16, paddingBottom: 12, backgroundColor: '#fff' },
  totals: { fontSize: 12, lineHeight: 16, color: palette.textLight },

  record: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: 16,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderColor: palette.border,
  },
  recordTitle: { fontSize: 14, lineHeight: 20 },
  recordTime: { marginTop: 4, fontSize: 12, lineHeight: 16, color: palette.textLight },
  recordRight: { alignItems: 'flex-end' },
  recordStatus: { marginTop: 4, fontSize: 12, lineHeight: 16, color: palette.textLight },
  amount: { fontSize: 16, lineHeight: 20, fontWeight: '600', color: '#07C160' },

  modalWrap: { padding: 24 },
  modalAmount: { marginBottom: 16, fontSize: 20, lineHeight: 28, fontWeight: '600', textAlign: 'center' },
});
