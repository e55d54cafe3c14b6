import { fireEvent, screen, waitFor } from '@testing-library/react';
import { useState, type ComponentType } from 'react';
import { Linking, Platform } from 'react-native';
import { toQR } from 'toqr';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { simulation } from '@/platform/wechat.web';
import { routes } from '@/root/routes';
import { NavigationService } from '@/shell/navigation/service';
import { useStore } from '@/shell/store';
import { orderCode, venueCode } from '@/widgets/data';
import { turn2MapApp } from '@/widgets/places/turn2MapApp';
import { InviteShareSheet } from '@/widgets/sharing/InviteShareSheet';
import { SharePanel } from '@/widgets/sharing/SharePanel';
import { openApp, passTime, signIn } from '../app';

const { OS } = Platform;
afterEach(() => {
  Platform.OS = OS;
  delete routes.Sharing;
});

/** What the browser's camera sees: a QR code on white paper. */
let view = { side: 0, data: new Uint8ClampedArray() };
function hold(text: string) {
  const code = toQR(text);
  const size = Math.sqrt(code.length);
  const [scale, margin] = [4, 4];
  const side = (size + 2 * margin) * scale;
  const data = new Uint8ClampedArray(side * side * 4).fill(255);
  for (let y = 0; y < side; y++)
    for (let x = 0; x < side; x++) {
      const [column, row] = [Math.floor(x / scale) - margin, Math.floor(y / scale) - margin];
      const inside = column >= 0 && row >= 0 && column < size && row < size;
      if (inside && code[row * size + column]) data.fill(0, (y * side + x) * 4, (y * side + x) * 4 + 3);
    }
  view = { side, data };
}

beforeEach(() => {
  const media = { getUserMedia: async () => Object.assign(new MediaStream(), { getTracks: () => [] }) };
  Object.defineProperty(navigator, 'mediaDevices', { configurable: true, value: media });
  for (const side of ['videoWidth', 'videoHeight'])
    Object.defineProperty(HTMLVideoElement.prototype, side, { configurable: true, get: () => view.side });
  vi.spyOn(HTMLVideoElement.prototype, 'play').mockResolvedValue();
  const canvas = { drawImage() {}, getImageData: () => ({ data: view.data }), canvas: {} };
  vi.spyOn(HTMLCanvasElement.prototype, 'getContext').mockReturnValue(canvas as never);
});

const boss = 'https://kivo.example/bossInvite?type=3&inviteCode=KIVO02';
test.each([
  [orderCode('a1'), 'EmptyPage', { result: orderCode('a1') }],
  [venueCode('b2', 7), 'EmptyPage', { result: venueCode('b2', 7) }],
  [boss, 'SelectProductApply', { type: '3', inviteCode: 'KIVO02' }],
])('the scanner opens what %s is made for, once', async (text, ...target) => {
  const replace = vi.spyOn(NavigationService, 'replace').mockReturnValue();
  hold(text);
  await openApp('Camera');
  await waitFor(() => expect(replace).toHaveBeenCalledWith(...target));
  await passTime(400);
  expect(replace).toHaveBeenCalledTimes(1);
});

test('an unknown code is refused each time it is read, but a caller gets any text', async () => {
  hold('https://kivo.example/bossInvite?inviteCode=KIVO02');
  await openApp('Camera');
  fireEvent.click(await screen.findByRole('button', { name: '确定' }));
  fireEvent.click(await screen.findByRole('button', { name: '确定' }));

  const returnData = vi.fn();
  hold(orderCode('a1'));
  NavigationService.push('Camera', { type: 'memberList', returnData });
  await waitFor(() => expect(returnData.mock.calls).toEqual([[orderCode('a1')]]));
});

test('the place picker stays until its own page sends a whole place', async () => {
  const returnData = vi.fn();
  await openApp('SelectAddress', { returnData });
  const frame = await screen.findByTitle<HTMLIFrameElement>('网页');
  const place = {
    poiname: '断桥残雪',
    poiaddress: '北山街',
    cityname: '杭州市',
    latlng: { lat: 30.2592, lng: 120.1512 },
  };
  const post = (data: unknown, source: unknown = frame.contentWindow) =>
    window.dispatchEvent(Object.assign(new Event('message'), { data, source }));

  post('hello');
  post(JSON.stringify({ ...place, latlng: { lat: '30', lng: 120 } }));
  post(JSON.stringify(place), {});
  expect(NavigationService.current()).toBe('SelectAddress');
  post(JSON.stringify(place));
  post(JSON.stringify(place));
  expect(returnData.mock.calls).toEqual([[place]]);
  expect(NavigationService.current()).toBe('Home');
});

function open(screenOf: ComponentType) {
  routes.Sharing = { screen: screenOf };
  return openApp('Sharing');
}

function Product() {
  const user = useStore((state) => state.user);
  const [visible, setVisible] = useState(true);
  const spu = { id: 7, name: '丹东草莓', mainImage: 'https://pictures.example/7.png' };
  return (
    <SharePanel visible={visible} handleClose={() => setVisible(false)} spu={spu} user={user} qrCode="" textTwo="" />
  );
}

test('a shared product carries the invitation code of whoever is signed in', async () => {
  simulation.answer = 'shared';
  await signIn();
  await open(Product);
  fireEvent.click(await screen.findByRole('button', { name: '分享给微信好友' }));
  await waitFor(() => expect(simulation.shared).toHaveLength(1));
  expect(simulation.shared[0]).toEqual({
    title: '丹东草莓',
    path: 'pages/home/productDetail?spuId=7&inviteCode=KIVO01',
    thumbImageUrl: 'https://pictures.example/7.png',
  });
});

test('a poster needs a signed-in user', async () => {
  await open(Product);
  fireEvent.click(await screen.findByRole('button', { name: '生成分享海报' }));
  expect(await screen.findByText('请登录')).toBeTruthy();
  expect(screen.queryByText('保存海报')).toBeNull();
});

test('the card of the invitation leads to the inviter', async () => {
  simulation.answer = 'shared';
  await signIn();
  await open(() => <InviteShareSheet visible close={() => {}} />);
  fireEvent.click(await screen.findByRole('button', { name: '微信' }));
  await waitFor(() => expect(simulation.shared).toHaveLength(1));
  expect(simulation.shared[0]).toMatchObject({ title: '分享直推码', path: '/pages/home/index?inviteCode=KIVO01' });
});

test.each<[typeof OS, boolean, Parameters<typeof turn2MapApp>, RegExp]>([
  [
    'android',
    true,
    [120.1, 30.2, 'gaode', '西湖&店'],
    /^androidamap:.*dlon=120.1&dlat=30.2&dname=%E8%A5%BF%E6%B9%96%26/,
  ],
  ['ios', true, [120.1, 30.2, 'gaode'], /^iosamap:/],
  ['ios', true, [120.1, 0], /^baidumap:.*name:%E7%9B%AE%E6%A0%87%E5%9C%B0%E5%9D%80\|latlng:0,120.1&/],
  ['android', false, [120.1, 30.2], /^https:.*\/direction\?destination=latlng:30.2,120.1\|/],
  ['android', false, [120.1, 30.2, 'gaode'], /^https:.*\/navigation\?to=120.1,30.2,/],
  ['ios', true, [120.1, 30.2, 'other'], /^https:.*\/navigation\?to=120.1,30.2,/],
])('guidance on %s, map app installed: %s, for %j', async (system, installed, place, address) => {
  Platform.OS = system;
  vi.spyOn(Linking, 'canOpenURL').mockResolvedValue(installed);
  const openUrl = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined as never);
  await turn2MapApp(...place);
  expect(openUrl.mock.calls[0]?.[0]).toMatch(address);
});
