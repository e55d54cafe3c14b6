import { screen } from '@testing-library/react';
import { test, vi } from 'vitest';
import { api } from '@/shell/api';
import { dispatch, OrderActions } from '@/shell/store';
import { OrderListTypeEnum } from '@/widgets/enums';
import { handles } from '../../sandbox/handles';
import { openApp, press, signIn, waitForRoute } from '../app';

// That every screen bears failed and empty replies is tried in `e2e/routes.test.ts`. Here replies are half filled.

/** React logs what a boundary has caught. */
const expectBreakage = () => vi.spyOn(console, 'error').mockImplementation(() => {});

test('an order without its lines costs its own row, and a line without a count adds nothing', async () => {
  expectBreakage();
  await signIn();
  const [first, second] = (await api.getOrderPage({ orderType: OrderListTypeEnum.USER, pageNo: 1, pageSize: 2 })).data;
  const uncounted = { ...second, orderSkuList: [{ id: 1, count: 3 }, { id: 2 }] };
  handles.next({ endpoint: 'getOrderPage', value: { data: [{ ...first, orderSkuList: null }, uncounted], total: 2 } });
  await openApp('OrderList');
  await screen.findByText('这条内容暂时无法显示');
  screen.getByText('共3件商品');
});

test('the cart shows its other lines when one has no variant', async () => {
  await signIn();
  const lines = [{ count: 1 }, { tenantId: 1, count: 2, sku: { id: 1, name: '苹果', price: 3 } }];
  handles.next({ endpoint: 'getShoppingCartSkuInfo', value: { orderSkuItemVOList: lines } });
  await openApp('Shop');
  await screen.findByText('结算(2)');
});

test.each([{}, { skuList: [{ count: 1 }] }])('the checkout offers another try after the reply %j', async (value) => {
  await signIn();
  dispatch(OrderActions.updateOrderItemList([{ skuId: 301, count: 1 }]));
  handles.next({ endpoint: 'getConfirmOrderDetail', value });
  await openApp('ConfirmOrder');
  await press('加载失败，点击重试');
  await screen.findByText('提交订单');
});

test('a product page without its product says so', async () => {
  handles.next({ endpoint: 'getProductDetail', value: {} });
  await openApp('ProductDetail', { spuId: 1 });
  await screen.findByText('暂无商品信息');
});

test('a screen without a header that breaks has a way back', async () => {
  expectBreakage();
  handles.next({ endpoint: 'getProductDetail', value: { spu: { id: 1 }, likeSpuList: 'none' } });
  await openApp('ProductDetail', { spuId: 1 });
  await screen.findByText('页面出了点问题');
  await press('返回');
  await waitForRoute('Home');
});

test.each([
  ['IdCard', 'getUserInfo', '身份证号'],
  ['RealName', 'getUserInfo', '身份证号'],
  ['Security', 'getUserDetail', '13800000001'],
  ['Config', 'getUserDetail', '1380****001'],
  ['Mine', 'getMineStatistics', '推荐人'],
  ['Wallet', 'getUserMoneyInfo', '¥ 1,728.66'],
])('%s comes whole after another try', async (route, endpoint, text) => {
  await signIn();
  handles.next({ endpoint, status: 500 });
  await openApp(route);
  await press('加载失败，点击重试');
  await screen.findByText(text, { exact: false });
});
