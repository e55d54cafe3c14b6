/*
 * Keeps one bank account per user, takes withdrawals and lists them by period. The accounts sit in
 * a map keyed by user id, so saving again replaces the former entry.
 */
import { fund as endpoints } from '@/shell/api/app/fund';
import { parseTime } from '@/widgets/data/time';
import { DetailTime } from '@/widgets/enums';
import { answer, paged, Refusal } from '../../endpoints';
import { newId } from '../../state';
import { within } from '../../world/periods';
import { sumOf } from '../../world/sums';
import { bankAccounts } from '../../world/wallet/withdrawalRecord';
import { withdraw, withdrawalsOf } from '../../world/wallet/withdrawals';

export const fund = answer(endpoints, {
  getBankAccount: (_, { user }) => bankAccounts().get(user.id) ?? null,
  editBankAccount({ id, name, account, bank, openBank }, { user }) {
    const stored = bankAccounts().get(user.id);
    // The given id must match the stored one. Both are undefined on a first save, which passes;
    // leaving out the id when an account exists is refused as already bound, and giving one when
    // none exists is refused as not found.
    if (id !== stored?.id) throw new Refusal(stored ? '已绑定银行卡' : '银行卡不存在');
    if (!name || !account || !bank || !openBank) throw new Refusal('请填写完整的银行卡信息');
    // A new id is made on the first save only; later edits keep theirs.
    bankAccounts().set(user.id, { id: id ?? newId(), name, account, bank, openBank });
    return null;
  },
  withdrawToAccount(request, { user }) {
    withdraw(user, request.withdraw);
    return null;
  },
  getWithdrawPage({ date, timeType = DetailTime.ALL, ...page }, { user }) {
    const all = withdrawalsOf(user.id);
    const rows = timeType === DetailTime.ALL ? all : all.filter(within(timeType, parseTime(date)?.getTime()));
    // The total covers the whole chosen period, not one page, and is repeated on each row. Three
    // rows of 10, 20 and 30 would each carry the sum of 60.
    const amountTotal = sumOf(rows);
    return paged(
      rows.map((row) => ({ ...row, amountTotal })),
      page,
    );
  },
});
