import type { AdminDetail } from '@/shell/api/admin/admin';
import type { RealNameInfo, UserDetail, UserIdentity } from '@/shell/api/app/user';

export interface User extends Omit<UserDetail, 'identity'> {
  id: number;
  username: string;
  /** Closed for good; the record stays, so that the phone can't register again. */
  closed?: boolean;
  /** Who brought the user here. */
  inviterId?: number;
  joinedAt: number;
  /** Levels, expiry dates and roles as far as they don't follow from `level`; `identityOf` gives the whole record. */
  identity?: Partial<UserIdentity>;
  /** What `userDetail` leaves out. */
  secrets: RealNameInfo & { password?: string; payPassword?: string };
}

export interface Operator extends AdminDetail {
  id: number;
  username: string;
  password: string;
}
