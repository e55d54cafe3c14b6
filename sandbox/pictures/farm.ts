import { type Cutout, centre, emoji, glyph, gradient, stand, text } from './paint';
import type { Recipe } from './recipes';

const drawing =
  (width: number, height: number, body: string): (() => Recipe) =>
  () => ({ width, height, body });

/** Lays emoji into a drawing: [name, middle, ground line, size]. */
const placed = async (things: [string, number, number, number][]) => {
  const cutouts = await Promise.all(things.map(([name]) => emoji(name)));
  return things.map(([, x, ground, size], i) => stand(cutouts[i] as Cutout, x, ground, size, size)).join('');
};

/** A round wooden button, as in a game. */
const button =
  (name: string, size = 52): (() => Recipe) =>
  () => ({
    width: size,
    height: size,
    body: emoji(name).then(
      (
        it,
      ) => `${gradient('wood', '#FFE7B8', '#F3B765')}<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2 - 1.5}" fill="url(#wood)" stroke="#C9803A" stroke-width="2"/>
        <circle cx="${size / 2}" cy="${size / 2}" r="${size / 2 - 5}" fill="#FFF7E2"/>${centre(it, size / 2, size / 2, size * 0.58)}`,
    ),
  });
const sheetHead =
  (words: string, height: number, from: string, to: string, ...things: [string, string]): (() => Recipe) =>
  () => ({
    width: 390,
    height,
    body: placed([
      [things[0], 40, height - 8, Math.min(44, height - 14)],
      [things[1], words ? 292 : 88, height - 8, Math.min(34, height - 18)],
    ]).then(
      (
        props,
      ) => `${gradient('head', from, to)}<path d="M0 ${height}V18A18 18 0 0 1 18 0H372A18 18 0 0 1 390 18V${height}z" fill="url(#head)"/>
        <path d="M0 ${height}Q98 ${height - 16} 195 ${height - 6}T390 ${height - 10}V${height}z" fill="#fff" fill-opacity=".3"/>${props}${text(words, 195, height / 2 + 8, 21, '#fff', { more: 'letter-spacing="3"' })}`,
    ),
  });

const cloud = (x: number, y: number, size: number) =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M0 0a11 11 0 0 1 4-21 17 17 0 0 1 31-5 13 13 0 0 1 20 9 9 9 0 0 1 1 17z" fill="#fff" fill-opacity=".85"/>`;
const landscape = (width: number, height: number, horizon: number) => `
  ${gradient('sky', '#7CCBFF', '#E6F8FF')}${gradient('far', '#B5E08B', '#8FCB67')}${gradient('near', '#A5DB6E', '#5FB04A')}
  <rect width="${width}" height="${height}" fill="url(#sky)"/>
  <circle cx="${width * 0.8}" cy="${horizon - 210}" r="62" fill="#FFF3B8" fill-opacity=".45"/><circle cx="${width * 0.8}" cy="${horizon - 210}" r="36" fill="#FFE27A"/>
  ${cloud(36, horizon - 190, 1.5)}${cloud(230, horizon - 130, 1.1)}${cloud(130, horizon - 260, 0.9)}
  <path d="M0 ${horizon}Q${width * 0.24} ${horizon - 76} ${width * 0.5} ${horizon - 12}T${width} ${horizon - 46}V${height}H0z" fill="url(#far)"/>
  <path d="M0 ${horizon + 54}Q${width * 0.36} ${horizon - 8} ${width * 0.64} ${horizon + 34}T${width} ${horizon + 22}V${height}H0z" fill="url(#near)"/>
  <g stroke="#4E9A3C" stroke-opacity=".5" stroke-width="2.500" stroke-linecap="round">${Array.from(
    { length: 46 },
    (_, i) => {
      const [x, y] = [(i * 89) % width, horizon + 80 + ((i * 53) % (height - horizon - 80))];
      return `<path d="M${x} ${y}l-4-9M${x} ${y}v-11M${x} ${y}l4-9"/>`;
    },
  ).join('')}</g>`;
const fence = (width: number, y: number) =>
  `<g fill="#F6E3C0" stroke="#D9B582">${`<path d="M0 ${y + 12}H${width}V${y + 19}H0zM0 ${y + 30}H${width}V${y + 37}H0z"/>`}${Array.from({ length: Math.ceil(width / 34) }, (_, i) => `<path d="M${i * 34 + 8} ${y + 50}V${y + 6}l7-7 7 7V${y + 50}z"/>`).join('')}</g>`;

const scene =
  (
    width: number,
    height: number,
    horizon: number,
    more: string,
    things: [string, number, number, number][],
  ): (() => Recipe) =>
  () => ({ width, height, body: placed(things).then((props) => landscape(width, height, horizon) + more + props) });

const soil = (x: number, y: number, width: number) =>
  `<ellipse cx="${x}" cy="${y + 4}" rx="${width / 2}" ry="${width * 0.11}" fill="#7A4E2D"/><ellipse cx="${x}" cy="${y}" rx="${width / 2 - 6}" ry="${width * 0.09}" fill="#9A673E"/>`;
const crown = (x: number, y: number, size: number) =>
  `${gradient('leaf', '#6CC944', '#257F33')}<g fill="url(#leaf)">${[
    [0, -0.52, 0.5],
    [-0.5, -0.14, 0.44],
    [0.5, -0.14, 0.44],
    [-0.26, 0.16, 0.4],
    [0.26, 0.16, 0.4],
    [0, -0.12, 0.5],
  ]
    .map(([dx, dy, r]) => `<circle cx="${x + dx! * size}" cy="${y + dy! * size}" r="${r! * size}"/>`)
    .join('')}</g>`;
const trunk = (x: number, y: number, width: number, height: number) =>
  `<path d="M${x - width / 2} ${y}Q${x - width / 3} ${y - height / 2} ${x - width / 4} ${y - height}H${x + width / 4}Q${x + width / 3} ${y - height / 2} ${x + width / 2} ${y}z" fill="#9C6B42"/>`;

/** Tells what a tree will bear. */
const fruitSign = async (fruit: string) =>
  `<path d="M86 300H96V346H86z" fill="#9C6B42"/><rect x="56" y="250" width="70" height="64" rx="12" fill="#FFF3D6" stroke="#C9803A" stroke-width="3"/>${centre(await emoji(fruit), 91, 282, 48)}`;

/** A fruit tree from the first leaves (0) through its blossom (2) to the harvest (3). */
export const treePicture = async (fruit: string, stage: number): Promise<Recipe> => {
  const ground = soil(187, 338, 170) + (stage < 3 ? await fruitSign(fruit) : '');
  if (stage < 1) return { width: 375, height: 375, body: ground + (await placed([['seedling', 194, 340, 160]])) };
  const size = [0, 80, 112, 124][Math.min(stage, 3)]!;
  const top = 338 - size * 1.5;
  const spots = [
    [-0.52, -0.1],
    [0.02, -0.56],
    [0.54, -0.12],
    [-0.2, 0.2],
    [0.3, 0.3],
    [0.04, -0.1],
  ] as const;
  const hung = await emoji(stage === 2 ? 'cherry-blossom' : fruit);
  const fruits = spots.map(([x, y]) =>
    centre(hung, 187 + x * size, top + y * size, size * (stage === 2 ? 0.24 : 0.36)),
  );
  return {
    width: 375,
    height: 375,
    body:
      ground + trunk(187, 340, size * 0.34, size * 1.3) + crown(187, top, size) + (stage > 1 ? fruits.join('') : ''),
  };
};

// The cow's face, and whatever it wears, has its middle 114 from the left of the head's box of 190 by 150.
const [coat, spot, snout] = ['#FFFDF8', '#4A3B36', '#FFC4BF'];
const edge = 'stroke="#4A3B36" stroke-width="2.500" stroke-linejoin="round"';
const cowHead = `
  <path d="M80 34Q62 26 66 6Q82 8 94 26zM148 34Q166 26 162 6Q146 8 134 26z" fill="#F3D9A4" ${edge}/>
  <path d="M66 52Q34 34 40 62Q50 80 72 70z" fill="${spot}"/><path d="M162 52Q194 34 188 62Q178 80 156 70z" fill="${coat}" ${edge}/><path d="M166 57Q184 48 180 62Q174 70 162 66z" fill="${snout}"/>
  <path d="M114 22C154 22 164 48 164 78S150 142 114 142 64 108 64 78 74 22 114 22z" fill="${coat}" ${edge}/>
  <path d="M66 74C62 42 82 22 112 23C104 40 106 84 84 96C72 96 68 90 66 74z" fill="${spot}"/>
  <ellipse cx="114" cy="118" rx="46" ry="27" fill="${snout}" ${edge}/><ellipse cx="98" cy="110" rx="4.500" ry="6" fill="#C98580"/><ellipse cx="130" cy="110" rx="4.500" ry="6" fill="#C98580"/>`;
const openEyes = [92, 136]
  .map(
    (x) =>
      `<circle cx="${x}" cy="72" r="10.500" fill="#fff"/><circle cx="${x}" cy="73" r="7.500" fill="#2A1E1B"/><circle cx="${x + 2.5}" cy="69.500" r="2.600" fill="#fff"/>`,
  )
  .join('');
const happyEyes = [92, 136]
  .map(
    (x) =>
      `<circle cx="${x}" cy="72" r="10.500" fill="#fff"/><path d="M${x - 6} 75Q${x} 65 ${x + 6} 75" fill="none" stroke="#2A1E1B" stroke-width="3.500" stroke-linecap="round"/>`,
  )
  .join('');
const cowBody = `
  <path d="M172 150Q200 140 190 104" fill="none" stroke="#4A3B36" stroke-width="5" stroke-linecap="round"/><circle cx="190" cy="100" r="8" fill="${spot}"/>
  <path d="M74 168V214H104V168zM124 168V214H154V168z" fill="${coat}" ${edge}/><path d="M71 206H107V224H71zM121 206H157V224H121z" fill="${spot}"/>
  <path d="M114 4C156 4 172 50 172 104S156 188 114 188 56 158 56 104 72 4 114 4z" fill="${coat}" ${edge}/>
  <path d="M168 74C150 66 136 82 142 100S166 124 171 108zM60 124C74 118 88 132 84 150S74 170 69 164z" fill="${spot}"/><ellipse cx="114" cy="140" rx="30" ry="34" fill="${snout}" fill-opacity=".75"/>`;

/** A bunch of grass that fans out from one point. */
const blades = (x: number, y: number, count: number, length: number) =>
  Array.from({ length: count }, (_, i) => {
    const tip = y - length * (i % 2 ? 0.84 : 1);
    return `<path transform="rotate(${(i - (count - 1) / 2) * 8.5} ${x} ${y})" d="M${x - 3} ${y}Q${x - 11} ${y - length * 0.6} ${x} ${tip}Q${x + 11} ${y - length * 0.6} ${x + 3} ${y}z" fill="${['#B8F05A', '#5CC23A', '#8BDD45'][i % 3]}" stroke="#2C7A28" stroke-width="1.500" stroke-linejoin="round"/>`;
  }).join('');
const basket = `${gradient('wicker', '#F3B765', '#C9803A')}<g stroke="#8A4B16" stroke-width="2" stroke-linejoin="round"><path d="M16 56H84L76 94H24z" fill="url(#wicker)"/><path d="M19 70H81M22 82H78M34 58L37 94M50 58V94M66 58L63 94" stroke-opacity=".4"/><rect x="11" y="50" width="78" height="10" rx="5" fill="#FFD792"/></g>`;
const milkPail = `${gradient('pail', '#E3F1FB', '#8FB4D2', true)}<g stroke="#4A6F8F" stroke-width="2" stroke-linejoin="round"><path d="M18 40C16-4 84-4 82 40" fill="none" stroke-width="3"/><path d="M16 38L25 94H75L84 38z" fill="url(#pail)"/><path d="M19 58Q50 68 81 58L79 70Q50 80 21 70z" fill="#3FA3F0"/><ellipse cx="50" cy="38" rx="35" ry="10" fill="#fff"/></g><path d="M32 42H58V51a4 4 0 0 1-8 0a4 4 0 0 0-8 0v5a5 5 0 0 1-10 0z" fill="#fff"/>`;

export const farm: Record<string, () => Recipe> = {
  'farm-bg': scene(390, 1013, 520, fence(390, 560), [
    ['house-with-garden', 78, 556, 128],
    ['deciduous-tree', 346, 578, 120],
    ['sunflower', 26, 640, 46],
    ['tulip', 366, 660, 40],
  ]),
  'farm-tree-bg': scene(390, 844, 400, fence(390, 436), [
    ['deciduous-tree', 40, 452, 96],
    ['house-with-garden', 344, 446, 92],
    ['sunflower', 24, 560, 44],
    ['tulip', 368, 600, 38],
    ['butterfly', 56, 640, 26],
  ]),
  'select-farm-bg': scene(390, 844, 330, '', [
    ['butterfly', 60, 240, 34],
    ['sunflower', 36, 800, 56],
    ['tulip', 352, 806, 50],
    ['mushroom', 84, 816, 34],
  ]),
  'select-cow': () => choice('cow', '牧场'),
  'select-tree': () => choice('deciduous-tree', '果园'),
  milk: drawing(100, 100, milkPail),
  grass: drawing(100, 100, blades(50, 74, 11, 66) + basket),
  grassIcon: drawing(105, 105, blades(52, 96, 7, 80)),
  'farm-menu1': button('closed-mailbox-with-raised-flag'),
  'farm-mail-box': button('closed-mailbox-with-raised-flag'),
  'farm-menu2': button('trophy'),
  'farm-menu3': button('ribbon'),
  'farm-rule': button('scroll'),
  'farm-sapling': button('seedling'),
  orchard: button('deciduous-tree', 60),
  'my-cow': button('cow', 60),
  'cow-task': button('clipboard', 60),
  'tree-task': button('clipboard', 60),
  'milk-exchange': button('wrapped-gift', 60),
  'btn-bg': drawing(
    80,
    32,
    `${gradient('plank', '#FFE7B8', '#F3B765')}<rect x="1" y="1" width="78" height="30" rx="15" fill="url(#plank)" stroke="#C9803A" stroke-width="1.500"/>`,
  ),
  'sapling-tree-bg': drawing(
    88,
    88,
    `<rect x="1.500" y="1.500" width="85" height="85" rx="16" fill="#FFF9E8" fill-opacity=".92" stroke="#F3B765" stroke-width="2"/>`,
  ),
  'check-circle-fill': drawing(20, 20, glyph('check-circle-fill', 10, 10, 19, '#FF4A4A')),
  'cow-head': drawing(190, 150, cowHead),
  'cow-body': drawing(200, 230, cowBody),
  'cow-hand': drawing(
    40,
    100,
    `<path d="M8 12A12 12 0 0 1 32 12L30 78H10z" fill="${coat}" ${edge}/><path d="M8 74H32L30 94A10 5 0 0 1 10 94z" fill="${spot}"/>`,
  ),
  expression1: drawing(
    190,
    150,
    `${openEyes}<path d="M100 126Q114 138 128 126" fill="none" stroke="#8C4B46" stroke-width="3.500" stroke-linecap="round"/>`,
  ),
  expression2: drawing(190, 150, happyEyes),
  hat: drawing(
    150,
    150,
    `${gradient('straw', '#FFE59A', '#E9B44C')}<path d="M42 46Q46 4 75 4T108 46z" fill="url(#straw)" stroke="#B97F2B" stroke-width="2"/><path d="M43 36Q75 46 107 36L108 46Q75 54 42 46z" fill="#FF5A6E"/><ellipse cx="75" cy="50" rx="62" ry="11" fill="url(#straw)" stroke="#B97F2B" stroke-width="2"/><path d="M42 46Q75 54 108 46L107 41Q75 50 43 41z" fill="#FF5A6E"/>`,
  ),
  sunglasses: drawing(
    150,
    150,
    `${gradient('glass', '#2B2F45', '#6C7DF5')}<path d="M16 20H134" stroke="#22202B" stroke-width="5" stroke-linecap="round"/><path d="M28 18H70Q72 48 50 48T28 18zM80 18H122Q122 48 100 48T80 18z" fill="url(#glass)" stroke="#22202B" stroke-width="3.500" stroke-linejoin="round"/><path d="M36 24L44 24 38 34zM88 24L96 24 90 34z" fill="#fff" fill-opacity=".6"/>`,
  ),
  tie: drawing(
    75,
    75,
    `${gradient('bow', '#FF7A8A', '#E0142C')}<path d="M37 38L8 20Q2 38 8 56zM38 38L67 20Q73 38 67 56z" fill="url(#bow)" stroke="#A50E20" stroke-width="2" stroke-linejoin="round"/><circle cx="37.500" cy="38" r="8" fill="#FF5A6E" stroke="#A50E20" stroke-width="2"/>`,
  ),
  decoration: sheetHead('排行榜', 55, '#FFB95C', '#FF8A1F', 'trophy', 'crown'),
  mailDesc: sheetHead('我的信箱', 55, '#7CCBFF', '#3FA3F0', 'closed-mailbox-with-raised-flag', 'envelope'),
  props: sheetHead('装扮小牛', 108, '#FF9AAE', '#FF5A6E', 'cow', 'ribbon'),
  exchange: sheetHead('兑换好物', 54, '#FFB95C', '#FF8A1F', 'wrapped-gift', 'glass-of-milk'),
  task: sheetHead('领取任务', 108, '#A5DB6E', '#5FB04A', 'cow', 'herb'),
  'tree-popup-header': sheetHead('', 54, '#A5DB6E', '#5FB04A', 'deciduous-tree', 'seedling'),
  kettle: drawing(
    100,
    100,
    `${gradient('can', '#8FD8FF', '#3FA3F0')}<path d="M66 46Q94 34 88 66T66 80" fill="none" stroke="#2F86CC" stroke-width="7"/><path d="M32 58L10 34" stroke="#3FA3F0" stroke-width="9" stroke-linecap="round"/><path d="M2 38L17 24" stroke="#2F86CC" stroke-width="7" stroke-linecap="round"/><path d="M28 40H70L74 84A7 7 0 0 1 67 91H31A7 7 0 0 1 24 84z" fill="url(#can)"/><ellipse cx="49" cy="40" rx="21" ry="6" fill="#2F86CC"/><path d="M40 56Q49 72 58 56Q49 50 40 56z" fill="#fff" fill-opacity=".55"/>`,
  ),
  fertilizer: drawing(
    100,
    100,
    `${gradient('sack', '#FFE7B8', '#E0A85A')}<path d="M26 24Q50 32 74 24Q86 58 78 90Q50 98 22 90Q14 58 26 24z" fill="url(#sack)" stroke="#B97F2B" stroke-width="2"/><path d="M24 10Q50 18 76 10L74 24Q50 32 26 24z" fill="#F5CF92" stroke="#B97F2B" stroke-width="2"/><circle cx="50" cy="62" r="19" fill="#6DB84F"/>${glyph('leaf-fill', 50, 62, 23, '#fff')}`,
  ),
};

const choice = (name: string, words: string): Recipe => ({
  width: 225,
  height: 235,
  body: emoji(name).then(
    (
      it,
    ) => `${gradient('isle', '#C6EE92', '#6DB84F')}<ellipse cx="112" cy="176" rx="104" ry="32" fill="#8A5A35"/><ellipse cx="112" cy="166" rx="104" ry="32" fill="url(#isle)"/>${stand(it, 112, 176, 150, 160)}
      ${gradient('sign', '#FFE7B8', '#F3B765')}<rect x="62" y="188" width="100" height="40" rx="12" fill="url(#sign)" stroke="#C9803A" stroke-width="2"/>${text(words, 112, 216, 21, '#8A4B16', { more: 'letter-spacing="3"' })}`,
  ),
});
