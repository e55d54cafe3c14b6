import { treePicture } from './farm';
import { farmFilms } from './farmFilms';
import { gifOf } from './film';
import { productPhoto } from './goods';
import { invitation } from './invitation';
import { invoiceDocument, invoicePicture } from './invoice';
import { entry, paint } from './paint';
import { postCover } from './posts';
import type { Recipe } from './recipes';
import { resourcePicture } from './resource';
import { advertisement, avatar, backdrop, banner, photo, productStory, shopSign, thing, zone } from './scenes';
import { shopFront, visitStory } from './shops';
import { venueCover } from './venue';

type Picture = { type: string; body: Uint8Array<ArrayBuffer> };

const small = async (recipe: Recipe) => paint(recipe.width, recipe.height, await recipe.body, 3);

/** Folder → drawing; `name` is the file's name without its ending, `number` what follows its last hyphen. */
const families: Record<string, (name: string, thing: string, number: number) => Promise<Uint8Array<ArrayBuffer>>> = {
  goods: (_, icon, variant) => productPhoto(icon, variant),
  detail: (_, icon, page) => productStory(icon, page),
  tree: async (_, fruit, stage) => small(await treePicture(fruit, stage)),
  backdrop,
  banner,
  invitation,
  invoice: async (_, number, cents) => invoicePicture(number, cents),
  zone,
  ad: advertisement,
  avatar,
  store: shopSign,
  front: (_, icon, view) => shopFront(icon, view),
  visit: visitStory,
  photo,
  post: (_, things, height) => postCover(things, height),
  icon: thing,
  venue: venueCover,
};

const draw = (path: string) => {
  const [, folder = '', name = ''] = /([^/]*)\/([^/]+?)(?:\.\w+)?$/.exec(path) ?? [];
  const [, icon = name, number = '1'] = /^(.+)-(\d+)$/.exec(name) ?? [];
  const family = entry(families, folder);
  return family ? family(name, icon, Number(number)) : small(resourcePicture(path));
};

const drawn = new Map<string, Promise<Picture>>();
const kept = 600;

/** Answers every path: what no table knows gets a quiet drawing that fits its words. */
export const drawPicture = (url: string): Promise<Picture> => {
  const path = readable(url);
  const [, number, cents] = /^invoice\/(\d+)-(\d+)\.pdf$/.exec(path) ?? [];
  if (number) return Promise.resolve({ type: 'application/pdf', body: invoiceDocument(number, Number(cents)) });
  let picture = drawn.get(path);
  if (!picture) {
    const film = entry(farmFilms, /([^/]+)\.gif$/.exec(path)?.[1] ?? '');
    picture = film
      ? gifOf(film).then((body) => ({ type: 'image/gif', body }))
      : draw(path).then((body) => ({ type: 'image/png', body }));
    drawn.set(path, picture);
    if (drawn.size > kept) drawn.delete(drawn.keys().next().value!);
  }
  return picture;
};

const readable = (url: string) => {
  try {
    return decodeURIComponent(url);
  } catch {
    return url;
  }
};
