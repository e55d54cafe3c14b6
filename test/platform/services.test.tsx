import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { expect, test, vi } from 'vitest';
import { extensionOf } from '@/platform/extension';
import { toChineseMap } from '@/platform/location';
import { openWeb } from '@/platform/web';
import { payWithWechat } from '@/platform/wechat';
import { simulation } from '@/platform/wechat.web';
import { DialogHost } from '@/shell/dialogs/DialogHost';
import { OverlayHost } from '@/shell/overlay';
import { ImageUploader } from '@/widgets/forms/ImageUploader';
import { prepay } from '../../sandbox/world/checkout/payments';
import { chooseFiles, signIn } from '../app';

function Form() {
  const [pictures, setPictures] = useState<string[]>([]);
  return (
    <SafeAreaProvider
      initialMetrics={{
        frame: { x: 0, y: 0, width: 390, height: 600 },
        insets: { top: 0, right: 0, bottom: 0, left: 0 },
      }}
    >
      <ImageUploader
        max={3}
        imageList={pictures}
        onImageUpload={(urls) => setPictures([...pictures, ...urls])}
        onDeleteImage={(index) => setPictures(pictures.filter((_, at) => at !== index))}
      />
      <OverlayHost />
      <DialogHost />
    </SafeAreaProvider>
  );
}
const file = (name: string) => new File(['x'], name, { type: 'image/png' });
const add = () => fireEvent.click(screen.getByRole('button', { name: '添加图片' }));
const pictures = () => screen.queryAllByRole('button', { name: /^查看/ }).length;

test('pictures are uploaded together, shown, and never more than the field takes', async () => {
  await signIn();
  render(<Form />, { wrapper: NavigationContainer });
  add();
  await chooseFiles(file('a.png'), file('b.png'));
  await waitFor(() => expect(pictures()).toBe(2));

  const send = globalThis.fetch;
  globalThis.fetch = async () => Response.json({ code: '000001', message: '', value: ['https://x'] });
  add();
  await chooseFiles(file('c.png'));
  await waitFor(() => expect(screen.queryByText('图片上传中')).toBeNull());
  expect(pictures()).toBe(2);

  globalThis.fetch = send;
  add();
  await chooseFiles(file('c.png'), file('d.png'));
  await waitFor(() => expect(pictures()).toBe(3));
  expect(screen.queryByRole('button', { name: '添加图片' })).toBeNull();

  fireEvent.click(screen.getByRole('button', { name: '查看第3张图片' }));
  await screen.findByText('3 / 3');
  fireEvent.click(screen.getByRole('button', { name: '关闭预览' }));
  await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
});

test('a WeChat payment counts once the server has heard of it', async () => {
  const paid = vi.fn();
  const request = prepay(paid);
  for (const answer of ['cancelled', 'paid'] as const) {
    simulation.answer = answer;
    expect(await payWithWechat(request)).toBe(answer);
    expect(paid).toHaveBeenCalledTimes(answer === 'paid' ? 1 : 0);
  }
  simulation.answer = 'paid';
  expect(await payWithWechat({ ...request, prepayId: 'unknown' })).toBe('failed');
});

test('only web addresses are opened', () => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  for (const url of ['javascript:alert(1)', 'file:///etc/passwd', ' https://x', 'intent://x', 'https://kivo.example/a'])
    openWeb(url);
  expect(open.mock.calls.map(([url]) => url)).toEqual(['https://kivo.example/a']);
  open.mockRestore();
});

test('positions fit Chinese maps, and stay as they are elsewhere', () => {
  const { longitude, latitude } = toChineseMap({ longitude: 116.4, latitude: 39.9 });
  expect([longitude.toFixed(5), latitude.toFixed(5)]).toEqual(['116.40624', '39.90140']);
  expect(toChineseMap({ longitude: 2.35, latitude: 48.85 })).toEqual({ longitude: 2.35, latitude: 48.85 });
});

test.each([
  ['https://x.example/a.b/clip.MOV?name=a.png#t=1.5', 'MOV'],
  ['https://x.example/a.b/clip', 'mp4'],
  ['https://x.example', 'mp4'],
  ['https://x.example/clip.mp4/', 'mp4'],
])('%s is saved as .%s', (url, extension) => expect(extensionOf(url, 'video')).toBe(extension));
