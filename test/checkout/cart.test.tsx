import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { api } from '@/shell/api';
import { forgetUser } from '@/shell/forgetUser';
import { NavigationService } from '@/shell/navigation/service';
import { AppActions, dispatch, OrderActions, store } from '@/shell/store';
import { areaLabels } from '@/widgets/data/areas';
import { ActivityEnum } from '@/widgets/enums';
import { handles } from '../../sandbox/handles';
import { addresses } from '../../sandbox/world/account/addresses';
import { findSpu } from '../../sandbox/world/catalogue/goods';
import { goBack, hold, openApp, OWNER, passTime, press, sent, settle, signIn, waitForRoute } from '../app';

const box = (name: string | RegExp, index = 0) => screen.getAllByRole('checkbox', { name })[index]!;
const ticked = () =>
  screen.getAllByRole('checkbox', { checked: true }).map((one) => one.getAttribute('aria-label')!.slice(2, 7));

test('the lines of one store at a time go to checkout, counted as they stand on the screen', async () => {
  await signIn();
  await openApp('Shop');
  // The first store, without what is no longer sold: 2 x 39.9 + 49.9
  await screen.findByText('结算(3)');
  expect(ticked()).toEqual(['山野鲜果集', '阿克苏冰糖', '赣南脐橙 ']);
  expect(screen.getByText('129')).toBeTruthy();

  fireEvent.click(box(/云南小粒咖啡豆/));
  expect(ticked()).toEqual(['半亩茶园', '云南小粒咖']);
  fireEvent.click(box(/云南小粒咖啡豆/));
  expect(screen.queryAllByRole('checkbox', { checked: true })).toEqual([]);
  expect(screen.queryByText(/结算/)).toBeNull();

  fireEvent.click(box('选择山野鲜果集'));
  fireEvent.click(screen.getAllByRole('button', { name: '增加' })[1]!);
  await press('结算(4)');
  const none = { activityType: null, activityId: null };
  expect(store.getState().order.orderItemList).toEqual([
    { skuId: 101, count: 2, ...none },
    { skuId: 701, count: 2, ...none },
  ]);
  await waitForRoute('ConfirmOrder');
});

test('of two lines with the same goods, the tapped one is ticked and removed', async () => {
  await signIn();
  await api.addToShoppingCart({ skuId: 101, count: 1, activityType: ActivityEnum.FLASH_SALE, activityId: 2 });
  await openApp('Shop');
  await screen.findByText('结算(4)');
  fireEvent.click(box(/阿克苏冰糖心苹果/, 1));
  await screen.findByText('结算(2)');
  expect(box(/阿克苏冰糖心苹果/, 0).getAttribute('aria-checked')).toBe('true');

  const refusal = hold('deleteShoppingCart', { code: '000001', message: '删除失败' });
  fireEvent.click(screen.getAllByText('删除')[1]!);
  expect(screen.getAllByRole('checkbox', { name: /阿克苏冰糖心苹果/ })).toHaveLength(1);
  await refusal.release();
  await screen.findByText('删除失败');
  await waitFor(() => expect(screen.getAllByRole('checkbox', { name: /阿克苏冰糖心苹果/ })).toHaveLength(2));

  // The server deletes both.
  fireEvent.click(screen.getAllByText('删除')[1]!);
  await screen.findByText('结算(1)');
  expect(screen.queryByRole('checkbox', { name: /阿克苏冰糖心苹果/ })).toBeNull();
});

test('a cart that could not be renewed is asked for again at the next visit', async () => {
  await signIn();
  await openApp('Shop');
  await screen.findByText('结算(3)');
  dispatch(AppActions.updateShoppingCartRefresh(true));
  handles.next({ endpoint: 'getShoppingCartSkuInfo', code: '000001', message: '系统繁忙' });
  for (const visits of [2, 3]) {
    act(() => NavigationService.navigate('Home'));
    act(() => NavigationService.navigate('Shop'));
    await waitFor(() => expect(sent('getShoppingCartSkuInfo')).toHaveLength(visits));
    await settle();
  }
});

test.each(['结算(3)', '提交订单'])('what is withdrawn before "%s" is told by the cart, too', async (refused) => {
  await signIn();
  await openApp('Shop');
  if (refused === '提交订单') await press('结算(3)');
  await screen.findByText(refused);
  findSpu(7)!.hidden = 1;
  await press(refused);
  await screen.findByText('商品已下架');
  await press('确定');
  goBack();
  await screen.findByText('结算(2)');
});

test('nobody sees the cart of who was signed in before', async () => {
  await signIn();
  await openApp('Shop');
  await screen.findByText('结算(3)');
  await act(forgetUser);
  act(() => NavigationService.navigate('Shop'));
  await waitFor(() => expect(screen.queryByText('山野鲜果集')).toBeNull());
  expect(screen.getByText('暂无数据')).toBeTruthy();
});

test('a first address is written, picked and handed over', async () => {
  const { id: userId } = await signIn(OWNER);
  dispatch(OrderActions.updateIsCreateFirstAddress(true));
  await openApp('AddressList', { id: '' });
  // With the cities and districts at hand, the form asks only for the streets.
  await areaLabels([110000, 110100, 110101]);
  const streets = hold('getAreaList');
  await press('+新增收货地址');
  await screen.findByText('北京 北京市 东城区');
  for (const [field, value, message] of [
    ['收货人', '林', '请填写正确的手机号'],
    ['手机号', '13800000002', '请填写正确的姓名'],
    ['收货人', '林禾', '请填写详细地址'],
    ['详细地址', '长安街1号', '请选择省市区街道'],
  ] as const) {
    fireEvent.change(screen.getByRole('textbox', { name: field }), { target: { value } });
    await press('确定');
    await screen.findByText(message);
  }

  await press('选择地址');
  await press('天津');
  await screen.findByText('劝业场街道');
  await streets.release();
  expect(screen.queryByText('东华门街道')).toBeNull();
  await press('选择街道');
  await press('暂不选择');
  await passTime(300);
  for (const button of screen.getAllByText('确定').reverse()) fireEvent.click(button);

  fireEvent.click(await screen.findByText('天津天津市和平区长安街1号'));
  const { userId: _, ...saved } = addresses().find((address) => address.userId === userId)!;
  expect(saved).toMatchObject({ province: 120000, area: 120101, street: 100000000, mergerName: '天津,天津市,和平区,' });
  expect(store.getState().order.selectAddress).toEqual(saved);
});

test('an address that could not be loaded is not saved as another one', async () => {
  const { id: userId } = await signIn();
  const count = () => addresses().filter((address) => address.userId === userId).length;
  const before = count();
  await openApp('Address', { id: 2 });
  await screen.findByText('保存');
  handles.next({ endpoint: 'getUserAddress', code: '000001', message: '稍后再试' });
  act(() => NavigationService.navigate('Address', { id: 3 }));
  await press('加载失败，点击重试');
  await screen.findByText('新疆维吾尔自治区 乌鲁木齐市 天山区');
  await screen.findByText('暂不选择');
  for (const [name, message, value] of [
    ['收货人', '请填写正确的姓名', ' 林大禾 '],
    ['详细地址', '请填写详细地址', '人民路1号'],
  ] as const) {
    const field = screen.getByRole('textbox', { name });
    fireEvent.change(field, { target: { value: '   ' } });
    await press('保存');
    await screen.findByText(message);
    fireEvent.change(field, { target: { value } });
  }
  await press('保存');
  await waitFor(() => expect(addresses().find(({ id }) => id === 3)!.name).toBe('林大禾'));
  expect(count()).toBe(before);
});
