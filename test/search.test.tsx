import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { NavigationService } from '@/shell/navigation/service';
import { storage } from '@/shell/storage';
import { AppActions, dispatch, store } from '@/shell/store';
import { handles } from '../sandbox/handles';
import { openApp, scrollToEnd, signIn } from './app';

const press = async (text: string) => fireEvent.click((await screen.findAllByText(text)).at(-1)!);
const pressLabelled = async (label: string) => fireEvent.click((await screen.findAllByLabelText(label)).at(-1)!);
const back = () => act(() => NavigationService.goBack());

async function search(text: string) {
  const field = (await screen.findAllByLabelText('请输入搜索关键词')).at(-1)!;
  fireEvent.change(field, { target: { value: text } });
  fireEvent.keyDown(field, { key: 'Enter' });
}

/** What the product list asked for last, without the fields that filter nothing. */
async function asked(count: number) {
  await waitFor(() => expect(handles.requests('getSpuPage')).toHaveLength(count));
  const data = handles.requests('getSpuPage').at(-1)!.data as object;
  return Object.fromEntries(Object.entries(data).filter(([name, value]) => value !== null && name !== 'pageSize'));
}

test('a refined search keeps sort and price range; turning back from it keeps the list', async () => {
  await openApp('ProductSearch');
  await search('米');
  expect(await asked(1)).toEqual({ name: '米', type: 3, pageNo: 1 });

  await press('筛选');
  fireEvent.change(screen.getByLabelText('最低价'), { target: { value: '50' } });
  await press('确认');
  expect(await screen.findByText('最低价格不可以高于最高价格')).toBeTruthy();
  fireEvent.change(screen.getByLabelText('最高价'), { target: { value: '100' } });
  await press('确认');
  const range = { type: 3, pageNo: 1, minPrice: '50', maxPrice: '100' };
  expect(await asked(2)).toEqual({ ...range, name: '米' });
  for (const [count, sortType] of [
    [3, 'asc'],
    [4, 'desc'],
  ] as const) {
    await press('价格');
    expect(await asked(count)).toEqual({ ...range, name: '米', sortKey: 'min_price', sortType });
  }

  await pressLabelled('搜索 米');
  await screen.findByDisplayValue('米');
  back();
  await pressLabelled('搜索 米');
  await search('茶');
  expect(await asked(5)).toEqual({ ...range, name: '茶', sortKey: 'min_price', sortType: 'desc' });

  act(() => NavigationService.navigate('ProductList', { backCategoryId: 101, categoryTitle: '相似商品' }));
  expect(await asked(6)).toEqual({ backCategoryId: 101, pageNo: 1 });
});

test('a sort replaces the load under way, and the list pages in either form', async () => {
  handles.next({ endpoint: 'getSpuPage', delay: 100 });
  await openApp('ProductList', { type: 3 });
  await press('销量');
  await asked(2);
  const best = await screen.findByText(/^竹纤维抽纸/);
  await act(() => new Promise((resolve) => setTimeout(resolve, 150)));
  expect(screen.getAllByText(/已售/)).toHaveLength(10);
  await scrollToEnd(best);
  expect(await asked(3)).toMatchObject({ pageNo: 2, sortKey: 'sales' });

  await pressLabelled('单列显示');
  expect((await screen.findAllByText(/条评价 \d+%好评|暂无评价/)).length).toBe(20);
  expect(handles.requests('getSpuPage')).toHaveLength(3);
  dispatch(AppActions.updateHorizontal());
});

test('searches are remembered on the phone and in the account, and cleared in both', async () => {
  await signIn();
  await openApp('ProductSearch');
  await search('耳机');
  await waitFor(() => expect(handles.requests('createSearchHistory')).toHaveLength(1));
  // A new start on another phone.
  back();
  back();
  act(() => {
    dispatch(AppActions.updateSearchHistory([]));
  });
  await storage.remove({ key: 'searchHistory' });
  act(() => NavigationService.navigate('ProductSearch'));
  expect(await screen.findByText('耳机')).toBeTruthy();

  handles.next({ endpoint: 'clearSearchHistory', code: '000001', message: '稍后再试' });
  await press('清除');
  await screen.findByText('稍后再试');
  await press('确定');
  expect(store.getState().app.searchHistory[0]).toEqual({ content: '耳机' });
  await press('清除');
  await waitFor(() => expect(screen.queryByText('最近搜索')).toBeNull());
});

test('the category tapped last is shown, and its tile opens a list that can leave it', async () => {
  await openApp('Category');
  await screen.findByText('时令水果');
  handles.next({ endpoint: 'findAllFrontCategoryList', delay: 100 });
  fireEvent.click(screen.getByText('零食粮油'));
  fireEvent.click(screen.getByText('茶酒饮品'));
  await screen.findByText('名优茶叶');
  await act(() => new Promise((resolve) => setTimeout(resolve, 150)));
  await press('龙井绿茶');
  const { frontCategoryId, ...rest } = await asked(1);
  expect(rest).toEqual({ type: 3, pageNo: 1 });
  expect(frontCategoryId).toBeTruthy();
  await pressLabelled('取消分类 龙井绿茶');
  expect(await asked(2)).toEqual(rest);
});
