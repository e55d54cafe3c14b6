import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { adminApi, api, type AdminApi } from '@/shell/api';
import { storage, WEEK } from '@/shell/storage';
import { store } from '@/shell/store';
import { AuditStatusEnum } from '@/widgets/enums';
import { groups } from '../../sandbox/groups';
import { handles } from '../../sandbox/handles';
import { findProduct, findSpu } from '../../sandbox/world/catalogue/goods';
import { findShop } from '../../sandbox/world/catalogue/shops/shops';
import {
  enter,
  fill,
  goBack,
  hold,
  lastSent,
  openApp,
  OWNER,
  press,
  pull,
  sent,
  settle,
  signIn,
  signInOperator,
  waitForRoute,
} from '../app';

const FIRST_PAGE = { pageNo: 1, pageSize: 10 };

async function openAsOperator(route: string, params?: object) {
  await signInOperator();
  await openApp(route, params);
}

function lapsedToken() {
  const { adminToken } = handles.phoneOf('admin');
  handles.advanceClock(WEEK);
  return adminToken;
}

test('the login names the last empty field, keeps its captcha after a refusal, and gives way to the home', async () => {
  await openApp('AdminHome');
  await waitForRoute('AdminLogin');
  await waitFor(() => expect(handles.captcha()).toBeDefined(), { timeout: 20_000 });
  for (const [message, field, text] of [
    ['请输入验证码', '请输入图形验证码', handles.captcha()!],
    ['请输入密码', '请输入密码', 'wrong'],
    ['请输入用户名', '请输入用户名', ' admin '],
  ] as const) {
    await press('确定登录');
    await screen.findByText(message);
    await fill(field, text);
  }
  await press('确定登录');
  await screen.findByText('用户名或密码错误');
  await press('确定');
  await fill('请输入密码', 'kivo1234');
  await press('确定登录');
  await press('确定登录');
  await screen.findByText('昵称：运营小安');

  expect(sent('admin.login').map(({ username }) => username)).toEqual(['admin', 'admin']);
  expect(sent('admin.captcha')).toHaveLength(1);
  expect(store.getState().user.adminDetail).toMatchObject({ username: 'admin' });
  expect(store.getState().user.adminDetail).not.toHaveProperty('password');
  goBack();
  await waitForRoute('Home');
}, 30_000);

test.each([
  ['no token', () => ''],
  ["a user's token", () => handles.phoneOf(OWNER).token],
  ["an operator's token of last week", lapsedToken],
])('with %s the back office answers nothing but captcha and login', async (_, token) => {
  await storage.save({ key: 'adminToken', data: token() });
  const guarded = groups.admin.map(({ name }) => name).filter((name) => name !== 'captcha' && name !== 'login');
  for (const name of guarded) {
    const call = adminApi[name as keyof AdminApi] as () => Promise<unknown>;
    await expect(call(), name).rejects.toMatchObject({ code: '000010' });
  }
});

test('the home says when its figures are missing, and asks again for these only', async () => {
  handles.next({ endpoint: 'admin.getHomeStatistics', code: '000001', message: '系统繁忙' });
  await openAsOperator('AdminHome');
  await press('确定');
  await press('加载失败，点击重试');
  await waitFor(() => expect(screen.getByText('总用户数').parentElement!.textContent).toMatch(/^[1-9]/));
  expect(sent('admin.getAdminDetail')).toHaveLength(1);
});

test('a setting goes back whole, once, and the table shows its new value', async () => {
  await openAsOperator('AdminHome');
  await press('分销配置');
  await press('平台月度分红比例');
  await fill('配置值', '0.045');
  const saving = hold('admin.modifyKivoConfig');
  await press('保存修改');
  await press('保存修改');
  await saving.release();
  await waitForRoute('AdminKivoConfig');
  await waitFor(() => expect(sent('admin.getKivoConfigList')).toHaveLength(2));
  await screen.findByText('0.045', { ignore: 'textarea' });
  expect(sent('admin.modifyKivoConfig')).toEqual([
    { id: 6, name: 'DIVIDEND_RATE', remark: '平台月度分红比例', value: '0.045' },
  ]);
});

test('a shop is found by name and leads to its goods, and those to its card', async () => {
  await signIn();
  await openAsOperator('AdminShopList');
  await enter('请输入店铺名称', '瑜伽');
  await screen.findByText('杭州市西湖区曙光路122号4楼');
  await press('查看商品列表');
  await press('联系商铺');
  expect(lastSent('admin.getSpuPage')).toEqual({ tenantId: 112, ...FIRST_PAGE });
  await screen.findByText(findShop(112)!.address!);
});

test("without a user's token the shop card asks for nothing", async () => {
  await openAsOperator('AdminShopInformation', { shopId: 1 });
  await screen.findByText('店铺地址');
  await settle();
  expect(sent('getShop')).toEqual([]);
});

test('a search text that was only typed waits for the next load from page 1', async () => {
  await openAsOperator('AdminGoodsManagement', { type: 0 });
  const row = (await screen.findAllByText('排序'))[0]!;
  expect(document.title).toBe('免单商品');
  await fill('搜索商品名称', '苹果');
  await press('加载更多');
  await waitFor(() => expect(lastSent('admin.getSpuPage')).toEqual({ type: 0, pageNo: 2, pageSize: 10 }));
  pull(row);
  await waitFor(() => expect(lastSent('admin.getSpuPage')).toEqual({ type: 0, name: '苹果', ...FIRST_PAGE }));
  await fill('搜索商品名称', '');
  await press('审核拒绝');
  await waitFor(() => expect(lastSent('admin.getSpuPage')).toEqual({ type: 0, auditStatus: 2, ...FIRST_PAGE }));
});

test('shelf and sort value act on what buyers find; a refused sort value stays in its sheet', async () => {
  const found = async () => (await api.getSpuPage({ ...FIRST_PAGE, pageSize: 999 })).data.map(({ id }) => id);
  await openAsOperator('AdminGoodsManagement');
  await enter('搜索商品名称', findSpu(30)!.name);
  await waitFor(() => expect(screen.getAllByText('下架')).toHaveLength(1));
  await press('下架');
  await screen.findByText('上架');
  expect(await found()).not.toContain(30);
  await press('上架');
  await screen.findByText('下架');

  await press('排序');
  await enter('商品排序', '第一');
  await screen.findByText('请输入正确的商品排序');
  await press('确定');
  screen.getByDisplayValue('第一');
  await enter('商品排序', '9');
  await screen.findByText('操作成功');
  expect((await found())[0]).toBe(30);
});

test('nothing is decided on prices that are not displayed', async () => {
  handles.next({ endpoint: 'admin.getSpuEditDetail', code: '000001', message: '忙' });
  await openAsOperator('AdminPriceEdit', { id: 203, auditStatus: 0 });
  await press('确定');
  expect(screen.queryByText(/^审核(通过|拒绝)$/)).toBeNull();
  await press('加载失败，点击重试');
  await screen.findByText('审核通过');

  const { spu, skus } = findProduct(203)!;
  skus[0]!.changePrice = 47;
  const renewal = hold('admin.getSpuEditDetail');
  await press('审核通过');
  await screen.findByText('供货价有变化，请重新审核');
  await renewal.asked();
  expect(screen.queryByText('审核通过')).toBeNull();
  await renewal.release();
  await screen.findByText('修改供货价(元)：47');
  expect(spu.auditStatus).toBe(AuditStatusEnum.PENDING);
});

test('a supply price is refused once, with its reason, and the list then shows the decision', async () => {
  await openAsOperator('AdminGoodsManagement', { tenantId: 2 });
  await press('待审核');
  await waitFor(() => expect(screen.getAllByText('排序')).toHaveLength(2));
  fireEvent.click(screen.getAllByText('审核价格')[0]!);
  await screen.findAllByText(/^修改供货价\(元\)：\d/);
  await press('审核拒绝');
  await fill('请输入拒绝理由', '涨幅过大');
  const deciding = hold('admin.auditProduct');
  await press('立即提交');
  await press('审核通过');
  await deciding.release();
  await waitForRoute('AdminGoodsManagement');
  await waitFor(() => expect(screen.getAllByText('排序')).toHaveLength(1));
  expect(sent('admin.auditProduct')).toEqual([{ spuId: '239', type: '0', message: '涨幅过大' }]);

  await waitFor(() => expect(screen.queryByText(/^原供货价/)).toBeNull());
  await press('审核拒绝');
  await press('查看审核价格');
  await screen.findByText('审核理由：涨幅过大');
  expect(screen.getAllByText('审核通过')).toHaveLength(1);
});
