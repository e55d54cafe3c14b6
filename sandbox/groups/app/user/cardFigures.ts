/*
 * Answers the user's questions about card flows: the count and sum, the flows of a month, and the
 * sums ranked by trade type. All three start from flowsOf, which keeps the rows of the calling
 * user with exactly the asked type.
 */
import { ledgers } from '@/shell/api/app/user/ledgers';
import { parseTime } from '@/widgets/data/time';
import { DetailTime } from '@/widgets/enums';
import { answer } from '../../../endpoints';
import type { User } from '../../../world/account/accountRecord';
import { cardFlows } from '../../../world/wallet/balance';
import { within } from '../../../world/periods';
import { sumOf } from '../../../world/sums';

const flowsOf = (user: User, type: number) =>
  cardFlows().filter((flow) => flow.userId === user.id && flow.type === type);

export const userCardFigures = answer(ledgers, {
  getCardFlowStatistics({ type }, { user }) {
    const flows = flowsOf(user, type);
    return { totalStatisticsVO: { count: flows.length, total: sumOf(flows) } };
  },
  // flowsOf compares the type strictly, so it is made a number first; the text '1' would match no
  // flow.
  getCardFlowCurrentMonth: ({ type }, { user }) => flowsOf(user, Number(type)).filter(within(DetailTime.MONTH_DETAIL)),
  getCardFlowRecordRank({ type, date, timeType = DetailTime.ALL }, { user }) {
    const all = flowsOf(user, type);
    // ALL skips the period test, so the date then plays no part.
    const flows = timeType === DetailTime.ALL ? all : all.filter(within(timeType, parseTime(date)?.getTime()));
    // The Set gives one row for each trade type: flows of 5 and 7 under one and 20 under another
    // come out as 20, then 12.
    return [...new Set(flows.map(({ tradeType }) => tradeType))]
      .map((tradeType) => ({ tradeType, amount: sumOf(flows.filter((flow) => flow.tradeType === tradeType)) }))
      .sort((a, b) => b.amount - a.amount);
  },
});
