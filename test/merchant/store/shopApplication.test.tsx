import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { kindOf } from '@/merchant/store/application/kinds';
import { checksOf, draftOf } from '@/merchant/store/form/draft';
import type { ShopApply } from '@/shell/api/app/user/shopApplication';
import { navigationRef, NavigationService } from '@/shell/navigation/service';
import { failedCheck } from '@/widgets/data/validation';
import { handles } from '../../../sandbox/handles';
import { shopApplications } from '../../../sandbox/world/merchant/store/shopApplications';
import {
  CAPTAIN,
  chooseFiles,
  fill,
  goBack,
  hold,
  lastSent,
  openApp,
  OWNER,
  press,
  pressLabelled,
  pressRole,
  sent,
  signIn,
  waitForRoute,
} from '../../app';

const kept = () => shopApplications().get(4)!;
const stack = () => navigationRef.getRootState()!.routes.map(({ name }) => name);

async function openAs(change: ShopApply, route: string, params?: object) {
  await signIn(CAPTAIN);
  Object.assign(kept(), change);
  await openApp(route, params);
}

test.each<[step: number, change: ShopApply, message: string | undefined]>([
  [1, {}, undefined],
  [1, { name: null, phone: null }, '联系人不能为空'],
  [1, { phone: '19900000000' }, '电话号码错误'],
  [1, { tenantName: '' }, '公司名称为空'],
  [1, { typeId: null, frontImage: '' }, '经营品类为空'],
  [1, { frontImage: '', account: '' }, '请上传公司招牌图'],
  [1, { account: '6222020200000000' }, '请填写真实卡号'],
  [1, { bank: '中国 银行' }, '请填写正确的银行名称'],
  [1, { bank: '工商行' }, '请填写正确的银行名称'],
  [2, { province: null, mergerName: null }, undefined],
  [2, { permitImage: '' }, '请上传许可证照'],
  [2, { address: null }, '请点击定位获取定位信息'],
  [3, { idCardPositive: '', idCardBack: '' }, '请上传正面照'],
])('step %i with %j says %s', (step, change, message) => {
  expect(failedCheck(checksOf(step, draftOf({ ...kept(), ...change }), kindOf(1)!))).toBe(message);
});

test('the introduction asks for consent, and gives way to the status of a submitted application', async () => {
  await openAs({ auditStatus: 3 }, 'Cooperation', { shopType: 0 });
  await press('KIVO禾悦合作协议');
  await screen.findByText('四、期限与退出');
  await pressLabelled('关闭');
  await press('立即合作');
  await screen.findByText('请阅读并同意《KIVO禾悦合作协议》');
  goBack();

  kept().auditStatus = 2;
  act(() => NavigationService.navigate('Cooperation', { shopType: 0 }));
  await screen.findByText('资料审核未通过');
  expect(stack()).toEqual(['Index', 'ApplicationStatus']);
});

test.each([
  [0, '确认', 'Cooperation'],
  [1, undefined, 'ApplicationStatus'],
])('a quick start of kind %i gets round no rule', async (shopType, button, end) => {
  await signIn(OWNER);
  const late = hold('getShopApply');
  await openApp('Cooperation', { shopType });
  await pressRole(/^我已阅读并同意/, 'checkbox');
  await press('立即合作');
  if (button) {
    await screen.findByText('您已申请商家合作，不可申请门店合作,请注册新账户或者联系管理员');
    await press(button);
  }
  await waitFor(() => expect(sent('getShopApply').length).toBeGreaterThan(1));
  await waitForRoute(end);
  expect(stack()).not.toContain('StoreInformation');
  await late.release();
});

test('the form waits for the stored record, keeps its step when a save fails, and sends back all it got', async () => {
  handles.next({ endpoint: 'getShopApply', code: '000001', message: '繁忙' });
  await openAs({ industryName: '旧名称', remark: '加急' } as ShopApply, 'StoreInformation', { shopType: 0 });
  await press('确定');
  expect(screen.queryByText('下一步')).toBeNull();
  await press('加载失败，点击重试');
  await screen.findByText('餐饮美食,烘焙甜品');

  for (const [row, options, refusal] of [
    ['行业分类', ['其他行业'], '该选项不能选择'],
    ['经营品类', ['家居百货', '其他百货'], '请重新选择经营品类'],
  ] as const) {
    await pressRole(new RegExp(`^${row}`));
    for (const option of options) await press(option);
    await press('确定');
    await screen.findByText(refusal);
  }
  await fill('开户名称', '何丰收');
  handles.next({ endpoint: 'editShopApply', code: '000001', message: '繁忙' });
  await press('下一步');
  await screen.findByText('上传失败');
  await press('确定');
  await press('下一步');
  await screen.findAllByText('2/4资质信息');
  expect(kept()).toMatchObject({ openName: '何丰收', typeId: 20203, auditStatus: 2, remark: '加急' });
});

test('a city without districts is a whole region, and a deleted permit leaves the others in order', async () => {
  await openAs({ permitImage: 'a,b,c' }, 'StoreInformation', { shopType: 0, step: 2 });
  await pressLabelled('删除第2张图片');
  await press('店铺所在地区');
  await screen.findByText('西湖区');
  await press('广东省');
  await screen.findByText(/^广东省 广州市 .+区$/);
  handles.next({ endpoint: 'getAreaList', value: [] });
  await press('东莞市');
  await screen.findByText('广东省 东莞市');
  await press('确定');
  await press('下一步');
  await screen.findByText('法人身份验证');
  expect(kept()).toMatchObject({ permitImage: 'a,c', city: 441900, mergerName: '广东省 东莞市' });
  expect(kept().area).toBeUndefined();
});

test('the status leads to what is missing, and submits only what it has loaded since', async () => {
  await openAs({ auditStatus: 3, idCardPositive: '', idCardBack: 'back', isRead: 0 }, 'ApplicationStatus');
  await press('确认并提交审核');
  await screen.findByText('请先完成相关信息录入');
  await press('资质信息');
  await press('待录入去填写');
  await pressLabelled('上传正面照');
  await press('上传');
  await chooseFiles(new File(['x'], 'front.jpg', { type: 'image/jpeg' }));
  await screen.findByLabelText('更换正面照');
  await press('下一步');

  const fresh = hold('getShopApply');
  await press('我已阅读并同意签署');
  await waitForRoute('ApplicationStatus');
  expect(stack()).toEqual(['Index', 'ApplicationStatus']);
  await waitFor(() => expect(sent('getShopApply')).toHaveLength(3));
  fireEvent.click(screen.getByText('确认并提交审核'));
  await fresh.release();
  await waitFor(() => expect(screen.getAllByText('已录入')).toHaveLength(4));
  expect(lastSent('editShopApply')).toMatchObject({ auditStatus: 3 });

  await press('确认并提交审核');
  await screen.findByText('资料已提交，正在审核中......');
  expect(kept()).toMatchObject({
    auditStatus: 0,
    idCardBack: 'back',
    idCardPositive: expect.stringMatching('uploads'),
  });
});

test('a refused application is not submitted from a record that failed to load again', async () => {
  await openAs({}, 'ApplicationStatus');
  await press('去修改');
  await screen.findByText('提现相关');
  handles.next({ endpoint: 'getShopApply', code: '000001', message: '繁忙' });
  goBack();
  await screen.findByText('加载失败，点击重试');
  expect(screen.queryByText('立即提交')).toBeNull();
});

test('the certificates show the back of the identity card first', async () => {
  await signIn(OWNER);
  await openApp('Certification');
  const labels = (await screen.findAllByLabelText(/^查看/)).map((frame) => frame.getAttribute('aria-label')?.slice(2));
  expect(labels).toEqual(['公司照片1', '公司照片2', '身份证背面照', '身份证正面照', '营业执照']);
});
