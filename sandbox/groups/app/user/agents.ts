/*
 * Answers for users who apply for districts and earn from them. An application covers one or more
 * areas. Once passed, its areas count as the user's districts, and these decide which partners are
 * shown. Pending or cancelled applications appear in the application list but add no district.
 */
import { agents, type AreaApply } from '@/shell/api/app/user/agents';
import { formatTime } from '@/widgets/data/time';
import { AgentEnum } from '@/widgets/enums';
import { answer, paged } from '../../../endpoints';
import { DAY, timeText } from '../../../state';
import {
  applicationsOf,
  applyFor,
  AREA_INCOMES,
  AREA_PRICE,
  cityName,
  decide,
  districtName,
  findApplication,
  partnersIn,
  passedOf,
  takenDistricts,
  type KeptApplication,
} from '../../../world/membership/districts';
import { periodAmounts } from '../../../world/periods';
import { incomesOf } from '../../../world/wallet/commission';

/**
 * The amount isn't stored but worked out from the number of areas: three areas cost 3 *
 * AREA_PRICE.
 */
const rowOf = ({ id, areas, status, time }: KeptApplication): AreaApply => ({
  id,
  status,
  areaApplyDetails: areas.map((area) => ({ areaName: districtName(area) })),
  amount: areas.length * AREA_PRICE,
  createdAt: timeText(time),
});

/**
 * Joins the areas of all passed applications into one flat list.
 */
const districtsOf = (userId: number) => passedOf(userId).flatMap(({ areas }) => areas);

export const userAgents = answer(agents, {
  getAreaHomeStatistics(_, { user }) {
    const areas = districtsOf(user.id);
    // The expiry follows the last passed application alone, 365 days after its time. Without one,
    // latest is undefined and so is expireTime.
    const latest = passedOf(user.id).at(-1);
    return {
      point: user.point,
      areaCount: areas.length,
      partnerCount: partnersIn(areas).length,
      expireTime: latest && formatTime(latest.time + 365 * DAY, 'yyyy-MM-dd'),
      userAgentLevelList: areas.map((area) => ({
        locationId: area,
        // A city without districts is its own only one.
        cityAndAreaName: [...new Set([cityName(area), districtName(area)])].join(''),
      })),
      incomeTimeVO: periodAmounts(incomesOf(user.id, AREA_INCOMES)),
    };
  },
  // The area narrows the user's own districts and can't widen them: one that isn't theirs leaves
  // an empty list. Without an area all their districts count.
  getAreaPartnerPage: ({ area, ...page }, { user }) =>
    paged(partnersIn(districtsOf(user.id).filter((own) => !area || own === Number(area))), page),
  // Tells which districts of the city are already taken, along with the price of a single one.
  getAreaApplyList: ({ city }) => ({
    exist: takenDistricts(Number(city)).map((area) => ({ area })),
    areaPrice: AREA_PRICE,
  }),
  getAreaApplyPage: (page, { user }) => paged(applicationsOf(user.id).map(rowOf), page),
  getAreaApplyDetail: ({ id }, { user }) => rowOf(findApplication(id, user.id)),
  editAreaApply({ areaList }, { user }) {
    applyFor(user.id, areaList);
    return null;
  },
  cancelAreaApply({ id }, { user }) {
    // The application is looked up with the user's id, so the decision falls on their own.
    decide(findApplication(id, user.id), AgentEnum.CANCEL);
    return null;
  },
});
