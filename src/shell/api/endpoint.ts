/** One endpoint: where it lies, and the types of what it takes and gives. Type an endpoint when the first screen uses it. */
export interface Endpoint<Request = unknown, Reply = unknown, Method = 'get' | 'post'> {
  readonly url: string;
  readonly method: Method;
  /** Only for the compiler. */
  readonly types?: (request: Request) => Reply;
}
export type EndpointGroup = Record<string, Endpoint<never, unknown>>;

/** What an endpoint takes until it is typed. */
export type Untyped = Record<string, unknown> | undefined;

/** Ids travel as numbers or as texts: parameters that come from an address or a query are texts. */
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
