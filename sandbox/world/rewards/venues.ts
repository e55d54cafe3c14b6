/*
 * Keeps venues with their sign-ups nested inside them, and handles hosting, joining, leaving and
 * scanning. The find functions throw a Refusal instead of returning undefined, so their callers
 * can use the result at once. Leaving only changes a sign-up's status, so the row stays in the
 * list and seats have to be counted through standing. venueRow and signUpRow shape the stored
 * objects for display, without the host's id, the nested list or the hash.
 */
import type { Venue, VenueForm, VenueSignUp } from '@/shell/api/app/meeting';
import type { Id } from '@/shell/api/endpoint';
import { ProvinceList } from '@/widgets/data/provinces';
import { parseTime } from '@/widgets/data/time';
import { MeetingStatusEnum, VerifyStatusEnum } from '@/widgets/enums';
import { Refusal } from '../../endpoints';
import { newId, lazyState, timeText } from '../../state';
import { findUser } from '../account/accounts';
import { areasOf } from '../account/areas';
import { demoVenues, newSignUp, type KeptSignUp, type KeptVenue } from './demoVenues';

/** The newest first. */
export const venues = lazyState(demoVenues);

/**
 * Ids may come as strings; '12' finds venue 12, and text that is no number becomes NaN, which
 * equals no id.
 */
export function findVenue(id: Id): KeptVenue {
  const venue = venues().find((one) => one.id === Number(id));
  if (!venue) throw new Refusal('会场不存在');
  return venue;
}

/**
 * A missing venue is refused before the host is compared, so the two cases give different
 * messages.
 */
export function ownVenue(hostId: number, id: Id): KeptVenue {
  const venue = findVenue(id);
  if (venue.hostId !== hostId) throw new Refusal('您没有权限');
  return venue;
}

/**
 * The sign-ups that hold a seat.
 */
const standing = ({ signUps }: KeptVenue) => signUps.filter(({ status }) => status === MeetingStatusEnum.SIGN);

export function venueRow(venue: KeptVenue, userId?: number): Venue {
  const { hostId: _, signUps: __, ...row } = venue;
  const guests = standing(venue);
  return { ...row, currentCount: guests.length, isSignUp: guests.some((guest) => guest.userId === userId) };
}

/** Without its hash, which only the guest gets. */
export function signUpRow({ hashId: _, ...signUp }: KeptSignUp, venue: KeptVenue): VenueSignUp {
  const guest = findUser(signUp.userId);
  return { ...signUp, userNickname: guest?.nickname, userAvatar: guest?.avatar, meeting: venueRow(venue, guest?.id) };
}

/**
 * Includes cancelled sign-ups, each paired with its venue because the row functions need both.
 */
export const allSignUps = () => venues().flatMap((venue) => venue.signUps.map((signUp) => ({ signUp, venue })));

function findSignUp(id: Id) {
  const found = allSignUps().find(({ signUp }) => signUp.id === Number(id));
  if (!found) throw new Refusal('报名记录不存在');
  return found;
}

/** What the scanner shows of a sign-up. */
export function signUpDetail(id: Id): VenueSignUp {
  const { signUp, venue } = findSignUp(id);
  return signUpRow(signUp, venue);
}

/**
 * Each level is looked up in the list its parent code gives. A code that isn't found adds nothing,
 * so without an area the result is "province,city" with no trailing comma.
 */
function namesOf({ province, city, area }: VenueForm) {
  const levels = [ProvinceList, areasOf(2, province ?? ''), areasOf(3, city ?? '')];
  return [province, city, area]
    .flatMap((code, at) => levels[at]!.find(({ value }) => value === Number(code))?.label ?? [])
    .join();
}

/**
 * All checks come before the venue is built, so a refused form changes nothing.
 */
export function saveVenue(hostId: number, { id, ...form }: VenueForm) {
  const old = id ? ownVenue(hostId, id) : undefined;
  const limitCount = Number(form.limitCount);
  const [start, end] = [parseTime(form.startTime), parseTime(form.endTime)];
  // An empty string becomes 0 and is refused here, as is 2.5.
  if (!Number.isInteger(limitCount) || limitCount < 1) throw new Refusal('报名人数限制应为正整数');
  // Equal start and end times pass.
  if (!start || !end || end < start) throw new Refusal('结束时间不能早于开始时间');
  const venue: KeptVenue = {
    ...form,
    id: old?.id ?? newId(),
    hostId,
    limitCount,
    startTime: timeText(start.getTime()),
    endTime: timeText(end.getTime()),
    mergerName: form.mergerName ?? namesOf(form),
    createdAt: old?.createdAt ?? timeText(),
    signUps: old?.signUps ?? [],
  };
  // An edited venue is a new object put in the old one's place, so it keeps its position, id,
  // creation time and sign-ups.
  if (old) venues()[venues().indexOf(old)] = venue;
  else venues().unshift(venue);
}

/**
 * ownVenue throws before splice runs, so indexOf can't pass on -1, which would remove the last
 * venue.
 */
export const deleteVenue = (hostId: number, id: Id) => void venues().splice(venues().indexOf(ownVenue(hostId, id)), 1);

/** A user has one row at a venue: joining again renews the cancelled one, with a new code. */
export function joinVenue(userId: number, id: Id) {
  const venue = findVenue(id);
  const guests = standing(venue);
  if (guests.some((guest) => guest.userId === userId)) throw new Refusal('您已报名，请勿重复报名');
  // With a limit of 10, the tenth guest gets in and the eleventh is refused; a cancelled sign-up
  // frees its seat.
  if (guests.length >= venue.limitCount) throw new Refusal('报名人数已满');
  venue.signUps = [newSignUp(userId), ...venue.signUps.filter((signUp) => signUp.userId !== userId)];
}

export function leaveVenue(userId: number, id: Id) {
  const signUp = standing(findVenue(id)).find((guest) => guest.userId === userId);
  if (!signUp) throw new Refusal('您还没有报名');
  if (signUp.verifyStatus === VerifyStatusEnum.VERIFIED) throw new Refusal('已核销的报名不能取消');
  // Keeping the row lets writeOffSignUp tell a cancelled code from an unknown one.
  signUp.status = MeetingStatusEnum.CANCEL;
}

/** The guest has come, and their code was scanned. */
export function writeOffSignUp({ hashId, meetingId }: { hashId: string; meetingId: Id }) {
  // Only this venue's sign-ups are searched, so the code of another venue counts as not found.
  const signUp = findVenue(meetingId).signUps.find((one) => one.hashId === hashId);
  if (!signUp) throw new Refusal('报名记录不存在');
  if (signUp.status === MeetingStatusEnum.CANCEL) throw new Refusal('该报名已取消');
  if (signUp.verifyStatus === VerifyStatusEnum.VERIFIED) throw new Refusal('该报名已核销');
  signUp.verifyStatus = VerifyStatusEnum.VERIFIED;
}

export const venueHandles = {
  /** The host scans the code of a sign-up. */
  writeOffSignUp({ id }: { id: number }) {
    const { signUp, venue } = findSignUp(id);
    // This calls the function above, not the method itself, so its checks for cancelled and used
    // codes apply here too.
    writeOffSignUp({ hashId: signUp.hashId, meetingId: venue.id });
  },
};
