import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { Image } from '@/platform/Image';
import * as sound from '@/platform/sound';
import { wayToTask } from '@/rewards/farm/popups/tasks';
import { growthPercent } from '@/rewards/farm/Tree/orchard';
import { api } from '@/shell/api';
import { NavigationService } from '@/shell/navigation/service';
import { OrderTypeEnum, PayTypeEnum } from '@/widgets/enums';
import { handles } from '../../sandbox/handles';
import { HOUR } from '../../sandbox/state';
import { addresses } from '../../sandbox/world/account/addresses';
import { farmOrders } from '../../sandbox/world/rewards/farm/exchange';
import { playerOf } from '../../sandbox/world/rewards/farm/players';
import { claimTask, rewardedPlayer, tasksOf } from '../../sandbox/world/rewards/farm/tasks';
import { signInToday } from '../../sandbox/world/rewards/signIns';
import {
  goBack,
  hold,
  lastSent,
  openApp,
  passTime,
  press,
  pressLabelled,
  scrollUntil,
  sent,
  signIn,
  waitForRoute,
} from '../app';

const playing = new Set<string>();
beforeEach(() => {
  vi.spyOn(sound, 'createSound').mockImplementation((url) => {
    const name = url.split('/').at(-1)!;
    const quiet = () => playing.delete(name);
    return { ready: Promise.resolve(true), play: () => playing.add(name), pause: quiet, stop: quiet, release: quiet };
  });
  vi.spyOn(Image, 'getSize').mockImplementation((_, loaded) => loaded(1, 1));
});

async function play(route: string, params?: object) {
  await signIn();
  await openApp(route, params);
}
const fail = (endpoint: string) => handles.next({ endpoint, code: '000001', message: '稍后再试' });
const pressIn = async (row: string | RegExp, text: string) =>
  fireEvent.click(within(await screen.findByLabelText(row)).getByText(text));
async function dismiss(words: string) {
  await screen.findByText(words);
  fireEvent.click(within(screen.getByRole('alertdialog')).getAllByRole('button').at(-1)!);
}
const gone = (text: string | RegExp) => waitFor(() => expect(screen.queryByText(text)).toBeNull());

describe('the ranch', () => {
  async function feed() {
    await pressLabelled(/^喂食/);
    await passTime(8000);
  }

  test('a failed feeding frees the cow; the next one feeds once, takes what is left, and milks', async () => {
    playerOf(1).grass = 0.4;
    await play('Cow');
    fail('eatGrass');
    await feed();
    await dismiss('稍后再试');
    await pressLabelled('喂食 0.4kg');
    await feed();
    await screen.findByText('18.8kg');
    expect(sent('eatGrass')).toEqual([{ grass: '0.4' }, { grass: '0.4' }]);
    await pressLabelled('喂食 0kg');
    await screen.findByText('草料不够啦');
  });

  test('a guest who declines to sign in is not sent there again; who signs in gets the game', async () => {
    await openApp('Cow');
    await waitForRoute('Login');
    goBack();
    await screen.findByText('加载失败，点击重试');
    expect([NavigationService.current(), sent('getCowDetail').length]).toEqual(['Cow', 1]);
    await press('加载失败，点击重试');
    await waitForRoute('Login');
    await act(() => signIn());
    goBack();
    await screen.findByLabelText('喂食 5kg');
  });

  test('a full store takes no more milk', async () => {
    playerOf(1).currentMilk = 100;
    await play('Cow');
    await feed();
    await screen.findByText('牛奶存储已上限');
    expect(sent('milking')).toEqual([]);
  });

  test('behind another screen the cow neither eats nor moos', async () => {
    await play('Cow');
    await pressLabelled(/^喂食/);
    await press('兑换记录 | 农场明细');
    await screen.findByText('牧场等级 L2');
    await passTime(10_000);
    expect([sent('eatGrass'), [...playing]]).toEqual([[], []]);
  });

  test('looks are saved in the order of the taps, and stay when saving fails', async () => {
    playerOf(1).decorate = '["tie"]';
    await play('Cow');
    await pressLabelled('装扮');
    const first = hold('editCow', { code: '000001', message: '稍后再试' });
    await pressIn('帽子', '使用');
    await pressIn('领结', '卸下');
    await first.asked();
    expect(sent('editCow')).toEqual([{ decorate: '["hat","tie"]' }]);
    await first.release();
    await waitFor(() => expect(playerOf(1).decorate).toBe('["hat"]'));
    screen.getByLabelText('戴着帽子');
  });

  test('a ranch that could not be loaded is neither dressed nor fed', async () => {
    playerOf(1).decorate = '["tie"]';
    fail('getCowDetail');
    await play('Cow');
    await dismiss('稍后再试');
    fail('getCowDetail');
    await pressLabelled(/^喂食/);
    expect(screen.queryByText('草料不够啦')).toBeNull();
    await dismiss('稍后再试');

    await pressLabelled('装扮');
    await waitFor(() => expect(screen.getAllByText('加载失败，点击重试')).toHaveLength(2));
    expect(screen.queryByText('使用')).toBeNull();
    await press('加载失败，点击重试');
    await pressIn('帽子', '使用');
    await waitFor(() => expect(playerOf(1).decorate).toBe('["hat","tie"]'));
  });

  test('an exchange waits for the address that is on its way', async () => {
    await play('Cow');
    await press('牛奶兑换');
    const address = hold('getUserAddressList');
    await pressIn(/鲜牛奶/, '兑换');
    await address.asked();
    await press('兑换');
    await address.release();
    await screen.findByText('兑换成功');
    expect(sent('exchangeFarmProduct')).toMatchObject([{ userAddressId: 1 }]);
  });

  test('an exchange whose reply is lost shows the milk that is left', async () => {
    await play('Cow');
    await press('牛奶兑换');
    await pressIn(/鲜牛奶/, '兑换');
    await screen.findByText(/文二西路/);
    playerOf(1).currentMilk = 8;
    handles.next({ endpoint: 'exchangeFarmProduct', status: 502 });
    await press('兑换');
    await gone('填写收货地址');
    await screen.findByText('8kg');
  });

  test('an exchange tests stock, milk and address, and each dialog starts again', async () => {
    playerOf(1).currentMilk = 25;
    await play('Cow');
    await press('牛奶兑换');
    await pressIn(/奶酪/, '兑换');
    await dismiss('库存不足');
    await pressIn(/草饲动物黄油/, '兑换');
    await dismiss('牛奶不足');

    await pressIn(/鲜牛奶/, '兑换');
    await screen.findByText(/文二西路/);
    await pressLabelled('增加');
    await pressLabelled('增加');
    await press('兑换');
    await screen.findByText('牛奶不够啦，快去喂食挤奶吧');
    await pressLabelled('减少');
    await press('兑换');
    await gone('填写收货地址');
    expect(sent('exchangeFarmProduct')).toEqual([{ count: 2, farmProductId: 1, userAddressId: 1 }]);
    expect(playerOf(1).currentMilk).toBe(5);
    await gone('25kg');

    addresses()[0]!.main = 0;
    playerOf(1).currentMilk = 10;
    await press('兑换记录 | 农场明细');
    goBack();
    await screen.findByText('10kg');
    await press('牛奶兑换');
    await pressIn(/鲜牛奶/, '兑换');
    await press('兑换');
    await screen.findByText('请填写收获地址');
  });
});

describe('tasks', () => {
  test('a link is claimed and opened, and its grass is there on return', async () => {
    await play('Cow');
    await press('领取任务');
    await pressIn('去领券中心看看', '领取');
    await dismiss('领取成功，快去完成任务吧');
    await pressIn('去领券中心看看', '去完成');
    await waitForRoute('CouponList');
    goBack();
    await screen.findByLabelText('喂食 6kg');
    await gone('每日签到');
    await press('领取任务');
    await pressIn('去领券中心看看', '已完成');
    await dismiss('您已完成啦，明天再来');
    fail('editUserTask');
    await pressIn('每日签到', '领取');
    await gone('每日签到');
  });

  test.each([
    [3, ['ProductDetail', { spuId: 7 }]],
    [4, ['ShopList', undefined]],
    [6, ['SignIn']],
    [7, ['SignIn']],
    [9, ['Invite']],
    [10, undefined],
  ])('kind %i leads to %j', (kind, way) => {
    const ways: unknown[] = [];
    const spies = (['open', 'navigate'] as const).map((name) =>
      vi.spyOn(NavigationService, name).mockImplementation((...call: unknown[]) => void ways.push(call)),
    );
    wayToTask({ ...tasksOf(1, 0)[0]!, kind, relateId: 7 })?.();
    spies.forEach((spy) => spy.mockRestore());
    expect(ways[0]).toEqual(way);
  });

  test('an order pays its task when it is paid, and an invitation when the friend has joined', async () => {
    const { inviteCode } = await signIn();
    for (const taskId of [3, 4, 7]) claimTask(1, taskId);
    const { prepayId } = await api.createWechatPayOrder({
      orderItemDTOList: [{ skuId: 20101, count: 1 }],
      userAddressId: 1,
      orderType: OrderTypeEnum.ONLINE_EXPRESS,
      payType: PayTypeEnum.APP_WECHAT,
    });
    expect(rewardedPlayer(1).grass).toBe(5);
    handles.payWechat({ prepayId: prepayId! });
    expect(rewardedPlayer(1).grass).toBe(10);
    handles.joinTeam({ inviteCode: inviteCode! });
    expect([rewardedPlayer(1).grass, rewardedPlayer(1).grass]).toEqual([18, 18]);
  });

  test('signing in pays once, and the task comes again the next day', async () => {
    const user = await signIn();
    claimTask(1, 101);
    expect(rewardedPlayer(1).water).toBe(5);
    signInToday(user);
    expect([rewardedPlayer(1).water, rewardedPlayer(1).water]).toEqual([6, 6]);
    expect(() => claimTask(1, 101)).toThrow('任务已领取');
    handles.advanceClock(24 * HOUR);
    expect(tasksOf(1, 1)[0]!.userTask).toBeNull();
  });
});

describe('the orchard', () => {
  test.each([
    [45.678, 100, 45.68],
    [1, 3, 33.33],
    [5, 0, 0],
    [5, undefined, 0],
  ])('growth %d of %s is %d %%', (growth, needGrowth, percent) =>
    expect(growthPercent({ growth, needGrowth })).toBe(percent),
  );

  test('failed care costs nothing; a tree that fertiliser has ripened comes to its harvest', async () => {
    await play('Tree');
    fail('applyFertilizer');
    await pressLabelled('施肥 3kg');
    await pressLabelled('浇水 5kg');
    await screen.findByText('正在施肥中');
    await passTime(6000);
    await dismiss('稍后再试');
    await pressLabelled('施肥 3kg');
    await passTime(6000);
    await screen.findByLabelText('施肥 2kg');
    await screen.findByText(/收获果实/);
    await pressLabelled('浇水 5kg');
    await screen.findByText('果树已长成，可以收获啦，不用再浇水了');
  });

  test('a watering falls silent behind another screen, but is sent', async () => {
    await play('Tree');
    await pressLabelled(/^浇水/);
    await waitFor(() => expect([...playing]).toEqual(['watering.wav']));
    await press('兑换记录 | 农场明细');
    await waitFor(() => expect([...playing]).toEqual([]));
    await passTime(6000);
    expect(sent('waterTree')).toEqual([{ treeId: '1', water: '1' }]);
  });

  test('an orchard that is opened again during a watering shows its result', async () => {
    await play('SelectFarm');
    await pressLabelled('果园');
    await pressLabelled('浇水 5kg');
    goBack();
    await pressLabelled('果园');
    await screen.findByLabelText('浇水 5kg');
    await passTime(6000);
    await screen.findByLabelText('浇水 4kg');
  });

  test('the harvest names the tree on the stage, which then leaves it', async () => {
    Object.assign(playerOf(1).trees[1]!, { status: 4, growth: 100 });
    await play('Tree');
    await press('橘子树 收获');
    await press('👉 收获果实 🎉');
    await pressIn(/蜜橘 家庭装/, '兑换');
    await screen.findByText(/文二西路/);
    const reload = hold('getTreeDetail');
    await press('兑换');
    await gone(/收获果实/);
    await reload.release();
    await screen.findByText('90%');
    expect(lastSent('exchangeTreeProduct')).toMatchObject({ treeId: 2, count: 1 });
  });

  test('a long press offers to give trees up; the last one leaves an empty stage', async () => {
    playerOf(1).trees.pop();
    await play('Tree');
    const card = await screen.findByText('苹果树 结果');
    fireEvent.mouseDown(card);
    await passTime(700);
    fireEvent.mouseUp(card);
    await pressLabelled('删除苹果树');
    await press('取消');
    await gone('确认删除这棵果树吗?');
    expect(sent('giveUpTree')).toEqual([]);
    await pressLabelled('删除苹果树');
    await press('确认');
    await gone(/苹果树/);
    await pressLabelled(/^浇水/);
    await screen.findByText('请先领取树苗');
  });
});

test.each(['Cow', 'Tree'])('the mailbox of %s loses its badge once it is read', async (route) => {
  await play(route);
  const mailbox = await screen.findByLabelText('信箱');
  await waitFor(() => expect(mailbox.textContent).toMatch(/\d/));
  fireEvent.click(mailbox);
  await waitFor(() => expect(mailbox.textContent).toBe('信箱'));
});

test('a ledger pages, and an open one turns into the other', async () => {
  await play('Detail', { type: 1 });
  const row = await screen.findAllByText('任务奖励');
  await scrollUntil(row[0]!, () => screen.queryByText('没有更多了'));
  expect([sent('getWaterFlowPage').length, sent('getGrassFlowPage').length]).toEqual([3, 0]);
  act(() => NavigationService.navigate('Detail', { type: 0 }));
  await waitFor(() => expect(lastSent('getGrassFlowPage')).toMatchObject({ pageNo: 1 }));
});

test('the exchanged goods are filtered by their shipping', async () => {
  handles.shipFarmOrder({ orderId: farmOrders()[0]!.id });
  await play('ChangeList');
  await screen.findByText('已签收');
  fireEvent.click(screen.getByRole('tab', { name: '已发货' }));
  await screen.findByText(/牧场鲜牛奶/);
  expect(screen.queryByText('已签收')).toBeNull();
  expect(sent('getMyExchangeProductPage').map(({ status }) => status)).toEqual([undefined, 1]);
});
