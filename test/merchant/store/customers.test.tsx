import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { NavigationService } from '@/shell/navigation/service';
import { handles } from '../../../sandbox/handles';
import { customersOf } from '../../../sandbox/world/merchant/store/customers';
import { fill, lastSent, openApp, OWNER, press, pressRole, sent, signIn, waitForRoute } from '../../app';

test('a customer is added to a class, found there and deleted', async () => {
  await signIn(OWNER);
  await openApp('CustomerClassification');
  await screen.findByText(customersOf(1)[0]!.name);
  expect(sent('getCustomerPage')).toEqual([{ pageNo: 1, pageSize: 10, shopId: 1, type: null }]);
  await pressRole('D类', 'tab');

  await press('添加客户');
  await fill('请输入姓名', '周小满');
  await fill('收货人手机号', '13900000001');
  await fill('请输入消费金额', '300');
  await fill('请输入年消费金额', '12.5');
  await press('保存');
  await screen.findByText('请输入正确的年消费金额');
  await fill('请输入年消费金额', '120');
  await fill('请输入月消费金额', '0');
  await pressRole('D类', 'radio');
  await press('保存');
  await waitForRoute('CustomerClassification');
  await screen.findByText('周小满');
  expect(sent('editCustomerRemark')).toMatchObject([
    { type: 3, consumptionAmount: '300', monthConsumptionAmount: '0' },
  ]);
  expect(lastSent('getCustomerPage')).toMatchObject({ pageNo: 1, type: 3 });

  fireEvent.click(screen.getAllByText('删除')[0]!);
  await press('确认');
  await screen.findByText('操作成功');
  expect(customersOf(1).map(({ name }) => name)).not.toContain('周小满');
});

test('the editor offers a record only once it has loaded, and forgets it for the next', async () => {
  await signIn(OWNER);
  const { id, name } = customersOf(1)[0]!;
  handles.next({ endpoint: 'getCustomerRemarkDetail', code: '000001', message: '系统繁忙' });
  await openApp('CustomerEdit', { id });
  await press('确定');
  expect(screen.queryByText('保存')).toBeNull();
  await press('加载失败，点击重试');
  await screen.findByDisplayValue(name);
  handles.next({ endpoint: 'getCustomerRemarkDetail', value: null });
  act(() => NavigationService.navigate('CustomerEdit', { id: id + 1 }));
  await screen.findByText('暂无数据');
  act(() => NavigationService.navigate('CustomerEdit', {}));
  await waitFor(() => expect(screen.getByPlaceholderText('请输入姓名')).toHaveProperty('value', ''));
});

test('a save changes only what was typed, and puts back what one without a reply has changed', async () => {
  await signIn(OWNER);
  const customer = customersOf(1)[0]!;
  const { id, name } = customer;
  await openApp('CustomerEdit', { id });
  await fill('请输入姓名', '周小满');
  handles.next({ endpoint: 'editCustomerRemark', status: 502, body: '' });
  await press('保存');
  await screen.findByText('服务器走神了');
  Object.assign(customer, { name: '周小满', phone: '13900000002' });
  await press('确定');
  await fill('请输入姓名', name);
  await press('保存');
  await waitFor(() => expect(customer).toMatchObject({ name, phone: '13900000002' }));
});

test('buyers are asked for by activity, and without one again', async () => {
  await signIn(OWNER);
  await openApp('CustomerList');
  await press('活动客户');
  await waitFor(() => expect(lastSent('getShopOrderPage')).toEqual({ pageNo: 1, pageSize: 10, activityType: 16 }));
  await press('全部');
  await waitFor(() => expect(lastSent('getShopOrderPage')).toEqual({ pageNo: 1, pageSize: 10 }));
  await screen.findAllByText('待服务');
});
