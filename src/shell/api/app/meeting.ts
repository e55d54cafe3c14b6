import { get, post } from '../endpoint';

export const meeting = {
  getMeetUserDetail: get('/meeting/getMeetUserDetail'),
  joinMeeting: get('/meeting/joinMeeting'),
  getMeetingDetail: get('/meeting/getMeetingDetail'),
  deleteMeeting: get('/meeting/deleteMeeting'),
  cancelMeeting: get('/meeting/cancelMeeting'),
  verifyConfirmMeetUser: get('/meeting/verifyConfirmMeetUser'),
  editMeeting: post('/meeting/editMeeting'),
  getMeetingPage: post('/meeting/getMeetingPage'),
  getMyMeetingPage: post('/meeting/getMyMeetingPage'),
  getMyMeetingUserPage: post('/meeting/getMyMeetingUserPage'),
  getMeetingUserPage: post('/meeting/getMeetingUserPage'),
};
