import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import * as location from '@/platform/location';
import { draftOf, requestOf, venueTime } from '@/rewards/venue/venueDraft';
import { navigationRef, NavigationService } from '@/shell/navigation/service';
import type { WidgetRoutes } from '@/widgets/routes';
import * as qrCode from '@/widgets/sharing/QrCode';
import { handles } from '../../sandbox/handles';
import { places } from '../../sandbox/world/catalogue/shops/places';
import { findVenue, joinVenue, saveVenue, venueRow, venues } from '../../sandbox/world/rewards/venues';
import {
  CAPTAIN,
  chooseFiles,
  enter,
  fill,
  goBack,
  hold,
  lastSent,
  openApp,
  press,
  pressLabelled,
  pull,
  sent,
  signIn,
  waitForRoute,
} from '../app';

const here = { longitude: 120.134, latitude: 30.268 };
beforeEach(() => void vi.spyOn(location, 'locate').mockResolvedValue(here));

const card = async (title: string) => within(await screen.findByLabelText(title));
const pressOn = async (title: string, button: string) => fireEvent.click((await card(title)).getByText(button));

test('joining keeps search and position; a full or overbooked venue offers nothing', async () => {
  findVenue(6).limitCount = 9;
  await signIn();
  await openApp('VenueList');
  for (const title of ['直播带货实战沙龙', '周末花艺体验课']) (await card(title)).getByText('人数已满');
  expect(() => joinVenue(1, 3)).toThrow('报名人数已满');
  await enter('请搜索', '训练营');
  (await card('新人成长训练营')).getByText('96m');
  await pressOn('新人成长训练营', '报名');
  await screen.findByText('已报名');
  screen.getByText('已报名：20人,剩余人数：40人');
  expect(lastSent('getMeetingPage')).toEqual({ ...here, title: '训练营', pageNo: 1, pageSize: 10 });
});

test('after a refused location the list waits for a pull', async () => {
  const locate = vi.mocked(location.locate).mockResolvedValue('refused');
  await openApp('VenueList');
  pull(await screen.findByText('暂无数据'));
  await card('新人成长训练营');
  expect(sent('getMeetingPage')).toEqual([{ pageNo: 1, pageSize: 10 }]);
  expect(locate).toHaveBeenCalledOnce();
});

test('a sign-up shows its code, is cancelled by its venue, and has no buttons once written off', async () => {
  vi.spyOn(qrCode, 'QrCode').mockImplementation(({ value }) => <output>{value}</output>);
  const { id, hashId } = findVenue(5).signUps[0]!;
  await signIn();
  await openApp('VenueJoinList');
  await pressOn('年度合伙人峰会', '核销二维码');
  await screen.findByText(new RegExp(`/meetingQrcode\\?meetingHashId=${hashId}&id=${id}$`));
  handles.writeOffSignUp({ id });
  await pressOn('龙井春茶品鉴会', '取消报名');
  await screen.findByText('取消报名成功');
  (await card('龙井春茶品鉴会')).getByText('已取消');
  expect((await card('年度合伙人峰会')).queryAllByRole('button')).toEqual([]);
  expect(() => handles.writeOffSignUp({ id })).toThrow('已核销');
});

test('a new venue is checked field by field, and then heads the list', async () => {
  await signIn(CAPTAIN);
  await openApp('VenueMyList');
  await press('创建会场');
  async function refused(message: string) {
    await press('提交');
    await screen.findByText(message);
  }
  await refused('请输入标题');
  await fill('标题', '秋季选品会');
  await fill('描述', '一起挑新品');
  await fill('手机号', '19900001111');
  await refused('手机号错误');
  await fill('手机号', '13900001111');
  await refused('请输入报名人数');
  await fill('报名人数限制', '2');
  await refused('请上传封面图');
  await pressLabelled('添加图片');
  await chooseFiles(new File(['x'], 'cover.png', { type: 'image/png' }));
  await screen.findByLabelText('查看第1张图片');
  await refused('请进行定位');
  await press('请点击定位获取定位信息');
  await waitForRoute('SelectAddress');
  act(() => (navigationRef.getCurrentRoute()!.params as WidgetRoutes['SelectAddress']).returnData!(places[0]!));
  goBack();
  await press('提交');
  await card('秋季选品会');
  expect(Object.keys(lastSent('editMeeting')!)).not.toContain('id');
  expect(venues()[0]).toMatchObject({ address: '武林广场', limitCount: 2, mergerName: '北京,北京市,东城区' });
});

test('an edit keeps what was not touched, and another area sends no old names', async () => {
  const before = venueRow(findVenue(1));
  await signIn(CAPTAIN);
  await openApp('VenueEdit', { id: 1 });
  await screen.findByText('浙江省 杭州市 西湖区');
  await fill('标题', '训练营第二期');
  await press('提交');
  await screen.findByText('提交成功');
  expect(venueRow(findVenue(1))).toEqual({ ...before, title: '训练营第二期' });

  const draft = draftOf(before);
  const moved = requestOf({ ...draft, codes: [330000, 330100, 330108] }, draft);
  saveVenue(4, moved);
  expect([moved.mergerName, findVenue(1).mergerName]).toEqual([undefined, '浙江省,杭州市,滨江区']);
  expect(() => saveVenue(1, moved)).toThrow('您没有权限');
  expect(venueTime(new Date(2024, 2, 5, 9, 7, 30))).toBe('2024-3-5 9:7:00');
});

test('a venue is saved with its whole area, however late the cities come', async () => {
  await signIn(CAPTAIN);
  await openApp('VenueEdit', { id: 1 });
  await screen.findByText('浙江省 杭州市 西湖区');
  const cities = hold('getAreaList');
  await press('选择地址');
  await press('天津');
  await press('提交');
  await cities.release();
  await screen.findByText('提交成功');
  expect(lastSent('editMeeting')).toMatchObject({ province: 120000, city: 120100, area: 120101 });
});

test('the host searches the sign-ups, a pull drops the search, and deleting asks first', async () => {
  await signIn(CAPTAIN);
  await openApp('VenueMyList');
  await pressOn('新人成长训练营', '查看报名人员');
  await screen.findByText('林晚晴');
  await enter('请输入搜索关键词', '糖糖');
  await screen.findByText('已取消');
  expect(screen.queryByText('林晚晴')).toBeNull();
  pull(screen.getByText('糖糖妈'));
  await screen.findByText('林晚晴');
  act(() => NavigationService.navigate('VenueLook', { id: 3 }));
  await waitFor(() => expect(lastSent('getMeetingUserPage')).toMatchObject({ meetingId: 3 }));

  goBack();
  await pressOn('新人成长训练营', '删除');
  expect(sent('deleteMeeting')).toEqual([]);
  await press('确认');
  await screen.findByText('删除成功');
  await card('会员亲子采摘日');
  expect(screen.queryByText('新人成长训练营')).toBeNull();
});
