import { screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import * as sound from '@/platform/sound';
import { AppActions, dispatch } from '@/shell/store';
import { rewardLabel } from '@/wallet/reward/rewardState';
import { createClipPlayer } from '@/widgets/rewards/clipPlayer';
import { handles } from '../../sandbox/handles';
import { goBack, holdClock, lastSent, openApp, passTime, press, pressLabelled, settle, signIn } from '../app';

const clips: { name: string; playing: boolean; onEnd?: () => void }[] = [];
// A spy, not a mocked module: an earlier test file may have loaded the player already.
beforeEach(() => {
  clips.length = 0;
  vi.spyOn(sound, 'createSound').mockImplementation((address) => {
    const quiet = () => void (clip.playing = false);
    const clip = {
      name: address.replace(/.*\//, ''),
      playing: false as boolean,
      ready: Promise.resolve(!address.includes('broken')),
      play: () => void (clip.playing = true),
      pause: quiet,
      stop: quiet,
      release: quiet,
    };
    clips.push(clip);
    return clip;
  });
});

const heard = () => clips.filter(({ playing }) => playing).map(({ name }) => name);
const url = (name: string) => `https://sounds.example/${name}`;
async function endClip() {
  clips.find(({ playing }) => playing)!.onEnd!();
  await settle();
}

test.each([
  [0, 0, '等待'],
  [1, 1, '已付'],
  [1, 2, '已取消'],
  [1, 0, ''],
])('a reward of status %i and queue status %i', (rewardStatus, queueStatus, label) => {
  expect(rewardLabel({ rewardStatus, queueStatus }, { paid: '已付', waiting: '等待' })).toBe(label);
});

test('the player skips what it cannot play, wraps in a shorter queue, and rests after a silent round', async () => {
  const player = createClipPlayer();
  player.setClips([url('a'), null, url('broken'), url('b'), url('c')]);
  player.play();
  await settle();
  await endClip();
  expect(heard()).toEqual(['b']);
  player.setClips([url('x'), url('y')]);
  await endClip();
  expect(heard()).toEqual(['x']);

  player.setClips([url('broken'), null]);
  await endClip();
  player.setClips([url('z')]);
  await settle();
  expect([heard(), clips.length]).toEqual([[], 5]);
  player.wake();
  await settle();
  expect(heard()).toEqual(['z']);
});

test('the voice follows the server, is silent behind another screen, and only one clip plays after the return', async () => {
  await signIn();
  await openApp('FreeIncome');
  await screen.findByText(/南方有乔木/);
  expect(screen.queryByText(/^老周 /)).toBeNull();
  handles.next({ endpoint: 'editVoiceSet', status: 500 });
  await pressLabelled('语音播报');
  await press('确定');
  expect(heard()).toEqual([]);

  await pressLabelled('语音播报');
  await waitFor(() => expect(heard()).toEqual(['0.wav']));
  await endClip();
  await press('提现');
  await waitFor(() => expect(heard()).toEqual([]));
  await goBack();
  await settle();
  expect(heard()).toEqual(['1.wav']);
});

test('the ticker brings up the entries in turn', async () => {
  await signIn();
  const value = ['a', 'b', 'c'].map((userNickname) => ({ userType: 0, userNickname, amount: 1 }));
  handles.next({ endpoint: 'getRewardQueue', value });
  await openApp('FreeIncome');
  const rows = async () =>
    (await screen.findAllByText(/自动免单补贴到账：1元/)).map((row) => row.textContent[0]).join('');
  expect(await rows()).toBe('abc');
  holdClock();
  await passTime(4000);
  expect(await rows()).toBe('bcab');
});

test('totals and records follow what has happened behind the screen', async () => {
  await signIn();
  await openApp('FreeIncome');
  await screen.findByText('当前排位3');
  await press('提现');
  handles.payFreeOrder();
  dispatch(AppActions.setRefresh(true));
  await goBack();
  await screen.findByText('¥99.80');
  await screen.findByText('当前排位2');
  expect(screen.queryByText('当前排位3')).toBeNull();
});

test('invitation rewards are counted, and listed by state', async () => {
  await signIn();
  await openApp('FriendIncome');
  for (const text of ['5人', '26.40', '¥17.60']) await screen.findByText(text);
  expect(lastSent('getFreeOrderPage')).toMatchObject({ rewardType: 8, type: null });
  await press('等待奖励');
  await waitFor(() => expect(screen.getAllByText('会员新人邀请奖励')).toHaveLength(2));
});
