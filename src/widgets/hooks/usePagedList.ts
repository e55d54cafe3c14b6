import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Page, PageQuery } from '@/shell/api/endpoint';
import { reportUnlessTold } from './reportUnlessTold';
import { useStableCallbacks } from './useStableCallbacks';

interface Options<Query, Raw, Row> {
  /** Filters that go with every page request. */
  query?: Omit<Query, keyof PageQuery>;
  pageSize?: number;
  /** Derives, filters or pairs the rows of a page. */
  prepare?: (page: Raw[], rowsBefore: Row[]) => Row[];
  /** Rows whose key is already in the list are dropped; null turns that off. */
  key?: keyof Row | null;
}

interface State<Row, Filters, Extra> {
  query: Filters;
  rows: Row[];
  total: number;
  extra: Extra | undefined;
  loading: boolean;
  /** The last request has failed. */
  failed: boolean;
  /** Rows of the server's list that the pages so far have covered. */
  read: number;
}

/** A reply without rows, or without a total, is the list's last page. */
function readPage<Raw>(reply: Partial<Page<Raw>> | null | undefined, before: number) {
  const { data, total, ...extra } = reply ?? {};
  const rows = Array.isArray(data) ? data : [];
  const count = (rows.length > 0 && Number(total)) || before + rows.length;
  return { data: rows.filter((row) => row != null), total: count, extra };
}

/** The paging rule of every list. Spread `list` on a `PagedList`. */
export function usePagedList<Query extends PageQuery, Raw, Reply extends Page<Raw>, Row = Raw>(
  fetch: (query: Query) => Promise<Reply & Page<Raw>>,
  options: Options<Query, Raw, Row> = {},
) {
  type Filters = Omit<Query, keyof PageQuery>;
  type Extra = Omit<Reply, keyof Page<Raw>>;
  const { key = 'id' as keyof Row, prepare = (page: Raw[]) => page as unknown as Row[] } = options;

  const request = useRef({ pageSize: options.pageSize ?? 10, turn: 0 });
  const [state, setState] = useState<State<Row, Filters, Extra>>(() => ({
    query: (options.query ?? {}) as Filters,
    rows: [],
    total: 0,
    extra: undefined,
    loading: true,
    failed: false,
    read: 0,
  }));
  // The latest state, for the next request: events may come before the next render.
  const now = useRef(state);
  const update = (change: Partial<typeof state>) => setState((now.current = { ...now.current, ...change }));

  async function load() {
    const { pageSize } = request.current;
    const turn = ++request.current.turn;
    update({ loading: true, failed: false });
    try {
      for (;;) {
        const pageNo = Math.floor(now.current.read / pageSize) + 1;
        const reply = await fetch({ ...now.current.query, pageNo, pageSize } as unknown as Query);
        if (turn !== request.current.turn) return;
        const { data, total, extra } = readPage<Raw>(reply, (pageNo - 1) * pageSize);
        const { rows } = now.current;
        const known = new Set(key === null ? [] : rows.map((row) => row[key]));
        const fresh = prepare(data, rows).filter((row) => key === null || row[key] == null || !known.has(row[key]));
        const read = pageNo * pageSize;
        const done = fresh.length > 0 || !data.length || read >= total;
        update({ rows: [...rows, ...fresh], total, extra: extra as unknown as Extra, read, loading: !done });
        if (done) return;
      }
    } catch (error) {
      reportUnlessTold(error);
      if (turn === request.current.turn) update({ loading: false, failed: true });
    }
  }

  function reload(query?: Filters, pageSize?: number) {
    if (pageSize) request.current.pageSize = pageSize;
    update({ query: query ?? now.current.query, rows: [], total: 0, read: 0 });
    return load();
  }
  function next() {
    const { loading, read, total } = now.current;
    if (!loading && read < total) void load();
  }

  const start = useEffectEvent(() => void load());
  useEffect(() => {
    const { current } = request;
    start();
    return () => void current.turn++;
  }, []);

  const isRow = (value: unknown) => (row: Row) => key !== null && row[key] === value;
  const { onRefresh, ...actions } = useStableCallbacks({
    reload,
    next,
    onRefresh: () => void reload(),
    change(value: Row[keyof Row], patch: Partial<Row>) {
      const matches = isRow(value);
      update({ rows: now.current.rows.map((row) => (matches(row) ? { ...row, ...patch } : row)) });
    },
    /** The rows behind a removed one move up, so the next request starts one row earlier. */
    remove(value: Row[keyof Row]) {
      const matches = isRow(value);
      const left = now.current.rows.filter((row) => !matches(row));
      const gone = now.current.rows.length - left.length;
      update({ rows: left, total: now.current.total - gone, read: now.current.read - gone });
      // The page in flight was requested when the row still counted.
      if (gone && now.current.loading) void load();
    },
    add(row: Row) {
      update({ rows: [row, ...now.current.rows], total: now.current.total + 1, read: now.current.read + 1 });
    },
  });

  const { query, rows, total, extra, loading, failed, read } = state;
  const hasMore = read < total;
  const list = { list: rows, loading, failed, hasMore, onRefresh, onEndReached: actions.next };
  return { rows, total, extra, loading, hasMore, query, list, ...actions };
}
