/*
 * Manages applications for districts, from filing to decision, and seeds the commission that the
 * captain earns from them. `applyFor` puts a waiting application at the front of a shared list,
 * and `decide` changes its status in place. Whether a district is taken is worked out from those
 * statuses each time. `partnersIn` does not use the applications: it places users by the last
 * digit of their id.
 */
import { lineOf } from '@/membership/levels';
import type { AreaApplyItem, AreaPartner } from '@/shell/api/app/user';
import { DecimalMath } from '@/shell/money';
import { AgentEnum, AreaLevelEnum, DetailType } from '@/widgets/enums';
import { Refusal } from '../../endpoints';
import { clock, daysAgo, newId, lazyState, timeText } from '../../state';
import { accounts } from '../account/accounts';
import { areasOf } from '../account/areas';
import { CAPTAIN } from '../account/crowd';
import { levelPrices } from '../catalogue/productRecord';
import { seedCommission } from '../wallet/commission';

export const AREA_PRICE = 9800;

export interface KeptApplication {
  id: number;
  userId: number;
  /** Codes of districts. */
  areas: number[];
  /** Code of `AgentEnum`. */
  status: number;
  time: number;
}

const [WEST_LAKE, BINJIANG, NANSHAN] = [330106, 330108, 440305];

/**
 * Rows must run from the newest to the oldest, as the list built from them is not sorted and
 * `passedOf` relies on its order.
 */
const demo: [userId: number, areas: number[], status: number, days: number][] = [
  [CAPTAIN, [330203, 330212], AgentEnum.WAIT_AUDIT, 1.2],
  [2, [440304], AgentEnum.PASS, 30.4],
  [CAPTAIN, [330402], AgentEnum.REFUSE, 36.7],
  [CAPTAIN, [WEST_LAKE, BINJIANG], AgentEnum.PASS, 140.3],
  ...[330102, 330105, 330109, 330110, 330111, 330112, 330113, 330114, 330122].map((area, at): (typeof demo)[number] => [
    CAPTAIN,
    [area],
    at % 3 ? AgentEnum.CANCEL : AgentEnum.REFUSE,
    150 + at * 9.1,
  ]),
];

/** The newest first. */
const areaApplications = lazyState(() =>
  demo.map(([userId, areas, status, days], at): KeptApplication => ({
    id: at + 1,
    userId,
    areas,
    status,
    time: daysAgo(days),
  })),
);

export const AREA_INCOMES: number[] = [DetailType.AREA_PARTNER_COMMISSION, DetailType.AREA_MEMBER_COMMISSION];

seedCommission(() =>
  Array.from({ length: 40 }, (_, at) => {
    // One income in five is from a partner, at positions 3, 8, 13 and so on, which makes 8 of the
    // 40.
    const [tradeType, orderAmount, remark] =
      at % 5 !== 3
        ? [DetailType.AREA_MEMBER_COMMISSION, levelPrices.member, '会员礼包']
        : [DetailType.AREA_PARTNER_COMMISSION, levelPrices.partner, '合伙人礼包'];
    const amount = DecimalMath.mul(orderAmount, 0.05);
    // The square widens the gaps as the incomes get older: position 10 lies 8.01 days back,
    // position 39 about 53.8.
    return { userId: CAPTAIN, tradeType, amount, orderAmount, remark, time: daysAgo(0.01 + at * 0.6 + at ** 2 / 50) };
  }),
);

/**
 * The last two digits of a code count within the city: 330106 belongs to 330100.
 */
const cityOf = (area: number) => area - (area % 100);
/**
 * An unknown code gives an empty string, which `applyFor` takes to mean that the district does not
 * exist.
 */
const nameIn = (level: number, parent: number, code: number) =>
  areasOf(level, parent).find(({ value }) => value === code)?.label ?? '';
export const districtName = (area: number) => nameIn(AreaLevelEnum.AREA, cityOf(area), area);
export const cityName = (area: number) => nameIn(AreaLevelEnum.CITY, area, cityOf(area));

/** A district is held from the application on, until that is refused or cancelled. */
export const takenDistricts = (city: number) =>
  areaApplications()
    .filter(({ status }) => status === AgentEnum.WAIT_AUDIT || status === AgentEnum.PASS)
    .flatMap(({ areas }) => areas.filter((area) => cityOf(area) === city));

/**
 * The filter makes a new array, so `passedOf` can reverse it without disturbing the shared list.
 * The applications in it are the stored ones.
 */
export const applicationsOf = (userId: number) => areaApplications().filter((one) => one.userId === userId);

/** The oldest first. */
export const passedOf = (userId: number) =>
  applicationsOf(userId)
    .filter(({ status }) => status === AgentEnum.PASS)
    .reverse();

export function applyFor(userId: number, items: AreaApplyItem[] = []) {
  // A district sent twice counts once, and codes sent as text become numbers for the comparisons
  // below.
  const areas = [...new Set(items.map(({ area }) => Number(area)))];
  if (!areas.length) throw new Refusal('请选择区域');
  // Every district is checked before anything is stored, so one refusal means that none is applied
  // for. 330106 is refused because a passed application holds it, while 330102 is free since its
  // application was refused.
  for (const area of areas) {
    if (!districtName(area)) throw new Refusal('区域不存在');
    if (takenDistricts(cityOf(area)).includes(area)) throw new Refusal(`${districtName(area)}已有主人`);
  }
  areaApplications().unshift({ id: newId(), userId, areas, status: AgentEnum.WAIT_AUDIT, time: clock.now() });
}

/**
 * With a user id only that user's applications are searched, so another's is reported as missing.
 * Without one, all are searched.
 */
export function findApplication(id: number | string, userId?: number) {
  const found = (userId ? applicationsOf(userId) : areaApplications()).find((one) => one.id === Number(id));
  if (!found) throw new Refusal('申请不存在');
  return found;
}

/**
 * Only a waiting application can be decided, and only once. Because the stored object itself
 * changes, a refusal frees its districts at once.
 */
export function decide(application: KeptApplication, status: number) {
  if (application.status !== AgentEnum.WAIT_AUDIT) throw new Refusal('该申请已处理');
  application.status = status;
}

/** Where the demo's people live, by the last digit of their id. */
const homes: Record<number, number> = { 1: WEST_LAKE, 4: WEST_LAKE, 7: BINJIANG, 8: NANSHAN };

/** Those with a level who live in these districts, the newest first. */
export const partnersIn = (areas: number[]): AreaPartner[] =>
  accounts()
    .users.filter(({ id, level, closed }) => id > CAPTAIN && level && !closed && areas.includes(homes[id % 10] ?? 0))
    .sort((a, b) => b.joinedAt - a.joinedAt)
    .map(({ id, nickname, level, joinedAt }) => ({
      id,
      partnerName: nickname,
      type: lineOf(level),
      createdAt: timeText(joinedAt),
    }));

/** What the platform's staff do with an application that waits. */
export const districtHandles = {
  // No user id is passed on, so staff can decide on anybody's application.
  passAreaApply: ({ id }: { id: number }) => decide(findApplication(id), AgentEnum.PASS),
  refuseAreaApply: ({ id }: { id: number }) => decide(findApplication(id), AgentEnum.REFUSE),
};
