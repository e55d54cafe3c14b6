import type { Endpoint, Page, PageQuery } from '@/shell/api/endpoint';
import type { Operator, User } from './world/account/accountRecord';

/** What a handler learns of the call besides its data. */
export interface Call {
  /** The signed-in user; asking for it refuses the call when nobody is. */
  readonly user: User;
  readonly visitor: User | undefined;
  readonly operator: Operator;
  /** The bearer token that came with the call. */
  readonly token: string | undefined;
  cookie(name: string): string | undefined;
  setCookie(name: string, value: string): void;
}

/** Queries carry texts only, whatever the caller passed. */
type Received<E> =
  E extends Endpoint<infer Request, unknown, infer Method>
    ? Method extends 'get'
      ? { [Field in keyof NonNullable<Request>]: string }
      : NonNullable<Request>
    : never;
type ReplyOf<E> = E extends Endpoint<never, infer Reply> ? Reply : never;

export type Handlers<Group> = {
  [Name in keyof Group]?: (
    data: Received<Group[Name]>,
    call: Call,
  ) => ReplyOf<Group[Name]> | Promise<ReplyOf<Group[Name]>>;
};

export interface Mounted {
  name: string;
  endpoint: Endpoint<never>;
  handler: (data: never, call: Call) => unknown;
}

/** Ties handlers to the app's own declarations: path, method and types come from there. */
export function answer<Group extends Record<string, Endpoint<never>>>(
  group: Group,
  handlers: Handlers<Group>,
): Mounted[] {
  return Object.entries(handlers).map(([name, handler]) => ({
    name,
    endpoint: group[name]!,
    handler: handler as Mounted['handler'],
  }));
}

/** Thrown by a handler: the server says no, with the message that the user sees. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly code = '000001',
  ) {
    super(message);
  }
}

export function paged<Row>(rows: Row[], { pageNo, pageSize }: Partial<PageQuery>): Page<Row> {
  const size = Number(pageSize) || 10;
  const from = ((Number(pageNo) || 1) - 1) * size;
  return { data: rows.slice(from, from + size), total: rows.length };
}
