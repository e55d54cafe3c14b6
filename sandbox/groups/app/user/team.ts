/*
 * Shows the people a user has invited and the sales made through them. inviteesOf picks the
 * people, optionally on one line, and salesOf works out their figures for the user it is given.
 * teamOf adds the access rule and the filters for the member list, and salesRow turns amounts into
 * text. The other endpoints work on the caller's direct invitees.
 */
import { lineOf } from '@/membership/levels';
import { team, type TeamMember, type TeamQuery } from '@/shell/api/app/user/team';
import { parseTime } from '@/widgets/data/time';
import { Regional, UserLevelEnum } from '@/widgets/enums';
import { answer, paged, Refusal } from '../../../endpoints';
import { amountText, timeText } from '../../../state';
import type { User } from '../../../world/account/accountRecord';
import { identityOf, inviteesOf } from '../../../world/account/people';
import { salesOf } from '../../../world/membership/team';

/**
 * Fixes which lines get a row, and in which order, in both endpoints that report by line.
 */
const ladders = [Regional.VIP, Regional.PARTNER];

function salesRow(userId: number, people: User[]) {
  const { orderCount, amount, commission } = salesOf(userId, people);
  return { orderCount, amount: amountText(amount), commission: amountText(commission) };
}

/**
 * The sales are those of this one person, counted for whoever invited them, who may be the
 * caller's invitee and not the caller. It relies on each listed person having an inviterId.
 */
const asMember = (person: User): TeamMember => ({
  memberId: person.id,
  memberNickname: person.nickname,
  memberAvatar: person.avatar,
  memberLevel: person.level,
  memberType: lineOf(person.level),
  joinTime: timeText(person.joinedAt),
  ...salesRow(person.inviterId!, [person]),
});

/** A user sees their own people, and the people of those. */
function teamOf(user: User, { userId, captainType, memberType, memberLevel, startTime, endTime }: TeamQuery) {
  const headId = Number(userId ?? user.id);
  // Only the caller or one of their direct invitees may head the team. A userId that is not a
  // number becomes NaN, equals no id and is refused too.
  if (headId !== user.id && !inviteesOf(user.id).some(({ id }) => id === headId))
    throw new Refusal('只能查看直属成员的团队');
  // captainType wins. memberType counts only together with a memberLevel; sent alone it is ignored
  // and people of all lines are listed.
  const line = captainType ?? (memberLevel === undefined ? undefined : memberType);
  // The start is included and the end is not: someone who joined exactly at endTime is left out. A
  // missing bound leaves that side open.
  const [from, until] = [parseTime(startTime)?.getTime() ?? 0, parseTime(endTime)?.getTime() ?? Infinity];
  // People without a level are left out. Without a memberLevel each level is compared with itself,
  // so all the others pass.
  return inviteesOf(headId, line === undefined ? undefined : Number(line)).filter(
    ({ level, joinedAt }) => level && level === (memberLevel ?? level) && joinedAt >= from && joinedAt < until,
  );
}

export const userTeam = answer(team, {
  getUserIdentity: (_, { user }) => identityOf(user),
  getUserDirectPushNumberStatistics(_, { user }) {
    const people = inviteesOf(user.id);
    // Levels that nobody holds are dropped, so a user without invitees gets an empty list.
    return Object.values(UserLevelEnum)
      .map((level) => ({
        subordinateLevel: level,
        subordinateNumber: people.filter((one) => one.level === level).length,
      }))
      .filter(({ subordinateNumber }) => subordinateNumber > 0);
  },
  getUserGroupByIdentityType: (_, { user }) =>
    ladders.map((memberType) => {
      const people = inviteesOf(user.id, memberType);
      const { amount, commission } = salesOf(user.id, people);
      // These amounts stay as salesOf gives them, whereas getMyGroupStatistics sends them as text.
      return { memberType, userGroupNumber: people.length, userGroupAmount: amount, userGroupCommission: commission };
    }),
  getUserGroupMemberByMemberType(query, { user }) {
    // Paging comes before asMember so that sales are worked out only for the people on the page.
    const { data, total } = paged(teamOf(user, query), query);
    return { data: data.map(asMember), total };
  },
  getMyGroupStatistics(_, { user }) {
    // Members, performance and points cover the VIP line alone, while inviteAttention counts the
    // invitees of every line.
    const members = inviteesOf(user.id, Regional.VIP);
    const { amount, commission } = salesRow(user.id, members);
    return {
      inviteAttention: inviteesOf(user.id).length,
      member: members.length,
      performance: amount,
      point: commission,
      config: JSON.stringify({ levels: 3 }),
    };
  },
  getUserSubordinatePage({ status, ...page }, { user }) {
    // The status is used as a line, except SHAREHOLDER_L1, which is a level and has to be turned
    // into its line first.
    const line = status === UserLevelEnum.SHAREHOLDER_L1 ? Regional.SHAREHOLDER : status;
    const rows = inviteesOf(user.id, line).map(({ id, nickname, avatar, level, joinedAt }) => ({
      id,
      subordinateId: id,
      subordinateNickname: nickname,
      subordinateAvatar: avatar,
      subordinateLevel: level,
      isFarmUser: id % 3 === 0,
      createdAt: timeText(joinedAt),
    }));
    return paged(rows, page);
  },
  getUserGroupPage({ captainType, ...page }, { user }) {
    const { data, total } = paged(inviteesOf(user.id, captainType), page);
    const rows = data.map((one) => ({ nickname: one.nickname, memberLevel: one.level, ...salesRow(user.id, [one]) }));
    return { data: rows, total };
  },
  getMemberAndPartnerIncome: (_, { user }) =>
    ladders.map((type) => ({ type, amount: salesOf(user.id, inviteesOf(user.id, type)).amount })),
});
