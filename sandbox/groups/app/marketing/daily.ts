/*
 * Signs the user in for today and lists the days signed in within a month.
 */
import { marketing as endpoints } from '@/shell/api/app/marketing';
import { formatTime } from '@/widgets/data/time';
import { answer } from '../../../endpoints';
import { signInsOf, signInToday } from '../../../world/rewards/signIns';

export const daily = answer(endpoints, {
  getSignIn: (_, { user }) => signInToday(user),
  // The month is compared as text: a sign-in on 5 March 2024 matches '202403' and gives day 5.
  getMonthSignInRecord: ({ month }, { user }) =>
    signInsOf(user.id)
      .filter((time) => formatTime(time, 'yyyyMM') === month)
      .map((time) => ({ day: new Date(time).getDate() })),
});
