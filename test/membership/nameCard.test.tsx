import { screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { simulation } from '@/platform/wechat.web';
import { api } from '@/shell/api';
import { DecimalMath } from '@/shell/money';
import { store } from '@/shell/store';
import { DetailType } from '@/widgets/enums';
import { handles } from '../../sandbox/handles';
import { incomesOf } from '../../sandbox/world/wallet/commission';
import { CAPTAIN, CLERK, fill, hold, lastSent, openApp, press, sent, signIn, waitForRoute } from '../app';
import { sumOf } from '../../sandbox/world/sums';

test('a first card needs a name and a number, and shows on return', async () => {
  await signIn(CLERK);
  await openApp('Card');
  await screen.findByText('这个人很懒，还没写呢');
  screen.getByText('13800000003');
  await press('编辑名片');
  await fill('姓名', '  ');
  await press('保存');
  await screen.findByText('请输入姓名');
  await fill('姓名', '满仓');
  await fill('手机号码', '138 0000');
  await press('保存');
  await screen.findByText('请输入正确的手机号码');

  await fill('手机号码', '0571-88886666');
  await press('保存');
  await press('保存');
  await press('取消');
  await waitForRoute('Card');
  await screen.findByText('0571-88886666');
  expect(sent('editBusinessCard')).toEqual([{ name: '满仓', phone: '0571-88886666' }]);
});

test('the form comes only with the saved card; what is cleared stays so, and the rest is kept', async () => {
  await signIn(CAPTAIN);
  await openApp('Card');
  await screen.findByText('丰秋月');
  handles.next({ endpoint: 'getMyBusinessCard', status: 500 });
  await press('编辑名片');
  await screen.findByText('加载失败，点击重试');
  expect(screen.queryByText('保存')).toBeNull();
  await press('确定');
  await press('加载失败，点击重试');

  await fill('个人签名', '');
  await press('保存');
  await press('确认');
  await screen.findByText('这个人很懒，还没写呢');
  expect(lastSent('editBusinessCard')).toMatchObject({ id: 4, job: '总经理', weChatQr: expect.any(String) });
  expect(lastSent('editBusinessCard')).not.toHaveProperty('nickname');
});

test("another user's card is copied, forwarded with the own code and leads to a chat, once it has loaded", async () => {
  const copied = vi.spyOn(navigator.clipboard, 'writeText').mockResolvedValue();
  await signIn();
  const reply = hold('getMyBusinessCard', { value: { userId: 2, nickname: '禾田农场', avatar: 'a.png', tenantId: 1 } });
  await openApp('Card', { userId: 2 });
  await reply.asked();
  expect(screen.queryByText('转发名片')).toBeNull();
  await reply.release();
  for (const absent of ['编辑名片', '个人主页', '添加微信']) expect(screen.queryByText(absent)).toBeNull();

  await press('保存电话');
  await screen.findByText('已复制');
  expect(copied).toHaveBeenCalledWith('禾田农场');

  simulation.answer = 'shared';
  await press('转发名片');
  await screen.findByText('已分享');
  expect(simulation.shared.at(-1)).toEqual({
    title: '禾田农场分享名片给您',
    path: 'pages/mine/card?userId=2&inviteCode=KIVO01',
    thumbImageUrl: 'a.png',
  });

  await press('发私信');
  await waitFor(() =>
    expect(store.getState().ws.friend).toMatchObject({ id: 9002, nickname: '禾田农场', tenantId: 1, msgUserId: 9001 }),
  );
});

test("a boss's figures are those of the ledger, and the sheet opens only with the boss's code", async () => {
  const { id } = await signIn(CAPTAIN);
  const earned = sumOf(incomesOf(id, [DetailType.BOSS_INVITE_COMMISSION]));
  const shops = await api.getBossInviteShopPage({ pageNo: 1, pageSize: 20 });
  expect(shops.data.reduce((sum, { commission }) => DecimalMath.add(sum, commission), 0)).toBe(earned);

  handles.next({ endpoint: 'getBossInviteShopList', value: [{ id: 1, shopName: '新店' }] });
  await openApp('Boss');
  await screen.findByText(`¥${earned.toFixed(2)}`);
  await screen.findByText('¥/');

  handles.next({ endpoint: 'getBossInviteQrcode', status: 500 });
  await press('直推码');
  await press('确定');
  expect(screen.queryByText('老板直推')).toBeNull();
  await press('直推码');
  await screen.findByText('老板直推');
});
