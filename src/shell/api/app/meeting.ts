import { get, post, type Id, type Page, type PageQuery } from '../endpoint';

/** What the host of a venue fills in. */
export interface VenueForm {
  /** Absent: a new venue. */
  id?: number;
  title: string;
  description: string;
  verifyUserPhone: string;
  limitCount: number | string;
  startTime: string;
  endTime: string;
  mainImage: string;
  /** Division codes. */
  province?: Id;
  city?: Id;
  area?: Id;
  /** The names of the areas, joined by commas. The server makes them from the codes when they are absent. */
  mergerName?: string;
  /** The name of the place on the map. */
  address: string;
  longitude?: number;
  latitude?: number;
  /** When the form was first opened, in milliseconds. */
  startValue?: number;
  endValue?: number;
}
/** A meeting that a user announces for others to sign up to. */
export interface Venue extends VenueForm {
  id: number;
  limitCount: number;
  currentCount?: number;
  createdAt: string;
  /** Metres from the point that was sent. */
  distance?: number;
  isSignUp?: boolean;
}
export interface VenueSignUp {
  id: number;
  /** What the write-off code proves the sign-up with. */
  hashId?: string;
  userId: number;
  userNickname?: string;
  userAvatar?: string;
  /** Code of `MeetingStatusEnum`. */
  status: number;
  /** Code of `VerifyStatusEnum`. */
  verifyStatus: number;
  createdAt: string;
  meeting?: Venue | null;
}
export type VenueQuery = PageQuery & { title?: string; longitude?: number; latitude?: number };

export const meeting = {
  getMeetUserDetail: get<{ id: Id }, VenueSignUp | null>('/meeting/getMeetUserDetail'),
  joinMeeting: get<{ meetingId: Id }, void>('/meeting/joinMeeting'),
  getMeetingDetail: get<{ id: Id }, Venue | null>('/meeting/getMeetingDetail'),
  deleteMeeting: get<{ id: Id }, void>('/meeting/deleteMeeting'),
  cancelMeeting: get<{ meetingId: Id }, void>('/meeting/cancelMeeting'),
  verifyConfirmMeetUser: get<{ hashId: string; meetingId: Id }, void>('/meeting/verifyConfirmMeetUser'),
  editMeeting: post<VenueForm, void>('/meeting/editMeeting'),
  getMeetingPage: post<VenueQuery, Page<Venue>>('/meeting/getMeetingPage'),
  getMyMeetingPage: post<PageQuery, Page<Venue>>('/meeting/getMyMeetingPage'),
  getMyMeetingUserPage: post<PageQuery, Page<VenueSignUp>>('/meeting/getMyMeetingUserPage'),
  getMeetingUserPage: post<PageQuery & { meetingId: Id; userNickname?: string }, Page<VenueSignUp>>(
    '/meeting/getMeetingUserPage',
  ),
};
