/** One endpoint: its path, and the types of request and reply. Type an endpoint when the first screen uses it. */
export interface Endpoint<Request = unknown, Reply = unknown, Method = 'get' | 'post'> {
  readonly url: string;
  readonly method: Method;
  /** Only for the compiler. */
  readonly types?: (request: Request) => Reply;
}
export type EndpointGroup = Record<string, Endpoint<never, unknown>>;

/** What an endpoint takes until it is typed. */
export type Untyped = Record<string, unknown> | undefined;

/** Ids are numbers or strings: parameters that come from a URL are strings. */
export type Id = number | string;

export interface PageQuery {
  pageNo: number;
  pageSize: number;
}
export interface Page<Row> {
  data: Row[];
  total: number;
}

export const get = <Request = Untyped, Reply = unknown>(url: string): Endpoint<Request, Reply, 'get'> => ({
  url,
  method: 'get',
});
export const post = <Request = Untyped, Reply = unknown>(url: string): Endpoint<Request, Reply, 'post'> => ({
  url,
  method: 'post',
});
