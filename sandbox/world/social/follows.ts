import { Refusal } from '../../endpoints';
import { lazyState } from '../../state';
import { findUser } from '../account/accounts';

/** Who follows whom. Posts, live rooms and home pages all mean the same relation. */
export const follows = lazyState(() =>
  [
    [1, 2],
    [1, 108],
    [1, 122],
    [3, 1],
    [3, 2],
  ].map(([fanId, userId]) => ({ fanId: fanId!, userId: userId! })),
);

export const isFollowing = (fanId: number | undefined, userId: number) =>
  follows().some((one) => one.fanId === fanId && one.userId === userId);

export function switchFollow(fanId: number, userId: number) {
  if (!findUser(userId)) throw new Refusal('用户不存在');
  if (fanId === userId) throw new Refusal('不能关注自己');
  const known = follows().findIndex((one) => one.fanId === fanId && one.userId === userId);
  if (known < 0) follows().push({ fanId, userId });
  else follows().splice(known, 1);
}
