import { centre, emoji, glyph, gradient, text } from './paint';

/** Width and height in the points that the app displays it at, and what is painted in that box. */
export type Recipe = { width: number; height: number; body: string | Promise<string> };
export type Draw = () => Recipe;

export const red = ['#FF2A41', '#FFD3D8'] as const;
export const grey = ['#8A8F99', '#E4E6EB'] as const;
export const dark = ['#333333', '#FFD3D8'] as const;
export const green = ['#7A9758', '#DCE8CC'] as const;
export const white = ['#FFFFFF', 'rgba(255,255,255,.42)'] as const;

/** The house style of the menus: a fine outline over a soft fill. */
export const duo =
  (name: string, size = 24, [stroke, fill]: readonly [string, string] = red): Draw =>
  () => ({ width: size, height: size, body: glyph(`${name}-duotone`, size / 2, size / 2, size, stroke, fill) });
/** For a box of 30 among icons of 20: it looks as large as they do. */
export const duoWithMargin =
  (name: string): Draw =>
  () => ({ width: 30, height: 30, body: glyph(`${name}-duotone`, 15, 15, 20, ...red) });
export const line =
  (name: string, size: number, color: string, height = size): Draw =>
  () => ({ width: size, height, body: glyph(name, size / 2, height / 2, Math.max(size, height), color) });
export const solid = (name: string, size: number, color: string, height = size) =>
  line(`${name}-fill`, size, color, height);
export const disc =
  (name: string, from: string, to: string, size = 52): Draw =>
  () => ({
    width: size,
    height: size,
    body: `${gradient('disc', from, to)}<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="url(#disc)"/>${glyph(`${name}-fill`, size / 2, size / 2, size * 0.58, '#fff')}`,
  });
export const art =
  (name: string, size: number, height = size): Draw =>
  () => ({
    width: size,
    height,
    body: emoji(name).then((it) => centre(it, size / 2, height / 2, Math.min(size, height) * 0.94)),
  });
export const label =
  (words: string, width: number, height: number, from: string, to: string): Draw =>
  () => ({
    width,
    height,
    body: `${gradient('label', from, to, true)}<rect width="${width}" height="${height}" rx="${height / 4}" fill="url(#label)"/>${text(words, width / 2, height * 0.73, height * 0.66, '#fff')}`,
  });
export const pill =
  (words: string, width: number, height: number, color: string, filled: boolean): Draw =>
  () => ({
    width,
    height,
    body: `<rect x=".6" y=".6" width="${width - 1.2}" height="${height - 1.2}" rx="${height / 2 - 0.6}" fill="${filled ? color : '#fff'}" stroke="${color}" stroke-width="1"/>${text(words, width / 2, height * 0.68, height * 0.52, filled ? '#fff' : color)}`,
  });
/** A button whose caption belongs to the picture. */
export const captioned =
  (name: string, words: string, width: number, height: number, color: string): Draw =>
  () => ({
    width,
    height,
    body:
      glyph(name, width / 2, height * 0.36, height * 0.5, color) +
      text(words, width / 2, height * 0.88, Math.min(height * 0.22, (width * 0.96) / words.length), color, {
        weight: 500,
      }),
  });
export const stamp =
  (words: string, color: string): Draw =>
  () => ({
    width: 50,
    height: 50,
    body: `<g transform="rotate(-22 25 25)" fill="none" stroke="${color}"><circle cx="25" cy="25" r="22.500" stroke-width="1.600"/><circle cx="25" cy="25" r="19.500" stroke-width=".7" stroke-dasharray="2 1.500"/><path d="M8 18.500H42M8 31.500H42" stroke-width=".8"/>${text(words, 25, 28.8, 10.5, color, { more: 'stroke="none"' })}</g>`,
  });
export const medal =
  (words: string, from: string, to: string, width = 40, height = 44): Draw =>
  () => ({
    width,
    height,
    body: `<g transform="scale(${width / 40} ${height / 44})">${gradient('metal', from, to)}
      <path d="M11 26 7 42 14 39.500 18 44 22 28zM29 26 33 42 26 39.500 22 44 18 28z" fill="#FB6D6D"/>
      <circle cx="20" cy="18" r="17" fill="url(#metal)"/><circle cx="20" cy="18" r="13" fill="#fff" fill-opacity=".24" stroke="#fff" stroke-opacity=".75"/>
      ${/^\w$/.test(words) ? text(words, 20, 24.5, 18, '#fff') : glyph(`${words}-fill`, 20, 18, 17, '#fff')}</g>`,
  });
export const ticket =
  (name: string, words: string, from: string, to: string): Draw =>
  () => ({
    width: 80,
    height: 80,
    body: `${gradient('ticket', from, to)}<path d="M10 4H70A6 6 0 0 1 76 10V46A5 5 0 0 0 76 56V70A6 6 0 0 1 70 76H10A6 6 0 0 1 4 70V56A5 5 0 0 0 4 46V10A6 6 0 0 1 10 4z" fill="url(#ticket)"/>
      <circle cx="40" cy="27" r="17" fill="#fff" fill-opacity=".22"/>${glyph(`${name}-fill`, 40, 27, 24, '#fff')}<path d="M12 51H68" stroke="#fff" stroke-opacity=".6" stroke-dasharray="3 3"/>${text(words, 40, 68.5, 12.5, '#fff')}`,
  });
/** A wide background for text that the app lays over it, with a large faint mark, as a rule at its right end. */
export const panel =
  (
    width: number,
    height: number,
    from: string,
    to: string,
    mark: string,
    { words = '', radius = 0, color = '#fff', at = width - height * 0.42 } = {},
  ): Draw =>
  () => ({
    width,
    height,
    body: `<clipPath id="frame"><rect width="${width}" height="${height}" rx="${radius}"/></clipPath><g clip-path="url(#frame)">${gradient('panel', from, to, true)}
      <rect width="${width}" height="${height}" fill="url(#panel)"/><g fill="${color}" fill-opacity=".09"><circle cx="${width * 0.84}" cy="${height * 0.08}" r="${height * 0.62}"/><circle cx="${width * 0.62}" cy="${height * 1.1}" r="${height * 0.5}"/></g>
      <g opacity=".2">${glyph(`${mark}-fill`, at, height * 0.6, height * 0.66, color)}</g>${words && text(words, 20, height / 2 + 6, 17, color, { anchor: 'start' })}</g>`,
  });
export const upload =
  (name: string, words: string): Draw =>
  () => ({
    width: 90,
    height: 90,
    body: `<rect x="1" y="1" width="88" height="88" rx="8" fill="#F7F8FA" stroke="#D5D8DE" stroke-dasharray="4 3"/>${glyph(name, 45, 37, 30, '#9E9E9E')}${text(words, 45, 71, 12, '#9E9E9E', { weight: 400 })}`,
  });
export const lorry =
  (size: number, [stroke, fill]: readonly [string, string]): Draw =>
  () => ({
    width: size,
    height: size,
    body: `<g transform="scale(${size / 24})" fill="${fill}" stroke="${stroke}" stroke-width="1.500" stroke-linejoin="round"><path d="M2.500 6.500A1.500 1.500 0 0 1 4 5H13.500A1.500 1.500 0 0 1 15 6.500V17H2.500z"/><path d="M15 9H18.200A1.500 1.500 0 0 1 19.500 9.700L21.300 12.700A1.500 1.500 0 0 1 21.500 13.500V17H15z" fill="none"/><circle cx="7" cy="17.500" r="2"/><circle cx="17.500" cy="17.500" r="2"/></g>`,
  });
export const board = (): Recipe => {
  const bulbs = Array.from({ length: 40 }, (_, i) => {
    const [edge, step] = [Math.floor(i / 10), 16 + (i % 10) * 32.5];
    const [x, y] = [
      [step, 11],
      [329, step],
      [340 - step, 329],
      [11, 340 - step],
    ][edge]!;
    return `<circle cx="${x}" cy="${y}" r="4" fill="${i % 2 ? '#FFE9A8' : '#fff'}"/>`;
  });
  return {
    width: 340,
    height: 340,
    body: `${gradient('rim', '#FF6A5C', '#FF2A41')}<rect width="340" height="340" rx="26" fill="url(#rim)"/>${gradient('felt', '#FFF3E2', '#FFD9C9')}<rect x="22" y="22" width="296" height="296" rx="16" fill="url(#felt)"/>${bulbs.join('')}`,
  };
};

export const visitor = (size: number): Recipe => ({
  width: size,
  height: size,
  body: `${gradient('sky', '#FFE4E0', '#FFC4C2')}<rect width="${size}" height="${size}" fill="url(#sky)"/><g fill="#fff" transform="scale(${size / 100})"><circle cx="50" cy="40" r="18"/><path d="M14 100C14 76 30 66 50 66S86 76 86 100z"/></g>`,
});
export const logo = (size: number): Recipe => ({
  width: size,
  height: size,
  body: `${gradient('brand', '#FF6B5E', '#FF2A41')}<rect width="${size}" height="${size}" fill="url(#brand)"/><g transform="scale(${size / 1024})">
    <path d="M512 372C506 300 470 226 372 208C366 300 418 364 512 372z" fill="#FFD9C9"/><path d="M512 372C514 288 566 206 676 196C684 298 620 368 512 372z" fill="#fff"/>
    <path d="M332 368H692A52 52 0 0 1 744 416L770 740A72 72 0 0 1 698 818H326A72 72 0 0 1 254 740L280 416A52 52 0 0 1 332 368z" fill="#fff"/><path d="M396 560C420 664 604 664 628 560" fill="none" stroke="#FF3A4B" stroke-width="46" stroke-linecap="round"/></g>`,
});
/** A sample of a paper that applicants have to photograph. */
export const paper =
  (title: string, mark: string, from: string, to: string): Draw =>
  () => ({
    width: 306,
    height: 195,
    body: `${gradient('paper', from, to)}<rect x="3" y="3" width="300" height="189" rx="14" fill="url(#paper)" stroke="#fff" stroke-width="3"/>
      ${text(title, 24, 42, 19, '#4A5568', { anchor: 'start' })}<g fill="#4A5568" fill-opacity=".22"><rect x="24" y="64" width="128" height="11" rx="5.500"/><rect x="24" y="90" width="150" height="11" rx="5.500"/><rect x="24" y="116" width="112" height="11" rx="5.500"/><rect x="24" y="154" width="190" height="13" rx="6.500"/></g>
      <rect x="200" y="52" width="82" height="92" rx="8" fill="#fff" fill-opacity=".7"/>${glyph(`${mark}-duotone`, 241, 98, 66, '#6B7A99', '#C9D3E8')}${text('样本', 262, 176, 17, '#FF4A4A', { more: 'fill-opacity=".7"' })}`,
  });
export const cover =
  (name: string, width: number, height: number, from: string, to: string, words = ''): Draw =>
  () => ({
    width,
    height,
    body: emoji(name).then(
      (it) =>
        `${gradient('cover', from, to)}<rect width="${width}" height="${height}" fill="url(#cover)"/><circle cx="${width / 2}" cy="${height * 0.46}" r="${width * 0.42}" fill="#fff" fill-opacity=".2"/><circle cx="${width / 2}" cy="${height * 0.46}" r="${width * 0.31}" fill="#fff" fill-opacity=".2"/>${centre(it, width / 2, height * 0.46, width * 0.46)}${words && text(words, width / 2, height * 0.86, width * 0.1, '#fff')}`,
    ),
  });

/** Two faint hills for the foot of a card. */
export const waves =
  (color: string): Draw =>
  () => ({
    width: 170,
    height: 40,
    body: `<g fill="${color}" fill-opacity=".12"><path d="M0 26Q28 10 58 22T116 16T170 4V40H0z"/><path d="M0 34Q36 38 70 28T128 27T170 18V40H0z"/></g>`,
  });
