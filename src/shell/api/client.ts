import { ResponseCode } from '../config';
import { showError } from '../dialogs';
import { NavigationService } from '../navigation/service';
import { storage } from '../storage';
import type { Endpoint, EndpointGroup } from './endpoint';

export interface CallOptions {
  headers?: Record<string, string>;
  /** Sends the cookies of an image captcha along; browsers don't let scripts set them by hand. */
  cookies?: boolean;
}

type Call<E> =
  E extends Endpoint<infer Request, infer Reply>
    ? undefined extends Request
      ? (data?: Request, options?: CallOptions) => Promise<Reply>
      : (data: Request, options?: CallOptions) => Promise<Reply>
    : never;
type Entries<Groups> = Groups[keyof Groups];
type Names<G> = G extends unknown ? keyof G : never;
type EntryOf<G, Name> = G extends unknown ? (Name extends keyof G ? G[Name] : never) : never;
export type Api<Groups> = { [Name in Names<Entries<Groups>>]: Call<EntryOf<Entries<Groups>, Name>> };

/** The user has already been told when a call fails with this error; screens only tidy up. */
export class ApiError extends Error {
  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message);
  }
}

/** The server has understood the call, and says no: what the screen shows may have changed. */
export const isRefusal = (error: unknown) => error instanceof ApiError && error.code === ResponseCode.FAIL;

export interface ClientSettings {
  baseUrl: string;
  tokenKey: 'token' | 'adminToken';
  contentType: [name: string, value: string];
  /**
   * The server no longer knows the signed-in party, and says so by an HTTP error or only by the code of its reply. The
   * user `hasLeft` when another screen than that of the call is in front.
   */
  signedOut(byError: boolean, hasLeft: boolean): void;
}

interface Body {
  code?: string;
  status?: number;
  message?: string;
  value?: unknown;
}

// Their callers decide what the user sees.
const silentPaths = ['/auth/loginByOpenid', '/order/canBuyProduct'];

function withoutEmptyTexts(data: unknown): unknown {
  if (Array.isArray(data)) return data;
  return Object.fromEntries(Object.entries(data ?? {}).filter(([, value]) => value !== ''));
}

function queryOf(data: unknown): string {
  const fields = Object.entries(data as object).filter(([, value]) => value !== undefined && value !== null);
  return fields.length ? `?${new URLSearchParams(fields.map(([name, value]) => [name, String(value)]))}` : '';
}

function parse(text: string): Body | undefined {
  try {
    const body: unknown = JSON.parse(text);
    return typeof body === 'object' && body !== null ? body : undefined;
  } catch {
    return undefined;
  }
}

export function createClient({ baseUrl, tokenKey, contentType, signedOut }: ClientSettings) {
  async function send({ url, method }: Endpoint<never>, data: unknown, options: CallOptions): Promise<unknown> {
    const headers: Record<string, string> = { 'X-Tag': 'dozodur', [contentType[0]]: contentType[1] };
    const fields = withoutEmptyTexts(data);
    const screen = NavigationService.screen();
    const token = await storage.find<string>({ key: tokenKey });
    if (token) headers.Authorization = `Bearer ${token}`;

    let ok = false;
    let text = '';
    try {
      const reply = await fetch(baseUrl + url + (method === 'get' ? queryOf(fields) : ''), {
        method: method.toUpperCase(),
        headers: { ...headers, ...options.headers },
        ...(method === 'post' && { body: JSON.stringify(fields) }),
        ...(options.cookies && { credentials: 'include' as const }),
      });
      ok = reply.ok;
      text = await reply.text();
    } catch {
      // No connection: reported further down, like any other unreadable reply.
    }
    const body = parse(text);
    if (ok && body?.code === ResponseCode.SUCCESS) return body.value;
    const code = body?.status === 401 ? ResponseCode.UNAUTHORIZED : (body?.code ?? String(body?.status ?? ''));
    if (code === ResponseCode.UNAUTHORIZED) await refuse(token, screen, !ok || body?.code !== code);
    else tell(url, body);
    throw new ApiError(code, body?.message ?? '');
  }

  /** The server's refusal of an earlier sign-in says nothing about the present one. */
  async function refuse(token: string | undefined, screen: string | undefined, byError: boolean) {
    if ((await storage.find<string>({ key: tokenKey })) !== token) return;
    signedOut(byError, !!screen && screen !== NavigationService.screen());
  }

  function tell(url: string, body: Body | undefined) {
    if (!body) showError('糟糕', '服务器走神了', [{ text: '取消' }, { text: '确定' }]);
    else if (body.status === 404) showError('温馨提示', '请求接口不存在');
    else if (!silentPaths.includes(url)) showError('温馨提示', body.message ?? '');
  }

  /** Turns endpoint groups into one flat table of functions. */
  function inject<Groups extends Record<string, EndpointGroup>>(groups: Groups): Api<Groups> {
    const table: Record<string, (data?: unknown, options?: CallOptions) => Promise<unknown>> = {};
    for (const [group, endpoints] of Object.entries(groups))
      for (const [name, endpoint] of Object.entries(endpoints)) {
        if (name in table) throw new Error(`API:${group}.${name}命名冲突`);
        table[name] = (data, options = {}) => send(endpoint, data, options);
      }
    return table as Api<Groups>;
  }
  return { inject };
}
