/*
 * Follows an anchor's deposit from payment to refund. The deposit is kept in a map by user id and
 * the level on the user, so paying and refunding have to change both. A refund goes through two
 * steps: the anchor applies, then settleDeposit accepts or rejects.
 */
import type { AnchorDepositInfo } from '@/shell/api/app/anchor';
import { AnchorLevelEnum, RefundStatusEnum } from '@/widgets/enums';
import { Refusal } from '../../../endpoints';
import { newId, lazyState } from '../../../state';
import type { User } from '../../account/accountRecord';
import { accounts, userOfPhone } from '../../account/accounts';
import { prepay } from '../../checkout/payments';

const AMOUNT = 1000;
const { NOT_REFUND, APPLY_REFUND, FULL_REFUND, REJECT_REFUND } = RefundStatusEnum;

/**
 * The seeding filter and askForDeposit use this as a truth value, which relies on NOT_ANCHOR being
 * falsy.
 */
const levelOf = (user: User) => user.identity?.anchorLevel ?? AnchorLevelEnum.NOT_ANCHOR;
const setLevel = (user: User, anchorLevel: number) => void (user.identity = { ...user.identity, anchorLevel });
const paidDeposit = (id: number): AnchorDepositInfo => ({
  amount: AMOUNT,
  anchorDepositId: id,
  refundStatus: NOT_REFUND,
});

/** By user. Those who are anchors from the start have paid theirs. */
const deposits = lazyState(
  () =>
    new Map(
      accounts()
        .users.filter(levelOf)
        .map(({ id }) => [id, paidDeposit(id)]),
    ),
);

/**
 * The stored record overrides the defaults. After a refund it holds only a status, so the amount
 * shows as 0 and the id as null.
 */
export const depositOf = (user: User): AnchorDepositInfo => ({
  amount: 0,
  anchorDepositId: null,
  refundStatus: NOT_REFUND,
  ...deposits().get(user.id),
  anchorLevel: levelOf(user),
});

export function askForDeposit(user: User) {
  if (!user.secrets.idCard) throw new Refusal('请先完成实名认证');
  if (levelOf(user)) throw new Refusal('您已缴纳保证金');
  // Deposit and level are set together in the callback handed to prepay, not by this call
  // directly.
  return prepay(() => {
    deposits().set(user.id, paidDeposit(newId()));
    setLevel(user, AnchorLevelEnum.ONE);
  });
}

export function applyForRefund(user: User, depositId: number) {
  const deposit = deposits().get(user.id);
  // Without the first test, a missing id would equal the missing id of a user who has no deposit.
  if (!depositId || deposit?.anchorDepositId !== depositId) throw new Refusal('保证金记录不存在');
  if (deposit.refundStatus === APPLY_REFUND) throw new Refusal('退保申请正在处理中');
  deposit.refundStatus = APPLY_REFUND;
}

export const depositHandles = {
  /** The platform's answer to an anchor who wants the deposit back; false when none has asked. */
  settleDeposit({ phone, refunded }: { phone: string; refunded: boolean }) {
    const user = userOfPhone(phone);
    const deposit = user && deposits().get(user.id);
    if (!user || deposit?.refundStatus !== APPLY_REFUND) return false;
    // A rejected deposit keeps its id, so the anchor can apply again.
    deposits().set(user.id, refunded ? { refundStatus: FULL_REFUND } : { ...deposit, refundStatus: REJECT_REFUND });
    if (refunded) setLevel(user, AnchorLevelEnum.NOT_ANCHOR);
    return true;
  },
};
