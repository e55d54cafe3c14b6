import { lineOf } from '@/membership/levels';
import { parseTime } from '@/widgets/data/time';
import { Regional, UserLevelEnum } from '@/widgets/enums';
import { Refusal } from '../../endpoints';
import { clock, timeText } from '../../state';
import type { User } from '../account/accountRecord';
import { userOfPhone } from '../account/accounts';
import { identityOf } from '../account/people';
import { levelPackages } from '../catalogue/productRecord';
import { payInviter } from './team';

const lineFields = [
  { line: Regional.VIP, held: 'memberLevel', until: 'memberExpireTime' },
  { line: Regional.PARTNER, held: 'partnerLevel', until: 'partnerExpireTime' },
] as const;

/** Never lowers a level. The years follow on the time that is left of the line. */
function raiseLevel(user: User, level: number, years: number) {
  // What follows from the overall level is written down before that changes.
  const identity = identityOf(user);
  const fields = lineFields.find(({ line }) => line === lineOf(level));
  if (fields) {
    const end = new Date(Math.max(clock.now(), parseTime(identity[fields.until])?.getTime() ?? 0));
    end.setFullYear(end.getFullYear() + (identity[fields.held] ? years : Math.max(years, 1)));
    identity[fields.until] = timeText(end.getTime());
    identity[fields.held] = Math.max(identity[fields.held], level);
  }
  user.identity = identity;
  user.level = Math.max(user.level ?? 0, level);
}

/** Gives the buyer the levels of the packages among the paid lines, a year for each piece. */
export function grantLevels(buyer: User, lines: { spuId: number; count: number }[]) {
  const levels = {
    [levelPackages.memberSpuId]: UserLevelEnum.MEMBER_L1,
    [levelPackages.partnerSpuId]: UserLevelEnum.PARTNER_L1,
    [levelPackages.shareholderSpuId]: UserLevelEnum.SHAREHOLDER_L1,
  };
  for (const { spuId, count } of lines) {
    const level = levels[spuId];
    if (!level) continue;
    raiseLevel(buyer, level, count);
    for (let piece = 0; piece < count; piece++) payInviter(buyer, lineOf(level));
  }
}

/** A level is never taken back, and the inviter has had their share: so the money for a package stays too. */
export function refuseLevelRefund(lines: { spuId: number }[]) {
  if (lines.some(({ spuId }) => Object.values(levelPackages).includes(spuId)))
    throw new Refusal('礼包权益已生效，不支持退款');
}

export const levelHandles = {
  /** Promotes a user to a level that no package gives. */
  raiseLevel({ phone, level }: { phone: string; level: number }) {
    const user = userOfPhone(phone);
    if (!user) throw new Refusal('用户不存在');
    raiseLevel(user, level, 0);
  },
};
