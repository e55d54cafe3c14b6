import { BannerSceneEnum } from '@/widgets/enums';
import { clock, part, reseed } from './part';
import { accounts, signIn } from './world/accounts';
import { banners } from './world/banners';
import { codes } from './world/codes';
import { orderHandles } from './world/orders';
import { payWechat } from './world/payments';

interface Failure {
  /** Milliseconds before the call is answered. */
  delay?: number;
  /** HTTP status of the reply; without `code` the body is the framework's error record. */
  status?: number;
  code?: string;
  message?: string;
  /** Sent as it is, such as the HTML page of a proxy. */
  body?: string;
}
interface LoggedRequest {
  endpoint: string;
  data: unknown;
}

export const control = part(() => ({
  next: new Map<string, Failure[]>(),
  requests: [] as LoggedRequest[],
}));

const secret = /password|token|code|idCard/i;
const masked = (data: unknown): unknown =>
  typeof data !== 'object' || data === null || Array.isArray(data)
    ? data
    : Object.fromEntries(
        Object.entries(data).map(([name, value]) => [name, secret.test(name) && value ? '***' : value]),
      );

export function log(endpoint: string, data: unknown) {
  control().requests.push({ endpoint, data: masked(data) });
}

/**
 * What demos and tests may do to the world besides using the app: in the same process as functions, else by
 * `POST /sandbox/<name>` with the argument as JSON.
 */
export const handles = {
  /** Puts the whole world back to its beginning. */
  seed: () => reseed(),
  advanceClock: (ms: number) => clock.advance(ms),
  /** The next call of an endpoint fails or waits; several are used up in order. */
  next({ endpoint, ...failure }: Failure & { endpoint: string }) {
    const { next } = control();
    next.set(endpoint, [...(next.get(endpoint) ?? []), failure]);
  },
  /** What the storage of a phone holds on every day but the first: consent, the advertisement seen, a user's token. */
  phoneOf(username?: string | null) {
    const { users, userSessions } = accounts();
    const user = users.find((one) => one.username === username);
    const ads = banners().filter(({ scene }) => scene === BannerSceneEnum.APP_AD);
    return {
      agreement: 1,
      appAd: `2${ads.map(({ id }) => id).join('')}`,
      ...(user && { token: signIn(userSessions, user.id) }),
    };
  },
  /** What WeChat tells the server when a user has paid. */
  payWechat,
  ...orderHandles,
  /** The last SMS code sent to a phone. */
  smsCode: (phone: string) => [...codes().sms].findLast(([key]) => key.startsWith(`${phone} `))?.[1],
  /** The digits on the last captcha picture. */
  captcha: () => [...codes().captchas.values()].at(-1),
  /** What the server has received since the seed, secrets masked. */
  requests: (endpoint?: string | null) =>
    control().requests.filter((request) => !endpoint || request.endpoint === endpoint),
};
