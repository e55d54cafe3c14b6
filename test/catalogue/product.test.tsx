import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { specMatrix } from '@/catalogue/product/specs';
import { fittingCoupons, freightLabel } from '@/catalogue/product/rules';
import type { CouponItem } from '@/shell/api/app/discounts';
import type { FreightRule, Sku } from '@/shell/api/app/product';
import { navigationRef, NavigationService } from '@/shell/navigation/service';
import { store } from '@/shell/store';
import { addToCart } from '@/widgets/navigation/checkout';
import { handles } from '../../sandbox/handles';
import { findSku, findSpu } from '../../sandbox/world/catalogue/goods';
import { goBack, openApp, press, sent, signIn, sleepFor, waitForRoute } from '../app';

const HOUR = 60 * 60 * 1000;
const order = () => store.getState().order.orderItemList;

test('a value can be chosen when it names something in stock beside the other chosen ones', () => {
  const skus = (texts: string) =>
    texts.split(' ').map((text) => {
      const [specValues, stock] = text.split('=');
      return { specValues, stock: Number(stock) } as Sku;
    });
  const look = (texts: string, ...chosen: string[]) =>
    specMatrix(skus(texts), chosen).map((cells) => cells.map(({ value, status }) => `${value} ${status}`).join());

  const shirts = '红@S=2 红@M=1 蓝@S=5';
  expect(look(shirts, '蓝', 'S')).toEqual(['红 default,蓝 active', 'S active,M inactive']);
  expect(look(shirts, '红', 'S')).toEqual(['红 active,蓝 default', 'S active,M default']);
  // Nothing left of what is chosen: it can't be told apart from the other sold-out values, but one leads away from it.
  expect(look('红@S=0 蓝@S=1', '红', 'S')).toEqual(['红 inactive,蓝 default', 'S inactive']);

  // No single choice leads from the one to the other, so a value takes the other specification along.
  const apart = '红@S=1 红@M=0 蓝@S=0 蓝@M=1 绿@S=0';
  expect(look(apart, '红', 'S')).toEqual(['红 active,蓝 default,绿 inactive', 'S active,M default']);
  expect(specMatrix(skus(apart), ['红', 'S'])[0]![1]!.leadsTo).toEqual(['蓝', 'M']);
  const [, sizes] = specMatrix(skus('红@S@长=1 红@M@短=1 蓝@S@短=1 蓝@M@长=1'), ['蓝', 'S', '短']);
  expect(sizes![1]!.leadsTo).toEqual(['蓝', 'M', '长']);
});

test.each([
  ['310000', '包邮'],
  ['540000', '不在配送区域'],
  ['440000', ''],
  // A visitor, whose address isn't known.
  [undefined, '包邮'],
])('goods sent to province %s are marked "%s"', (province, label) => {
  const freight = { id: 2, codes: '310000,320000', notDelivery: '540000' } as FreightRule;
  expect(freightLabel(freight, province)).toBe(label);
});

test('coupons for whole orders are shown up to three times the price, those of the product always', () => {
  const coupons = [
    { id: 1, type: 0, minAmount: 59.7 },
    { id: 2, type: 0, minAmount: 59.71 },
    { id: 3, type: 1, minAmount: 500 },
  ] as CouponItem[];
  expect(fittingCoupons(coupons, 19.9).map(({ id }) => id)).toEqual([1, 3]);
});

test('the count survives another choice, and more than there is cannot be bought', async () => {
  findSku(101)!.stock = 8;
  findSku(103)!.stock = 3;
  await signIn();
  await openApp('ProductDetail', { spuId: 1 });
  await press('加入购物车');
  for (let count = 1; count < 5; count++) fireEvent.click(await screen.findByLabelText('增加'));
  await press('10斤装');
  await screen.findByText('已选 10斤装,80-85mm,5箱');
  await press('确认');
  expect(await screen.findByText('库存不足')).toBeTruthy();
  await press('确定');

  await press('5斤装');
  const field = screen.getByLabelText('数量');
  fireEvent.change(field, { target: { value: '' } });
  fireEvent.blur(field);
  await press('确认');
  await screen.findByText('请输入正整数');
  fireEvent.change(field, { target: { value: '5' } });
  await press('确认');
  await screen.findByText('添加成功');
  expect(sent('addToShoppingCart')).toEqual([expect.objectContaining({ skuId: 101, count: 5 })]);
  expect(store.getState().app.shoppingCartRefresh).toBe(true);
});

test('a plain visit buys, although the product takes part in a bargain', async () => {
  await signIn();
  await openApp('ProductDetail', { spuId: 2 });
  expect(await screen.findByText('查看我发起的所有砍价')).toBeTruthy();
  await press('立即购买');
  await press('确认');
  await waitForRoute('ConfirmOrder');
  expect(order()).toEqual([{ skuId: 201, spuId: 2, count: 1, tenantId: 1 }]);
  expect(sent('getBargainRecordBySkuId')).toEqual([]);
});

test('who comes from the bargains starts one, and finds it again', async () => {
  await signIn();
  const open = vi.spyOn(NavigationService, 'navigate');
  await openApp('ProductDetail', { spuId: 2, activityType: '13', activityId: 12 });
  for (const turn of [1, 2]) {
    await press('发起砍价');
    await press('确认');
    await waitFor(() => expect(open.mock.calls.filter(([name]) => name === 'BargainHome')).toHaveLength(turn));
    await waitForRoute('BargainHome');
    goBack();
    await waitFor(() => expect(screen.queryByText('确认')).toBeNull());
  }
  const records = open.mock.calls.filter(([name]) => name === 'BargainHome').map(([, params]) => params);
  expect(records[0]).toEqual({ id: expect.any(Number) });
  expect(records[1]).toEqual(records[0]);
  expect(sent('createBargainRecord')).toHaveLength(1);
});

test('a flash sale that ends while the sheet is open shows the normal price before it buys', async () => {
  await signIn();
  await openApp('ProductDetail', { spuId: 1, activityType: '11', activityId: 2 });
  await press('秒杀购买');
  await screen.findByText('确认');
  expect(sent('getSkuList')).toEqual([{ spuId: 1, activityType: '11', activityId: 2 }]);

  sleepFor(7 * HOUR);
  fireEvent.click(screen.getByLabelText('增加'));
  await press('确认');
  await screen.findByText('活动已结束');
  expect(screen.getByRole('dialog').textContent).toContain(String(findSku(101)!.price));
  expect(order()).toEqual([]);
  await press('确认');
  await waitFor(() => expect(order()).toMatchObject([{ count: 2, activityType: null, activityId: null }]));
});

async function expectBookingPage(spuId: number) {
  await waitForRoute('ShopSpuDetail');
  expect(navigationRef.getCurrentRoute()!.params).toEqual({ spuId });
  expect([order(), sent('addToShoppingCart')]).toEqual([[], []]);
}

test.each([
  ['a plain visit', '立即预约', {}],
  ['a plain visit', '请选择规格', {}],
  ['a flash sale to come', '秒杀购买', { activityType: '11', activityId: 3 }],
  ['a flash sale that does not hold it', '秒杀购买', { activityType: '11', activityId: 2 }],
  ['a running bargain', '不砍价直接买', { activityType: '13', activityId: 12 }],
])('a local service is booked, not bought: %s, %s', async (_, button, deal) => {
  await signIn();
  await openApp('ProductDetail', { spuId: 403, ...deal });
  await screen.findByText('请选择规格');
  expect(screen.queryByText(/加入购物车|立即购买/)).toBeNull();
  await press(button);
  await expectBookingPage(403);
});

test('a local service whose flash sale ends while the sheet is open is booked', async () => {
  await signIn();
  await openApp('ProductDetail', { spuId: 402, activityType: '11', activityId: 2 });
  await press('秒杀购买');
  await screen.findByText('确认');
  sleepFor(7 * HOUR);
  await press('确认');
  await expectBookingPage(402);
});

test('the cart button of a post or a live room books a local service', async () => {
  await signIn();
  await openApp();
  await act(() => addToCart(403));
  await expectBookingPage(403);
});

test('goods off the shelf open no sheet, and an open page shows the product that it is sent to', async () => {
  await openApp('ProductDetail', { spuId: 19 });
  await press('立即购买');
  await screen.findByText('该商品已下架');
  expect(screen.queryByText('数量')).toBeNull();
  await press('确认');
  act(() => NavigationService.navigate('ProductDetail', { spuId: 3 }));
  expect(await screen.findByText(findSpu(3)!.name, { selector: '[role=heading]' })).toBeTruthy();
});

test('reviews opened by a link have their own counts and filters', async () => {
  await openApp('CommentList', { spuId: '2' });
  await screen.findByText(`${findSpu(2)!.commentTotal}条评价`);
  fireEvent.click(screen.getByText(/^差评/));
  await waitFor(() => expect(screen.queryByLabelText(/^[345]星$/)).toBeNull());
  expect((await screen.findAllByLabelText(/^[12]星$/)).length).toBeGreaterThan(0);

  act(() => NavigationService.navigate('CommentList', { spuId: 4 }));
  expect(await screen.findByText('好评度0')).toBeTruthy();
  expect(await screen.findByText('暂无数据')).toBeTruthy();
});

test('a product that could not be loaded can be asked for again', async () => {
  handles.next({ endpoint: 'getProductDetail', status: 500, message: '出错了' });
  await openApp('ProductDetail', { spuId: 3 });
  await press('确定');
  await press('加载失败，点击重试');
  expect(await screen.findByText(findSpu(3)!.name, { selector: '[role=heading]' })).toBeTruthy();
});
