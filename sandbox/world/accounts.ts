import { randomUUID } from 'node:crypto';
import type { AdminDetail } from '@/shell/api/admin/admin';
import type { UserDetail } from '@/shell/api/app/user';
import { clock, part } from '../part';

const WEEK = 7 * 24 * 60 * 60 * 1000;

export interface User extends UserDetail {
  id: number;
  username: string;
  password?: string;
}
export interface Operator extends AdminDetail {
  id: number;
  username: string;
  password: string;
}
interface Session {
  id: number;
  expires: number;
}

/** The people of the demo; `npm start` prints them. */
const demoUsers: User[] = [
  {
    id: 1,
    username: '13800000001',
    password: 'kivo1234',
    nickname: '小禾',
    avatar: 'avatar/1.png',
    level: 1,
    currentIdentity: null,
    inviteCode: 'KIVO01',
    roles: [{ name: 'ROLE_USER' }],
    coin: 2680,
    cardPoint: 860.5,
    point: 128.66,
    chatToken: 'chat-1',
    msgUserId: 9001,
  },
];
const demoOperators: Operator[] = [
  {
    id: 1,
    username: 'admin',
    password: 'kivo1234',
    adminPermissions: [{ permission: 'PRODUCT' }, { permission: 'ORDER' }],
  },
];

export const accounts = part(() => ({
  users: structuredClone(demoUsers),
  operators: structuredClone(demoOperators),
  /** A user may be signed in on several phones. */
  userSessions: new Map<string, Session>(),
  operatorSessions: new Map<string, Session>(),
}));

export function signIn(sessions: Map<string, Session>, id: number): string {
  const token = randomUUID();
  sessions.set(token, { id, expires: clock.now() + WEEK });
  return token;
}

export function signedIn<Person extends { id: number }>(
  people: Person[],
  sessions: Map<string, Session>,
  token: string | undefined,
): Person | undefined {
  const session = token ? sessions.get(token) : undefined;
  return session && session.expires > clock.now() ? people.find(({ id }) => id === session.id) : undefined;
}
