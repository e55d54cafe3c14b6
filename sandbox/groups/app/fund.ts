import { fund as endpoints } from '@/shell/api/app/fund';
import { formatTime, parseTime } from '@/widgets/data/time';
import { DetailTime } from '@/widgets/enums';
import { answer, paged, Refusal } from '../../endpoints';
import { newId } from '../../part';
import { sumOf } from '../../world/commission';
import { bankAccounts } from '../../world/withdrawalRecord';
import { withdraw, withdrawalsOf } from '../../world/withdrawals';

function mondayOf(time: string) {
  const day = parseTime(time);
  day?.setDate(day.getDate() - ((day.getDay() + 6) % 7));
  return day;
}

/** Times of the same period have the same name. */
const periodNames: Record<number, (time: string) => string> = {
  [DetailTime.DAY_DETAIL]: (time) => formatTime(time, 'yyyy-M-d'),
  [DetailTime.WEEK_DETAIL]: (time) => formatTime(mondayOf(time), 'yyyy-M-d'),
  [DetailTime.MONTH_DETAIL]: (time) => formatTime(time, 'yyyy-M'),
  [DetailTime.YEAR_DETAIL]: (time) => formatTime(time, 'yyyy'),
};

export const fund = answer(endpoints, {
  getBankAccount: (_, { user }) => bankAccounts().get(user.id) ?? null,
  editBankAccount({ id, name, account, bank, openBank }, { user }) {
    const stored = bankAccounts().get(user.id);
    if (id !== stored?.id) throw new Refusal(stored ? '已绑定银行卡' : '银行卡不存在');
    if (!name || !account || !bank || !openBank) throw new Refusal('请填写完整的银行卡信息');
    bankAccounts().set(user.id, { id: id ?? newId(), name, account, bank, openBank });
    return null;
  },
  withdrawToAccount(request, { user }) {
    withdraw(user, request.withdraw);
    return null;
  },
  getWithdrawPage({ date, timeType = DetailTime.ALL, ...page }, { user }) {
    const period = periodNames[timeType];
    const rows = withdrawalsOf(user.id).filter(({ createdAt }) => !period || period(createdAt) === period(date));
    const amountTotal = sumOf(rows);
    return paged(
      rows.map((row) => ({ ...row, amountTotal })),
      page,
    );
  },
});
