import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { Page, PageQuery } from '@/shell/api/endpoint';
import { useLoad, usePagedList, useSubmit } from '@/widgets/hooks';

test('the functions of the hooks stay the same, and work with the latest render', async () => {
  const asked: string[] = [];
  const { result, rerender } = renderHook(
    (word: string) => {
      const ask = async (_query?: PageQuery) => ({ data: [], total: 0, turn: asked.push(word) });
      const paged = usePagedList(ask as (query: PageQuery) => Promise<Page<never>>);
      return { paged, list: paged.list, load: useLoad(ask, []), submit: useSubmit(ask) };
    },
    { initialProps: 'old', wrapper: NavigationContainer },
  );
  const functions = () =>
    Object.values(result.current)
      .flatMap((hook) => Object.values(hook))
      .filter((value) => typeof value === 'function');
  const first = functions();
  const { paged, load, submit } = result.current;
  rerender('new');
  await act(() => Promise.all([paged.reload(), load.reload(), submit[0]()]));
  expect(asked).toEqual(['old', 'old', 'new', 'new', 'new']);
  expect(functions()).toEqual(first);
});

test.each([
  [null, 0],
  [{}, 0],
  [{ data: null, total: 30 }, 0],
  [{ data: [{ id: 1 }, null] }, 1],
])('the page %j ends its list with %i rows', async (reply, length) => {
  const { result } = renderHook(() => usePagedList(async (_query: PageQuery) => reply as Page<{ id: number }>));
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current.rows).toHaveLength(length);
  expect(result.current.list).toMatchObject({ failed: false, hasMore: false });
});

test('a row removed while the next page is on its way costs the list no other row', async () => {
  let ids = Array.from({ length: 25 }, (_, id) => id);
  const { result } = renderHook(() =>
    usePagedList(async ({ pageNo, pageSize }: PageQuery) => {
      await Promise.resolve();
      const data = ids.slice((pageNo - 1) * pageSize, pageNo * pageSize).map((id) => ({ id }));
      return { data, total: ids.length };
    }),
  );
  await waitFor(() => expect(result.current.rows).toHaveLength(10));
  await act(async () => {
    result.current.next();
    ids = ids.filter((id) => id !== 3);
    result.current.remove(3);
  });
  while (result.current.hasMore) await act(async () => result.current.next());
  expect(result.current.rows.map(({ id }) => id)).toEqual(ids);
});

test('a list that promises more rows than it has is not asked for them on and on', async () => {
  const fetch = vi.fn(async (_: PageQuery) => ({ data: [] as { id: number }[], total: 100 }));
  const { result } = renderHook(() => usePagedList(fetch));
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(fetch).toHaveBeenCalledOnce();
});
