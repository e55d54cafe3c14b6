import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { checksOf, featureText, registrationOf, type Registration } from '@/merchant/store/bookings/registration';
import { scheduleOf } from '@/merchant/store/bookings/schedule';
import { NavigationService } from '@/shell/navigation/service';
import { failedCheck } from '@/widgets/data/validation';
import { handles } from '../../../sandbox/handles';
import { findSetting } from '../../../sandbox/world/merchant/store/bookingSettings';
import { findRegistration, registrationsOf } from '../../../sandbox/world/merchant/store/registrations';
import { DEMO_LOCAL_SHOP, findShop } from '../../../sandbox/world/catalogue/shops/shops';
import { CLERK, fill, hold, lastSent, openApp, OWNER, press, pressRole, sent, signIn, waitForRoute } from '../../app';

test('the editors open once the shop has loaded, check their text, and the shop shows what they saved', async () => {
  await signIn(OWNER);
  const shop = hold('getShop');
  await openApp('ShopInformation');
  await press('店铺名称');
  expect(NavigationService.current()).toBe('ShopInformation');
  await shop.release();

  for (const [shown, field, wrong, refusal, right, button] of [
    ['山野鲜果集', '请输入店铺名称', '果', '请填写合适昵称', '果园', '保存修改'],
    ['13700000001', '手机号码', '0571-888888', '手机号错误', '05718888888', '确认修改'],
  ] as const) {
    await press(shown);
    await screen.findByDisplayValue(shown);
    await fill(field, wrong);
    await press(button);
    await screen.findByText(refusal);
    await fill(field, right);
    await press(button);
    await waitForRoute('ShopInformation');
    await screen.findByRole('button', { name: new RegExp(right) });
  }
  expect(findShop(1)).toMatchObject({ shopName: '果园', afterSalePhone: '05718888888' });
});

test("the merchant's page rounds the rating down, and the second settings page names a missing phone", async () => {
  Object.assign(findShop(1)!, { overallStar: 4.6, afterSalePhone: null });
  await signIn(OWNER);
  await openApp('MyShop');
  await screen.findByLabelText('评分4');
  act(() => NavigationService.navigate('SoreManagement'));
  await pressRole(/未添加/);
  expect((await screen.findByLabelText<HTMLInputElement>('手机号码')).value).toBe('');
});

async function setHour(label: string, count: string) {
  await press(label);
  await fill('请输入预约人数', count);
  await press('确认');
}

test('weekdays count once confirmed, a closed hour keeps its head count, and the list shows the save', async () => {
  Object.assign(findSetting(401)!, { day: '[3,1,9]', hour: '[{"h":7,"c":1},{"h":14,"c":5},{"h":20,"c":2}]' });
  await signIn(CLERK);
  await openApp('StoreList');
  await press('深层补水护理60分钟');
  await press('周三 周一');
  await press('周日');
  await press('取消');
  await press('周三 周一');
  await press('确定');
  await screen.findByText('周日 周一 周三');

  await setHour('09:00', '3.');
  await screen.findByText('请输入数字');
  await fill('请输入预约人数', '3.7');
  await press('确认');
  for (const [hour, button] of [
    ['14:00', '关闭当前时段'],
    ['20:00', '关闭当前时段'],
    ['14:00', '确认'],
  ] as const) {
    await press(hour);
    await press(button);
  }
  await pressRole('是否开启', 'switch');
  await press('提交');
  await waitForRoute('StoreList');
  await waitFor(() => expect(sent('getAppointmentSettingPage')).toHaveLength(4));
  await screen.findByText('关闭');
  const hour = '[{"h":9,"c":3},{"h":14,"c":5}]';
  expect(sent('editAppointmentSetting')).toEqual([
    { id: 401, status: 0, spuId: 401, shopId: DEMO_LOCAL_SHOP, day: '[0,1,3]', hour },
  ]);
});

test('a service and an hour that a colleague has closed meanwhile stay closed when another hour is saved', async () => {
  const setting = findSetting(401)!;
  setting.hour = '[{"h":9,"c":1},{"h":14,"c":5}]';
  await signIn(CLERK);
  await openApp('StoreSettings', { id: 401 });
  await setHour('14:00', '3');
  Object.assign(setting, { status: 0, hour: '[{"h":14,"c":5}]' });
  await press('提交');
  await waitFor(() => expect(setting).toMatchObject({ status: 0, hour: '[{"h":14,"c":3}]' }));
});

test.each([
  ['opens a service again that a save without a reply has closed', { status: 502, body: '' }, '服务器走神了', 1],
  ['leaves it closed by a colleague when that save was refused', { code: '000001', message: '稍后' }, '稍后', 0],
])('a save %s', async (_, reply, told, expected) => {
  const setting = findSetting(401)!;
  await signIn(CLERK);
  await openApp('StoreSettings', { id: 401 });
  await pressRole('是否开启', 'switch');
  handles.next({ endpoint: 'editAppointmentSetting', ...reply });
  await press('提交');
  await screen.findByText(told);
  setting.status = 0;
  await press('确定');
  await pressRole('是否开启', 'switch');
  await press('提交');
  await waitForRoute('Home');
  expect(setting.status).toBe(expected);
});

test('a dated activity has one hour, on a day up to 2036', async () => {
  Object.assign(findSetting(472)!, { activityDate: '2024-03-05 00:00:00', day: '[]' });
  await signIn(CLERK);
  await openApp('StoreSettings', { id: 472 });
  await press('2024-3-5');
  await press('2036年');
  await press('确定');
  await setHour('08:00', '0');
  await press('提交');
  await waitFor(() => expect(findSetting(472)!.hour).toBe('[{"h":8,"c":0}]'));
  expect(lastSent('editAppointmentSetting')).toMatchObject({
    activityDate: '2036-3-5 00:00:00',
    day: '[0,1,2,3,4,5,6]',
  });
});

test('the demo orders can be made after the shop has closed every hour', async () => {
  Object.assign(findSetting(401)!, { status: 0, day: '[]', hour: '[]' });
  await signIn(CLERK);
  await openApp('CustomerList');
  await screen.findAllByText('深层补水护理60分钟');
});

const draft = (id: number) => registrationOf(findRegistration(id), new Date());

test('a registration of each type is written again as it was read', () => {
  for (const { id, feature } of registrationsOf(DEMO_LOCAL_SHOP)) expect(featureText(draft(id))).toBe(feature);
});

test.each<[change: Partial<Registration>, message: string | undefined]>([
  [{ type: undefined, title: '' }, '请选择活动类型'],
  [{ amount: '' }, '请输入总库存'],
  [{ price: 0, serviceList: [] }, undefined],
  [{ price: '9.999' }, '服务价格最多两位小数'],
  [{ type: 1, activityPrice: '9.999' }, '活动价最多两位小数'],
  [{ infoList: [] }, '请上传详情图'],
  [{ days: [] }, '请选择星期'],
  [{ type: 3, slots: scheduleOf({}).slots }, '请选择时间'],
  [{ type: 1, startDate: '' }, '请选择时间'],
  [{ type: 2, endDate: '' }, '时间区间错误'],
  [{ type: 2, startDate: '2024-3-5 10:0:0', endDate: '2024-3-5 9:0:0' }, '时间区间错误'],
  [{ type: 2, startDate: '2024-3-5 9:0:0', endDate: '2024-3-5 9:0:0' }, '请输入活动价'],
  [{ type: 4, activityDate: '' }, '请选择日期'],
])('registration %# says what is missing', (change, message) => {
  expect(failedCheck(checksOf({ ...draft(4), ...change }))).toBe(message);
});

test('a registration is edited only once loaded, keeps what another type hides, and waits for the audit again', async () => {
  await signIn(CLERK);
  await openApp('ActivityList');
  handles.next({ endpoint: 'getActivityRegisterDetail', code: '000001', message: '繁忙' });
  await press('日式美甲 单色任选');
  await press('确定');
  expect(screen.queryByText('提交')).toBeNull();
  await press('加载失败，点击重试');
  const { feature } = findRegistration(4);

  for (const type of ['秒杀', '体验价']) {
    await pressRole(/^活动类型/);
    await pressRole(type, 'option');
    await press('确定');
  }
  await fill('服务标题', '美甲体验');
  await press('提交');
  await screen.findByRole('button', { name: /美甲体验.*体验价.*待审核/ });
  expect(sent('editActivityRegister')).toEqual([{ id: 4, type: 3, title: '美甲体验', feature }]);
});

test('the registrations page, survive a broken one, and are deleted only when confirmed', async () => {
  findRegistration(1).feature = '{"activeImage":';
  await signIn(CLERK);
  await openApp('ActivityList');
  await screen.findByText('周三秒杀 水光补水护理');
  await press('加载更多');
  await waitFor(() => expect(lastSent('getActivityRegisterPage')).toMatchObject({ pageNo: 2 }));
  for (const answer of ['取消', '确认']) {
    fireEvent.click(screen.getAllByText('删除')[0]!);
    await press(answer);
    await waitFor(() => expect(screen.queryByText('温馨提示')).toBeNull());
  }
  await screen.findByText('操作成功');
  await screen.findByText('闺蜜下午茶 手作香薰蜡烛');
  expect(screen.queryByText('周三秒杀 水光补水护理')).toBeNull();
  expect(sent('deleteActivityRegister')).toHaveLength(1);
  expect(lastSent('getActivityRegisterPage')).toEqual({ pageNo: 1, pageSize: 10, scene: 1 });
});
