import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import type { Page, PageQuery } from '@/shell/api/endpoint';
import { useLoad, usePagedList, useSubmit } from '@/widgets/hooks';

test('the functions of the hooks stay the same, and work with the latest drawing', async () => {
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
