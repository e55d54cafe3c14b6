import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { expect, test } from 'vitest';
import { NavigationService } from '@/shell/navigation/service';
import { storage } from '@/shell/storage';
import { AppActions, dispatch, store } from '@/shell/store';
import { handles } from '../../sandbox/handles';
import { searchSpus } from '../../sandbox/world/catalogue/goods';
import { enter, goBack, hold, openApp, press, pressLabelled, signIn, waitForRoute } from '../app';

const search = (text: string) => enter('请输入搜索关键词', text);

/** Waits until the newest list was asked for with these fields, and no other that filters. */
const asked = (fields: object) =>
  waitFor(() => {
    const firstPages = handles.requests('getSpuPage').map(({ data }) => data as object & { pageNo: number });
    const { pageNo: _, ...newest } = firstPages.findLast(({ pageNo }) => pageNo === 1)!;
    const filters = Object.entries(newest).filter(([name, value]) => value !== null && name !== 'pageSize');
    expect(Object.fromEntries(filters)).toEqual(fields);
  });

test('a price range ends the sort, and a sort keeps the price range', async () => {
  await openApp('ProductList', { tenantId: 3, type: 3 });
  await press('销量');
  await press('筛选');
  fireEvent.change(screen.getByLabelText('最低价'), { target: { value: '50' } });
  await press('确认');
  expect(await screen.findByText('最低价格不可以高于最高价格')).toBeTruthy();
  fireEvent.change(screen.getByLabelText('最高价'), { target: { value: '100' } });
  await press('确认');
  const range = { tenantId: 3, type: 3, minPrice: '50', maxPrice: '100' };
  await asked(range);
  for (const sortType of ['asc', 'desc']) {
    await press('价格');
    await asked({ ...range, sortKey: 'min_price', sortType });
  }
});

test('who turns back from a new search finds the list as it was; the new one keeps its order', async () => {
  await openApp('ProductSearch');
  await search('米');
  await asked({ name: '米', type: 3 });
  await press('价格');
  for (const leave of [goBack, () => search('茶')]) {
    await pressLabelled('搜索 米');
    await waitForRoute('ProductSearch');
    await leave();
    expect(NavigationService.current()).toBe('ProductList');
  }
  await asked({ name: '茶', type: 3, sortKey: 'min_price', sortType: 'asc' });

  act(() => NavigationService.navigate('ProductList', { backCategoryId: 10101, categoryTitle: '相似商品' }));
  await asked({ backCategoryId: 10101 });
});

test('a sort replaces the load under way, in either form of the list', async () => {
  const unsorted = hold('getSpuPage');
  await openApp('ProductList', { tenantId: 1, type: 3 });
  await press('销量');
  const query = { tenantId: 1, type: 3, sortKey: 'sales', sortType: 'desc' } as const;
  const names = searchSpus({ ...query, pageNo: 1, pageSize: 10 }).map(({ name }) => name);
  /** The list's texts that name a product. */
  async function shown() {
    const list = (await screen.findAllByText(names[0]!)).at(-1)!.closest<HTMLElement>('[class*="r-overflowY"]')!;
    return within(list)
      .getAllByText((text) => names.includes(text))
      .map((element) => element.textContent);
  }
  await shown();
  await unsorted.release();
  expect((await shown()).slice(0, 10)).toEqual(names.slice(0, 10));
  await pressLabelled('单列显示');
  await screen.findAllByText(/条评价 \d+%好评/);
  expect((await shown()).slice(0, 10)).toEqual(names.slice(0, 10));
});

test('searches are remembered on the phone and in the account, and cleared in both', async () => {
  await signIn();
  await openApp('ProductSearch');
  await search('耳机');
  await waitFor(() => expect(handles.requests('createSearchHistory')).toHaveLength(1));
  // A new start on another phone.
  goBack();
  goBack();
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
  handles.next({ endpoint: 'findAllFrontCategoryList', code: '000001', message: '稍后再试' });
  await openApp('Category');
  await press('确定');
  await press('加载失败，点击重试');
  await pressLabelled('更多 时令水果');
  await asked({ type: 3, frontCategoryId: 101 });
  goBack();
  const snacks = hold('findAllFrontCategoryList');
  fireEvent.click(screen.getByText('零食粮油'));
  fireEvent.click(screen.getByText('茶酒饮品'));
  await screen.findByText('名优茶叶');
  await snacks.release();
  await press('龙井绿茶');
  await asked({ type: 3, frontCategoryId: 30101 });
  await pressLabelled('取消分类 龙井绿茶');
  await asked({ type: 3 });
});
