/*
 * Keeps the people, operators and sign-in sessions of the demo in one lazy state, so a reseed
 * renews the accounts and signs everybody out together. `register` adds a user, `signIn` hands out
 * a token for an id, and `signedIn` turns a token back into its person on later calls. Users and
 * operators share these two functions but have separate session maps, so a token of one kind isn't
 * found among the other.
 */
import { randomUUID } from 'node:crypto';
import type { UserDetail } from '@/shell/api/app/user';
import { pictureUrl } from '../../origin';
import { Refusal } from '../../endpoints';
import { clock, DAY, newId, lazyState } from '../../state';
import { claimCoupon, NEWCOMER } from '../rewards/coupons';
import type { Operator, User } from './accountRecord';
import { CAPTAIN, crowd } from './crowd';

const WEEK = 7 * DAY;

/**
 * `id` belongs to a user or an operator, depending on which map holds the session. `expires` is
 * measured on the demo's `clock`, so advancing that clock can end a session.
 */
interface Session {
  id: number;
  expires: number;
  /** Back offices that the user has opened with a second sign-in, by `PayLoginTypeEnum`. */
  backOffices: Set<number>;
}

type Person = Omit<User, 'inviteCode' | 'roles' | 'chatToken' | 'msgUserId' | 'joinedAt'> & {
  joinedAt?: number;
};

/**
 * `joinedAt` stands before the spread as a default that a person may override; the fields after it
 * are derived and win. Id 1 gets a code ending in 01 and the message id 9001.
 */
const asUser = (person: Person): User => ({
  joinedAt: clock.now() - 30 * WEEK,
  ...person,
  inviteCode: `KIVO${String(person.id).padStart(2, '0')}`,
  roles: [{ name: 'ROLE_USER' }],
  chatToken: `chat-${person.id}`,
  msgUserId: 9000 + person.id,
});

/** The people of the demo; `npm start` prints the first. */
const demoUsers = () =>
  [
    {
      id: 1,
      username: '13800000001',
      inviterId: 2,
      nickname: '小禾',
      avatar: pictureUrl('avatar/1.png'),
      level: 1,
      currentIdentity: null,
      coin: 2680,
      cardPoint: 860.5,
      point: 1728.66,
      secrets: { password: 'kivo1234' },
    },
    {
      id: 2,
      username: '13800000002',
      nickname: '禾田农场',
      avatar: pictureUrl('avatar/2.png'),
      level: 5,
      currentIdentity: 14,
      coin: 980,
      cardPoint: 3200,
      point: 5216.4,
      secrets: { password: 'kivo1234', payPassword: '123456', realName: '田小满', idCard: '110101199003071233' },
    },
    {
      id: 3,
      username: '13800000003',
      inviterId: 2,
      nickname: '阿满',
      avatar: pictureUrl('avatar/3.png'),
      level: 0,
      currentIdentity: null,
      coin: 120,
      cardPoint: 0,
      point: 0,
      secrets: { password: 'kivo1234' },
    },
    {
      id: CAPTAIN,
      username: '13800000004',
      nickname: '丰收姐',
      avatar: pictureUrl('avatar/4.png'),
      level: 9,
      identity: { memberLevel: 4, partnerLevel: 8, teacherLevel: 1, recommendLevel: 2, anchorLevel: 1 },
      currentIdentity: 2,
      coin: 8800,
      cardPoint: 1260.8,
      point: 38620.75,
      secrets: { password: 'kivo1234', payPassword: '123456', realName: '丰秋月', idCard: '330106198809120028' },
    },
    ...crowd(),
  ].map(asUser);
const demoOperators = (): Operator[] => [
  {
    id: 1,
    username: 'admin',
    nickname: '运营小安',
    avatar: pictureUrl('avatar/7.png'),
    password: 'kivo1234',
    adminPermissions: [{ permission: 'PRODUCT' }, { permission: 'ORDER' }],
  },
];

/**
 * Both lists come from functions, so a reseed builds new objects and drops whatever was changed on
 * the old ones. Call `accounts()` each time rather than keeping its result.
 */
export const accounts = lazyState(() => ({
  users: demoUsers(),
  operators: demoOperators(),
  /** A user may be signed in on several phones. */
  userSessions: new Map<string, Session>(),
  operatorSessions: new Map<string, Session>(),
}));

/**
 * Every field that isn't named here passes into the reply, so a new private field belongs in
 * `secrets` or in this list.
 */
export const userDetail = ({ secrets: _, joinedAt: _at, identity: _kept, ...user }: User): UserDetail => user;

export const findUser = (id: number | undefined) => accounts().users.find((user) => user.id === id);

export const userOfPhone = (phone: string) => accounts().users.find(({ username }) => username === phone);

export const operatorNamed = (name?: string | null) => accounts().operators.find(({ username }) => username === name);

/** Refuses a phone that an account has, or had. */
export function refuseTaken(phone: string) {
  // Closed users are still in the list, so their phones are found too; only the message differs.
  const owner = userOfPhone(phone);
  if (owner) throw new Refusal(owner.closed ? '该手机号已注销，无法再次注册' : '该手机号已注册');
}

/** Newcomers find a coupon and a few points. */
export function register(phone: string, password?: string, profile: { nickname?: string; avatar?: string } = {}): User {
  // Comes first, so that a refusal leaves no user and no coupon behind.
  refuseTaken(phone);
  const user = asUser({
    id: newId(),
    username: phone,
    joinedAt: clock.now(),
    nickname: profile.nickname || `用户${phone.slice(-4)}`,
    avatar: profile.avatar || pictureUrl('resource/default-avatar.jpeg'),
    level: 0,
    currentIdentity: null,
    coin: 66,
    cardPoint: 0,
    point: 0,
    secrets: { password },
  });
  accounts().users.push(user);
  // By now the user is in the list and can be found by id.
  claimCoupon(user.id, NEWCOMER);
  return user;
}

/**
 * Ends the user's sessions on all phones at once. A `Map` allows entries to be deleted while it is
 * being walked.
 */
export function closeAccount(user: User) {
  user.closed = true;
  const { userSessions } = accounts();
  for (const [token, { id }] of userSessions) if (id === user.id) userSessions.delete(token);
}

/**
 * Checks no password: the caller must have done so. Each call adds a session and leaves earlier
 * ones alone.
 */
export function signIn(sessions: Map<string, Session>, id: number): string {
  const token = randomUUID();
  sessions.set(token, { id, expires: clock.now() + WEEK, backOffices: new Set() });
  return token;
}

/** Of a caller who is known to be signed in. */
export const backOfficesOf = ({ token }: { token?: string }) => accounts().userSessions.get(token!)!.backOffices;

/**
 * Gives `undefined` alike for a missing token, an unknown one and an expired one. A session is
 * already over at the very moment of `expires`.
 */
export function signedIn<Person extends { id: number }>(
  people: Person[],
  sessions: Map<string, Session>,
  token: string | undefined,
): Person | undefined {
  const session = token ? sessions.get(token) : undefined;
  return session && session.expires > clock.now() ? people.find(({ id }) => id === session.id) : undefined;
}
