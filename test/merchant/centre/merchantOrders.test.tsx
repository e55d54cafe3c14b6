import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { expect, test } from 'vitest';
import { api } from '@/shell/api';
import { NavigationService } from '@/shell/navigation/service';
import { dayBounds } from '@/widgets/data';
import { OrderStatusEnum } from '@/widgets/enums';
import { handles } from '../../../sandbox/handles';
import { searchOrders } from '../../../sandbox/world/merchant/centre/shopOrders';
import { DEMO_LOCAL_SHOP, DEMO_STORE } from '../../../sandbox/world/catalogue/shops/shops';
import {
  CLERK,
  enter,
  fill,
  lastSent,
  openApp,
  OWNER,
  press,
  pressLabelled,
  pressRole,
  pull,
  sent,
  signIn,
  waitForRoute,
} from '../../app';

const { PAID, COMMENT } = OrderStatusEnum;

const unshipped = () => searchOrders({ tenantId: DEMO_STORE, status: PAID }).find((one) => !one.shippedAt)!;
const asked = (query: object) => waitFor(() => expect(lastSent('getShopOrderPage')).toEqual(query));
const chip = async (group: string, text: string) =>
  fireEvent.click(within(await screen.findByLabelText(group)).getByText(text));

test('tab, search and choices go out together; the next page keeps to them, and a pull drops the choices', async () => {
  await signIn(OWNER);
  await openApp('BusinessOrderList', { type: 13, userId: 1 });
  await asked({ orderType: 1, pageNo: 1, pageSize: 20 });
  await pressLabelled('订单状态');
  fireEvent.click(await screen.findByRole('option', { name: '已完成' }));
  await enter('输入订单编号', '20');
  const search = { orderType: 1, status: 4, tradeNo: '20', pageNo: 1, pageSize: 10 };
  await asked(search);

  await fill('输入订单编号', '202');
  await press('加载更多');
  await asked({ ...search, pageNo: 2 });

  await pressLabelled('筛选');
  await chip('下单时间', '近30天');
  await chip('订单类型', '免单商品订单');
  await chip('支付方式', '兑换余额');
  await press('确定');
  const month = dayBounds(new Date().setDate(new Date().getDate() - 30), Date.now());
  await asked({ ...search, tradeNo: '202', ...month, king: 0, payType: 4 });

  pull(await screen.findByText('暂无数据'));
  await asked({ ...search, tradeNo: '202', pageSize: 20 });
});

test("a local shop's list keeps to its activity and buyer, and follows new parameters", async () => {
  (await signIn(OWNER)).shopId = DEMO_LOCAL_SHOP;
  await openApp('BusinessOrderList', { shopType: 0, type: 13 });
  await screen.findByText('砍价列表');
  await pressRole('待评价', 'tab');
  await asked({ orderType: 2, activityType: 13, status: 3, pageNo: 1, pageSize: 20 });

  act(() => NavigationService.navigate('BusinessOrderList', { shopType: 0, userId: 1 }));
  await asked({ orderType: 2, userId: 1, pageNo: 1, pageSize: 20 });
  await screen.findByText('全部订单');
  await press('肩颈舒缓按摩45分钟');
  await screen.findByText('订单待服务');
  expect(screen.queryByText('发货')).toBeNull();
});

test('shipping checks its form, works once, and turns the button into the trace', async () => {
  await signIn(OWNER);
  const { id } = unshipped();
  await openApp('BusinessOrderDetail', { orderId: id });
  await press('发货');
  await fill('请输入快递单号', 'SF 1');
  await press('确认发货');
  await waitFor(() => expect(screen.getAllByText('请选择快递公司')).toHaveLength(2));
  await press('确定');
  await press('请选择发货快递：');
  await press('确定');
  await press('确认发货');
  await screen.findByText('请填写正确的单号');
  await press('确定');
  await fill('请输入快递单号', 'SF1');
  await press('确认发货');
  await press('确认发货');
  await waitForRoute('BusinessOrderDetail');
  const request = { id, logisticsCompany: 'SF', logisticsNumber: 'SF1' };
  expect(sent('mEditOrderLogistics')).toEqual([request]);

  handles.next({ endpoint: 'mGetLogisticsTrace', value: '{"State":0}' });
  await press('【商家仓库】快件已由快递员揽收');
  await screen.findByText('暂无物流信息');
  expect(screen.queryByText('发货')).toBeNull();
  await expect(api.mEditOrderLogistics(request)).rejects.toBeDefined();
});

test('a remark shows in the list, and an emptied one is cleared while the flag stays that a colleague has set', async () => {
  await signIn(OWNER);
  const order = searchOrders({ tenantId: DEMO_STORE, status: COMMENT })[0]!;
  await openApp('BusinessOrderList', { shopType: 1 });
  await enter('输入订单编号', order.tradeNo);
  await screen.findByText('没有更多了');
  await press('备注');
  await press('红色');
  await fill('请输入备注信息', '放前台');
  await press('提交');
  await waitForRoute('BusinessOrderList');
  await screen.findByText('商家备注');

  await press('备注');
  await screen.findByText('3/500');
  order.flag = 2;
  await fill('请输入备注信息', '');
  await press('提交');
  await waitFor(() => expect(order).toMatchObject({ remark: undefined, flag: 2 }));
});

test('the orders of another shop are refused', async () => {
  await signIn(CLERK);
  await expect(api.getOrderDetailForShop({ orderId: unshipped().id })).rejects.toBeDefined();
  await expect(api.editOrderRemark({ id: unshipped().id, remark: 'x' })).rejects.toBeDefined();
});

test("one referrer's orders are picked from the loaded ones, and the totals stay", async () => {
  await signIn(OWNER);
  const row = (orderId: number, userId: number) => ({ orderId, userId, productName: `商品${orderId}`, status: 2 });
  const data = [row(1, 7), row(2, 8), row(3, 7)];
  handles.next({ endpoint: 'getShopOrderRecommendPage', value: { data, total: 3, extra: 1234.5 } });
  await openApp('RecommendOrder');
  await press('仅看他的');
  expect(screen.getAllByText(/^商品\d$/).map((one) => one.textContent)).toEqual(['商品1', '商品3']);
  screen.getByText('¥1,234.50');
  await press('仅看他的');
  screen.getByText('商品2');

  await enter('输入商品名称搜索', '青提');
  await screen.findAllByText(/^阳光玫瑰青提/);
  await press('订单详情');
  await screen.findByText('实收货款');
});
