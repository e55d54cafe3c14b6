import { user } from '@/shell/api/app/user';
import { BUYER } from '../../sandbox/demoPhones';
import type { Ask, Visit } from './visits';

/** Calls the sandbox, by a path. */
type Server = (path: string, init: RequestInit) => Response | Promise<Response>;

const askWith =
  (server: Server, base: string, token?: string): Ask =>
  async ({ url, method }, data) => {
    const reply = await server(base + url + (method === 'get' ? queryOf(data) : ''), {
      method,
      headers: { Authorization: `Bearer ${token}` },
      ...(method === 'post' && { body: JSON.stringify(data) }),
    });
    return (await reply.json()).value;
  };

function queryOf(fields: unknown) {
  const query = new URLSearchParams(Object.entries(fields ?? {}));
  return query.size ? `?${query}` : '';
}

/** The URL at which a visit begins, and what the phone's storage holds by then. */
export async function arrange(server: Server, path: string, { as = BUYER, params, stored, via }: Visit) {
  const phone = await server('/sandbox/phoneOf', { method: 'POST', body: JSON.stringify(as) });
  const kept = (await phone.json()) as { token?: string; adminToken?: string };
  const asUser = askWith(server, '/api', kept.token);
  const ask = kept.adminToken ? askWith(server, '/admin-api', kept.adminToken) : asUser;
  const userDetail = kept.token && (await asUser(user.getUserDetail, undefined));
  const query = queryOf(typeof params === 'function' ? await params(ask) : params);
  return {
    url: via?.url ?? `/${path}${query}`,
    stored: { ...kept, ...(await stored?.(ask)), ...(userDetail && { userDetail }) },
  };
}
