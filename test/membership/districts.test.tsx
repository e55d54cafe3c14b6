import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { provinceSections } from '@/membership/agents/provinces';
import { api } from '@/shell/api';
import { handles } from '../../sandbox/handles';
import { CAPTAIN, hold, lastSent, openApp, press, pressLabelled, pull, sent, signIn, waitForRoute } from '../app';

const filed = (search: string) =>
  provinceSections(search).map(({ title, data }) => [title, ...data.map(({ name }) => name)].join(' '));

test.each([
  ['chong', ['C 重庆']],
  ['Dong ', ['G 广东省', 'S 山东省']],
  ['zang', ['X 西藏自治区']],
  ['河', ['H 河北省 河南省']],
  ['bj', []],
])('the search for "%s" finds %j', (search, sections) => expect(filed(search)).toEqual(sections));

test('every province stands under a letter', () => {
  expect(filed(' ').map((section) => section[0])).toEqual([...'ABCDFGHJLNQSTXYZ']);
  expect(provinceSections('').flatMap(({ data }) => data)).toHaveLength(35);
});

const shenzhen = { id: 440300, name: '深圳', pName: '广东省' };

test('districts go out in the order of the grid, and a refusal keeps the choice for another try', async () => {
  await signIn();
  await openApp('AgentCEdit', shenzhen);
  await screen.findByText('该区已有主人');
  await press('提交审核');
  expect(screen.queryByText('确定提交申请')).toBeNull();

  for (const name of ['福田区', '宝安区', '南山区', '罗湖区']) await press(name);
  await pressLabelled('移除南山区');
  screen.getByText('已选区域2');
  screen.getByText('¥19600');

  handles.next({ endpoint: 'editAreaApply', code: '000001', message: '系统繁忙' });
  await press('提交审核');
  await press('确认');
  await screen.findByText('系统繁忙');
  await press('确定');
  const sending = hold('editAreaApply');
  await press('提交审核');
  await press('确认');
  // A district that is chosen from now on would not go out.
  await screen.findByLabelText('加载中');
  await sending.release();
  await waitForRoute('AgentList');
  await screen.findByText('罗湖区、宝安区');
  const areaList = [440303, 440306].map((area) => ({ province: 440000, city: 440300, area }));
  expect(sent('editAreaApply')).toEqual([{ areaList }, { areaList }]);
});

test('without a price the total is 0', async () => {
  await signIn();
  handles.next({ endpoint: 'getAreaApplyList', value: {} });
  await openApp('AgentCEdit', shenzhen);
  await press('福田区');
  screen.getByText('已选区域1');
  screen.getByText('¥0');
});

test('a district is held once, until its application is refused; only a waiting one can be cancelled', async () => {
  const apply = () => api.editAreaApply({ areaList: [{ province: 330000, city: 330200, area: 330203 }] });
  await signIn();
  await expect(apply()).rejects.toThrow();
  await expect(api.cancelAreaApply({ id: 1 })).rejects.toThrow();
  handles.refuseAreaApply({ id: 1 });
  await apply();
  await signIn(CAPTAIN);
  await expect(api.cancelAreaApply({ id: 1 })).rejects.toThrow();
});

const partnerRows = () => screen.queryAllByText(/^\d\d:\d\d:\d\d$/).length;

test('the preview pages by five, and a late page of one district never shows under another', async () => {
  await signIn(CAPTAIN);
  const second = await api.getAreaPartnerPage({ area: 330108, pageNo: 1, pageSize: 5 });
  await openApp('AgentBenefit');
  await screen.findByText('当前身份：区域中心');
  await press('查看更多');
  await waitFor(() => expect(partnerRows()).toBe(10));

  const late = hold('getAreaPartnerPage');
  await press('查看更多');
  await late.asked();
  await press('杭州市滨江区');
  await screen.findByText(second.data[0]!.partnerName!);
  await late.release();
  expect(partnerRows()).toBe(second.data.length);
});

test('the full list starts with all districts, and keeps its tab when it is pulled', async () => {
  await signIn(CAPTAIN);
  await openApp('AgentAreaList');
  await waitFor(() => expect(partnerRows()).toBe(10));
  expect(lastSent('getAreaPartnerPage')).toEqual({ pageNo: 1, pageSize: 10 });
  fireEvent.click(screen.getByText('杭州市西湖区'));
  await waitFor(() => expect(lastSent('getAreaPartnerPage')).toEqual({ area: 330106, pageNo: 1, pageSize: 5 }));
  pull(screen.getByText('加入时间'));
  await waitFor(() => expect(lastSent('getAreaPartnerPage')).toEqual({ area: 330106, pageNo: 1, pageSize: 10 }));
});

test('somebody without districts has no partners to ask for', async () => {
  await signIn();
  await openApp('AgentBenefit');
  await screen.findByText('暂无数据');
  screen.getByText('当前身份：暂无');
  await press('查看全部');
  await waitFor(() => expect(screen.getAllByText('暂无数据')).toHaveLength(2));
  expect(sent('getAreaPartnerPage')).toEqual([{ pageNo: 1, pageSize: 5 }]);
});
