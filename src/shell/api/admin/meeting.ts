import { post } from '../endpoint';

export const meeting = {
  getMeetingPage: post('/meeting/getMeetingPage'),
  getMeetingUserPage: post('/meeting/getMeetingUserPage'),
};
