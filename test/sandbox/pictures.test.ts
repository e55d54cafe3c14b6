import { expect, test } from 'vitest';
import { drawPicture } from '../../sandbox/pictures';
import { hasEmoji } from '../../sandbox/pictures/paint';
import { icons } from '../../sandbox/pictures/resource';
import { categories, goods } from '../../sandbox/world/catalogue/demoGoods';
import { localShops } from '../../sandbox/world/catalogue/shops/demoLocalShops';
import { stores } from '../../sandbox/world/catalogue/shops/demoStores';

const size = async (path: string) => {
  const { type, body } = await drawPicture(path);
  const data = new DataView(body.buffer);
  expect([type, data.getUint32(0)], path).toEqual(['image/png', 0x89504e47]);
  return `${data.getUint32(16)}x${data.getUint32(20)}`;
};

test('every named picture has the size it is drawn at', async () => {
  const sizes = Object.entries(icons).map(async ([name, recipe]) => {
    const { width, height } = recipe();
    expect(await size(`resource/kivo/${name}.png`), name).toBe(`${width * 3}x${height * 3}`);
  });
  await Promise.all(sizes);
}, 30_000);

test('families answer in their size, and any other path is answered too', async () => {
  const sizes = {
    'goods/red-apple-1.png': '640x640',
    'goods/no-such-thing-9.png': '640x640',
    'banner/fruit.png': '1035x450',
    'ad/flash.png': '750x1334',
    'avatar/12.png': '200x200',
    'resource/kivo/up-arrow%402x.png': '30x30',
    'resource/default-avatar': '300x300',
    'constructor/toString.png': '120x120',
    'banner/constructor.png': '1035x450',
    '%E0%A4%A': '120x120',
  };
  const found = await Promise.all(Object.keys(sizes).map(async (path) => [path, await size(path)]));
  expect(Object.fromEntries(found)).toEqual(sizes);
});

test.each(['expression2-mouse', 'watering', 'fertilize'])('%s.gif moves', async (name) => {
  const { type, body } = await drawPicture(`resource/kivo/${name}.gif`);
  // Each frame begins with the block that tells how long it shows.
  const frames = Buffer.from(body).toString('latin1').split('\x21\xf9\x04').slice(1);
  expect([type, new Set(frames).size > 5]).toEqual(['image/gif', true]);
});

test('everything on sale has a drawing', () => {
  const things = [...goods, ...categories, ...categories.flatMap((it) => it.children), ...localShops];
  const names = [...things, ...localShops.flatMap((it) => it.items)].map((it) => it.icon);
  const signs = stores.map((it) => it.avatar.replace(/^store\/|\.png$/g, ''));
  expect([...names, ...signs].filter((name) => !hasEmoji(name))).toEqual([]);
});
