import { user as endpoints } from '@/shell/api/app/user';
import { answer } from '../../endpoints';
import type { User } from '../../world/accounts';

/** The user without what only the server may know. */
const detail = ({ password: _, ...user }: User) => user;

export const user = answer(endpoints, {
  getUserDetail: (_, call) => detail(call.user),
});
