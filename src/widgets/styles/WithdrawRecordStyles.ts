import { palette } from '@/shell/palette';
import { flatSheet } from './flatSheet';

/** The head of the lists of withdrawals, and the card with a record's details. The rows are those of every ledger. */
export const WithdrawRecordStyles = flatSheet({
  header: { backgroundColor: palette.bgColor },
  totals: { alignItems: 'center', gap: 4, paddingVertical: 24 },
  count: { fontSize: 14, lineHeight: 20, color: palette.textLight },
  sum: { fontSize: 28, lineHeight: 36, fontWeight: '600', fontVariant: ['tabular-nums'] },

  modalWrap: { maxHeight: '85%', borderRadius: 10 },
  modalRows: { paddingHorizontal: 24, paddingTop: 16 },
  modalButton: { margin: 16, flexShrink: 0 },
});
