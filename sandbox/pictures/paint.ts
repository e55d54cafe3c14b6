import { font } from './fonts';
import { iconSet } from './iconSet';
import { render } from './render';

/** A picture with a transparent background: `box` is the part that is really painted, in fractions of its side. */
export type Cutout = {
  href: string;
  box: { left: number; top: number; width: number; height: number };
  hue: number;
};

const emojiBody = iconSet('fluent-emoji');
const glyphBody = iconSet('ph');
export const hasEmoji = (name: string) => emojiBody(name) !== undefined;
export const hasGlyph = (name: string) => glyphBody(name) !== undefined;

const renderAt = (svg: string, width: number, words = false) =>
  render(svg, { fitTo: { mode: 'width', value: width }, ...(words && { font }) });

const base64 = (bytes: Uint8Array) => Buffer.from(bytes).toString('base64');

const family = 'font-family="Noto Sans CJK SC, PingFang SC, Microsoft YaHei, WenQuanYi Micro Hei"';
let chinese: Promise<boolean> | undefined;
/** Without a Chinese font every character gives the same empty frame; pictures then go without words. */
const hasChinese = () =>
  (chinese ??= Promise.all(
    ['好', '茶'].map(async (word) => {
      const image = await renderAt(
        `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 30 30">${text(word, 15, 22, 20, '#000')}</svg>`,
        30,
        true,
      );
      return base64(image.png);
    }),
  ).then(([a, b]) => a !== b));

/** `scale` is the number of pixels for one unit of the drawing. */
export const paint = async (width: number, height: number, body: string, scale = 1) => {
  const words = body.includes(family);
  const shown = words && !(await hasChinese()) ? body.replaceAll(/<text font-family="Noto.*?<\/text>/g, '') : body;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${shown}</svg>`;
  return new Uint8Array((await renderAt(svg, Math.round(width * scale), words)).png);
};

const side = 360;
const cutouts = new Map<string, Promise<Cutout>>();
/** Painted once and then placed as a bitmap: the icons are full of filters, and a scene shows several of them. */
export const emoji = (name: string): Promise<Cutout> => {
  const known = hasEmoji(name) ? name : 'wrapped-gift';
  let cutout = cutouts.get(known);
  if (!cutout) cutouts.set(known, (cutout = cutOut(known)));
  return cutout;
};

const cutOut = async (name: string): Promise<Cutout> => {
  const image = await renderAt(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32">${emojiBody(name)}</svg>`,
    side,
  );
  const pixels = image.pixels;
  let [left, top, right, bottom, x, y] = [side, side, 0, 0, 0, 0];
  for (let i = 0; i < side * side; i += 3) {
    if (pixels[i * 4 + 3]! < 40) continue;
    const [r, g, b] = [pixels[i * 4]!, pixels[i * 4 + 1]!, pixels[i * 4 + 2]!];
    const [px, py] = [i % side, Math.floor(i / side)];
    [left, top, right, bottom] = [Math.min(left, px), Math.min(top, py), Math.max(right, px), Math.max(bottom, py)];
    // red, green and blue as three arrows of equal angles: their sum points at the mean hue
    x += r - (g + b) / 2;
    y += (Math.sqrt(3) / 2) * (g - b);
  }
  return {
    href: `data:image/png;base64,${base64(image.png)}`,
    box: { left: left / side, top: top / side, width: (right - left + 1) / side, height: (bottom - top + 1) / side },
    hue: Math.round((Math.atan2(y, x) * 180) / Math.PI + 360) % 360,
  };
};

/** Puts what is painted of a cutout into a box: centred across, standing on the line `ground`. */
export const stand = ({ href, box }: Cutout, x: number, ground: number, width: number, height: number, turn = 0) => {
  const size = Math.min(width / box.width, height / box.height);
  const left = x - (box.left + box.width / 2) * size;
  const top = ground - (box.top + box.height) * size;
  const rotate = turn ? ` transform="rotate(${turn} ${x} ${ground - (box.height * size) / 2})"` : '';
  return `<image href="${href}" x="${left}" y="${top}" width="${size}" height="${size}"${rotate}/>`;
};
/** The same around a middle point, for things seen from above or set in a frame. */
export const centre = (cutout: Cutout, x: number, y: number, size: number, turn = 0) => {
  const { width, height } = cutout.box;
  const scale = size / Math.max(width, height);
  return stand(cutout, x, y + (height * scale) / 2, size, size, turn);
};

export const text = (
  words: string,
  x: number,
  y: number,
  size: number,
  color: string,
  { anchor = 'middle', weight = 700, more = '' } = {},
) =>
  `<text ${family} x="${x}" y="${y}" font-size="${size}" font-weight="${weight}" fill="${color}" text-anchor="${anchor}" ${more}>${words}</text>`;

/** An icon of the set that the app itself uses, centred on a point; `fill` is for the soft part of a duotone one. */
export const glyph = (name: string, x: number, y: number, size: number, color: string, fill?: string) =>
  `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 256})" color="${color}">${(glyphBody(name) ?? '').replace('opacity=".2"', fill ? `fill="${fill}"` : '$&')}</g>`;

export const gradient = (id: string, from: string, to: string, across = false) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="${across ? 1 : 0}" y2="${across ? 0 : 1}"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/** Names come from URLs, so `constructor` and its like must not find anything. */
export const entry = <T>(table: Record<string, T>, name: string) =>
  Object.hasOwn(table, name) ? table[name] : undefined;

/** A number that is always the same for a text, to choose among variants. */
export const hash = (words: string) => {
  let sum = 7;
  for (const letter of words) sum = (sum * 31 + letter.charCodeAt(0)) >>> 0;
  return sum;
};
