import { type Cutout, emoji, gradient, hash, paint, stand, centre } from './paint';

export const tone = (hue: number, saturation: number, light: number) =>
  `hsl(${(hue + 360) % 360}, ${saturation}%, ${light}%)`;

export const softShadow = `<radialGradient id="shade"><stop offset="0" stop-color="#2B1A1A" stop-opacity=".38"/><stop offset=".55" stop-color="#2B1A1A" stop-opacity=".16"/><stop offset="1" stop-color="#2B1A1A" stop-opacity="0"/></radialGradient>`;
export const shadow = (x: number, y: number, width: number, height = width * 0.16) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${height / 2}" fill="url(#shade)"/>`;

const ball = (x: number, y: number, size: number, hue: number) => `
  <radialGradient id="ball${x}" cx=".36" cy=".3" r=".8"><stop offset="0" stop-color="${tone(hue, 80, 96)}"/><stop offset="1" stop-color="${tone(hue, 55, 74)}"/></radialGradient>
  ${shadow(x + 4, y + size / 2 - 2, size * 1.3)}<circle cx="${x}" cy="${y}" r="${size / 2}" fill="url(#ball${x})"/>`;

export const windowLight = `<g fill="#fff" fill-opacity=".26"><path d="M-40 330 250 0H360L-40 455z"/><path d="M-40 500 400 0H440L-40 545z"/></g>`;

export const plinth = (x: number, y: number, width: number, height: number, hue: number) => {
  const [r, flat] = [width / 2, width * 0.1];
  return `${gradient('side', tone(hue, 42, 93), tone(hue, 38, 78), true)}${gradient('top', tone(hue, 60, 97), tone(hue, 45, 91))}
    <ellipse cx="${x + 22}" cy="${y + height + 6}" rx="${r * 1.22}" ry="${flat * 1.5}" fill="url(#shade)"/>
    <path d="M${x - r} ${y}V${y + height}A${r} ${flat} 0 0 0 ${x + r} ${y + height}V${y}z" fill="url(#side)"/>
    <ellipse cx="${x}" cy="${y}" rx="${r}" ry="${flat}" fill="url(#top)"/>`;
};

const room = (hue: number, floor = 452) => `
  ${gradient('wall', tone(hue, 62, 93), tone(hue, 52, 86))}${gradient('floor', tone(hue, 45, 83), tone(hue, 60, 94))}
  <rect width="640" height="${floor}" fill="url(#wall)"/><rect y="${floor}" width="640" height="${640 - floor}" fill="url(#floor)"/>`;

type Scene = (goods: Cutout, prop: Cutout, hue: number) => string;

const rooms: Scene[] = [
  // on a round plinth before a paper sun
  (goods, _, hue) => `${room(hue)}
    <circle cx="320" cy="262" r="212" fill="${tone(hue, 75, 97)}" fill-opacity=".75"/>${windowLight}
    ${plinth(320, 498, 400, 66, hue)}${shadow(326, 500, 300)}
    ${ball(92, 548, 56, hue + 24)}${ball(548, 560, 38, hue - 20)}
    ${stand(goods, 320, 506, 350, 350)}`,
  // three pieces in front of an arch
  (goods, _, hue) => `${room(hue, 470)}
    ${gradient('arch', tone(hue, 48, 78), tone(hue, 58, 90))}
    <path d="M132 470V262a188 188 0 0 1 376 0V470z" fill="url(#arch)"/><path d="M132 470V262a188 188 0 0 1 376 0V470" fill="none" stroke="#fff" stroke-opacity=".6" stroke-width="7"/>
    ${shadow(130, 500, 210)}${stand(goods, 126, 502, 180, 190)}${shadow(520, 506, 190)}${stand(goods, 516, 508, 160, 170)}
    ${shadow(326, 560, 320)}${stand(goods, 320, 564, 300, 340)}`,
  // on a shelf at home, beside a plant
  (goods, prop, hue) => `${room(hue, 640)}${windowLight}
    ${gradient('wood', '#F0D2AC', '#DDB183')}${gradient('edge', '#CB9C6C', '#B98A5B')}
    <rect x="0" y="520" width="640" height="34" fill="url(#wood)"/><rect x="0" y="554" width="640" height="26" fill="url(#edge)"/>
    <rect y="580" width="640" height="60" fill="${tone(hue, 40, 76)}" fill-opacity=".7"/>
    ${shadow(552, 530, 150, 20)}${stand(prop, 546, 534, 130, 170)}
    ${shadow(264, 534, 350, 34)}${stand(goods, 260, 542, 360, 380)}`,
  // near, in a ring of light
  (
    goods,
    _,
    hue,
  ) => `<radialGradient id="glow" cy=".46" r=".72"><stop offset="0" stop-color="#fff"/><stop offset=".5" stop-color="${tone(hue, 70, 94)}"/><stop offset="1" stop-color="${tone(hue, 58, 80)}"/></radialGradient>
    <rect width="640" height="640" fill="url(#glow)"/>
    <circle cx="320" cy="306" r="268" fill="none" stroke="#fff" stroke-opacity=".8" stroke-width="5"/><circle cx="320" cy="306" r="292" fill="none" stroke="#fff" stroke-opacity=".45" stroke-width="2"/>
    ${shadow(320, 560, 400, 50)}${stand(goods, 320, 562, 450, 460)}`,
];

/** A table seen from above. */
const table: Scene = (goods, prop, hue) => {
  const pieces = [
    [320, 318, 286, -8],
    [116, 140, 146, 24],
    [522, 136, 150, -28],
    [118, 508, 148, -20],
    [524, 506, 146, 18],
  ] as const;
  return `${gradient('cloth', tone(hue, 66, 90), tone(hue, 60, 82))}<rect width="640" height="640" fill="url(#cloth)"/>
      <circle cx="320" cy="320" r="206" fill="${tone(hue, 70, 96)}"/><circle cx="320" cy="320" r="184" fill="none" stroke="${tone(hue, 50, 86)}" stroke-width="3"/>
      ${pieces.map(([x, y, size]) => shadow(x + 12, y + 20, size * 1.25, size * 1.2)).join('')}
      ${centre(prop, 322, 84, 62, 30)}${centre(prop, 318, 572, 58, -150)}
      ${pieces.map(([x, y, size, turn]) => centre(goods, x, y, size, turn)).join('')}`;
};

const props = ['potted-plant', 'tulip', 'seedling', 'blossom', 'herb', 'hibiscus', 'sunflower'];

/** Neighbours in a list start with different rooms; a gallery goes through them all, with the table in its middle. */
export const productPhoto = async (icon: string, variant: number) => {
  const turn = hash(icon) + variant;
  const goods = await emoji(icon);
  const prop = await emoji(props.filter((name) => name !== icon)[turn % (props.length - 1)]!);
  const hue = goods.hue + [12, 0, 28, 180, -24][variant % 5]!;
  const scene = variant % 5 === 3 ? table : rooms[(variant > 3 ? turn - 1 : turn) % rooms.length]!;
  return paint(640, 640, softShadow + scene(goods, prop, hue));
};
