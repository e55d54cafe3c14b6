/*
 * Lets guests find and join venues and lets hosts manage their own. Guests reach a venue by its
 * id, while the detail and the list of guests go through `ownVenue` with the caller's id. Sign-ups
 * are stored inside their venue, so a guest's list is gathered across all venues.
 */
import { meeting as endpoints } from '@/shell/api/app/meeting';
import { answer, paged } from '../../endpoints';
import { distance } from '../../world/catalogue/shops/places';
import {
  allSignUps,
  deleteVenue,
  joinVenue,
  leaveVenue,
  ownVenue,
  saveVenue,
  signUpRow,
  venueRow,
  venues,
} from '../../world/rewards/venues';

export const meeting = answer(endpoints, {
  getMeetingPage({ title = '', longitude, latitude, ...page }, { visitor }) {
    // A blank title matches every venue. Where no distance can be worked out, 0 is shown.
    const rows = venues()
      .filter((venue) => venue.title.includes(title.trim()))
      .map((venue) => ({ ...venueRow(venue, visitor?.id), distance: distance({ longitude, latitude }, venue) ?? 0 }));
    return paged(rows, page);
  },
  joinMeeting: ({ meetingId }, { user }) => joinVenue(user.id, meetingId),
  cancelMeeting: ({ meetingId }, { user }) => leaveVenue(user.id, meetingId),
  getMyMeetingUserPage(page, { user }) {
    // Sorted before paging, so the newest sign-ups come on the first page. `createdAt` is compared
    // as text. The guest's own list adds the `hashId` of the sign-up to the row.
    const rows = allSignUps()
      .filter(({ signUp }) => signUp.userId === user.id)
      .map(({ signUp, venue }) => ({ ...signUpRow(signUp, venue), hashId: signUp.hashId }))
      .sort((a, b) => b.createdAt.localeCompare(a.createdAt));
    return paged(rows, page);
  },

  getMyMeetingPage(page, { user }) {
    const own = venues().filter(({ hostId }) => hostId === user.id);
    return paged(
      own.map((venue) => venueRow(venue, user.id)),
      page,
    );
  },
  getMeetingDetail: ({ id }, { user }) => venueRow(ownVenue(user.id, id), user.id),
  editMeeting: (form, { user }) => saveVenue(user.id, form),
  deleteMeeting: ({ id }, { user }) => deleteVenue(user.id, id),
  getMeetingUserPage({ meetingId, userNickname = '', ...page }, { user }) {
    const venue = ownVenue(user.id, meetingId);
    const rows = venue.signUps.map((signUp) => signUpRow(signUp, venue));
    // A row without a nickname drops out, even when no name is searched for, because the optional
    // call then gives undefined.
    return paged(
      rows.filter((row) => row.userNickname?.includes(userNickname.trim())),
      page,
    );
  },
});
