/*
 * Runs the nine-cell lottery: shows it, draws a prize, lists the draws and lets a winner claim by
 * giving an address. A claim names the draw record, and the coin order can then be read by its
 * owner.
 */
import { lottery as endpoints } from '@/shell/api/app/lottery';
import { CoinProductTypeEnum } from '@/widgets/enums';
import { answer, paged, Refusal } from '../../endpoints';
import { findCoinOrder } from '../../world/rewards/coinOrders';
import { claimPrize, drawPrize, drawsOf, nineCells } from '../../world/rewards/lottery';

export const lottery = answer(endpoints, {
  // Any other type answers null. The count is the number of draws the visitor has made, or 0
  // without a visitor.
  getLotteryByType: ({ type }, { visitor }) =>
    Number(type) === CoinProductTypeEnum.NINE_LOTTERY
      ? { lottery: nineCells(), count: visitor ? drawsOf(visitor.id).length : 0 }
      : null,
  createLotteryRecord({ lotteryId }, { user }) {
    if (lotteryId !== nineCells().id) throw new Refusal('暂无活动');
    return drawPrize(user);
  },
  getLotteryRecordPage: (page, { user }) => paged(drawsOf(user.id), page),
  createCoinOrderWithAddress: ({ lotteryRecordId, addressId }, { user }) =>
    claimPrize(user.id, Number(lotteryRecordId), addressId),
  getCoinOrderDetail: ({ id }, { user }) => findCoinOrder(id, user.id),
});
