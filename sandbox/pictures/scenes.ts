/*
 * Draws the demo's shop pictures as SVG text: banners, backdrops, adverts, avatars, signs, photos
 * and product pages. A name or number picks the contents through a table or a remainder, with
 * nothing random, so the same name leads to the same choices. Each exported function first awaits
 * the emoji it needs, then builds one string of shapes and hands it to `paint` with a width and
 * height. SVG paints in the order of writing, so later shapes cover earlier ones. Every drawing
 * here that calls `shadow` also starts with `softShadow`.
 */
import { plinth, shadow, softShadow, tone, windowLight } from './goods';
import { centre, emoji, entry, glyph, gradient, hash, hasEmoji, paint, stand, text } from './paint';

/**
 * The order of `goods` counts: the first is drawn largest and in front, the others smaller beside
 * it. The colours of the ground and of the words are both derived from `hue`.
 */
type Theme = { words: string; more: string; button?: string; goods: [string, string, string]; hue: number };
const themes: Record<string, Theme> = {
  fruit: { words: '当季鲜果', more: '今早摘的 明天到家', goods: ['strawberry', 'watermelon', 'tangerine'], hue: 350 },
  bargain: {
    words: '好友砍一刀',
    more: '人越多 价越低',
    goods: ['scissors', 'wrapped-gift', 'red-envelope'],
    hue: 14,
  },
  tea: { words: '一杯春天', more: '明前新茶 限量上市', goods: ['teapot', 'teacup-without-handle', 'herb'], hue: 130 },
  home: {
    words: '把家变温柔',
    more: '家居焕新 满300减50',
    goods: ['couch-and-lamp', 'potted-plant', 'candle'],
    hue: 32,
  },
  beauty: { words: '好气色上线', more: '美妆个护 第二件半价', goods: ['lipstick', 'lotion-bottle', 'rose'], hue: 338 },
  baby: { words: '宝贝的好物', more: '妈妈们一起选的', goods: ['teddy-bear', 'baby-bottle', 'crayon'], hue: 42 },
  digital: { words: '新奇数码馆', more: '以旧换新 至高补贴500', goods: ['headphone', 'camera', 'watch'], hue: 222 },
  fashion: {
    words: '换季新衣橱',
    more: '当季新款 每天上新',
    goods: ['dress', 'handbag', 'high-heeled-shoe'],
    hue: 286,
  },
  sport: { words: '动起来吧', more: '运动户外 五折起', goods: ['basketball', 'running-shoe', 'tennis'], hue: 24 },
  snack: { words: '零食自由', more: '99元任选10件', goods: ['cookie', 'popcorn', 'chocolate-bar'], hue: 28 },
  kitchen: {
    words: '好好吃饭',
    more: '厨房好物 用十年',
    goods: ['cooking', 'pot-of-food', 'bowl-with-spoon'],
    hue: 12,
  },
  flower: { words: '每周一束花', more: '云南直发 次日到家', goods: ['bouquet', 'tulip', 'sunflower'], hue: 318 },
  discover: {
    words: '发现好生活',
    more: '看看大家都在晒什么',
    goods: ['camera-with-flash', 'tulip', 'hot-beverage'],
    hue: 92,
  },
  pet: { words: '毛孩子专场', more: '主粮零食 买二送一', goods: ['dog', 'cat', 'bone'], hue: 36 },
  flash: {
    words: '限时秒杀',
    more: '每天十点 低至一折',
    goods: ['alarm-clock', 'shopping-bags', 'high-voltage'],
    hue: 354,
  },
  free: { words: '免单专区', more: '买一件 免一单', goods: ['wrapped-gift', 'party-popper', 'red-envelope'], hue: 6 },
  exchange: { words: '积分换好礼', more: '你的积分很值钱', goods: ['wrapped-gift', 'coin', 'gem-stone'], hue: 40 },
  member: {
    words: '会员福利日',
    more: '升级会员 边玩边赚',
    button: '立即开通',
    goods: ['crown', 'red-envelope', 'gem-stone'],
    hue: 34,
  },
  lottery: {
    words: '幸运大抽奖',
    more: '转一转 有惊喜',
    goods: ['slot-machine', 'party-popper', 'wrapped-gift'],
    hue: 350,
  },
  live: {
    words: '直播间见',
    more: '今晚八点 福利不停',
    goods: ['studio-microphone', 'red-envelope', 'video-camera'],
    hue: 328,
  },
};
/**
 * A number chooses a theme by its place in `themes`, so adding or moving an entry changes the
 * pictures that existing numbers lead to.
 */
const names = Object.keys(themes);
/**
 * A known theme name wins. Otherwise a number, or the hash of any other text, is taken modulo the
 * 20 names: "23" leaves 3, which is `home`. "0" goes through `hash`, because zero is falsy.
 */
const theme = (name: string) => entry(themes, name) ?? themes[names[(Number(name) || hash(name)) % names.length]!]!;
/**
 * `Promise.all` keeps the order of `goods`, so callers can take the results apart by position.
 */
const pieces = ({ goods: [first, second, third] }: Theme) => Promise.all([emoji(first), emoji(second), emoji(third)]);

/**
 * The rectangle finds its gradient by the id `ground`, so the id and `url(#ground)` have to change
 * together.
 */
const ground = (width: number, height: number, hue: number) =>
  `${softShadow}${gradient('ground', tone(hue, 86, 84), tone(hue + 12, 80, 73), true)}<rect width="${width}" height="${height}" fill="url(#ground)"/>`;

/** `<theme>-plain` is for a place where it leads nowhere: it has no button. */
export const banner = async (name: string) => {
  const plain = name.endsWith('-plain');
  // The suffix has to go before the lookup: `tea-plain` is no key of `themes`, and its hash could
  // land on any theme.
  const chosen = theme(name.replace(/-plain$/, ''));
  const [first, second, third] = await pieces(chosen);
  const ink = tone(chosen.hue, 62, 26);
  // The label is set at 154, a little left of the button's middle at 164 (66 + 196 / 2), which
  // leaves room for the caret at 234.
  const button = `<rect x="66" y="306" width="196" height="62" rx="31" fill="${ink}"/>${text(chosen.button ?? '立即去逛', 154, 348, 30, '#fff')}${glyph('caret-right-bold', 234, 337, 24, '#fff')}`;
  // The first good is written last, after both smaller ones, so that it stands in front where they
  // meet.
  return paint(
    1035,
    450,
    `${ground(1035, 450, chosen.hue)}
    <circle cx="766" cy="206" r="216" fill="#fff" fill-opacity=".26"/><circle cx="766" cy="206" r="160" fill="#fff" fill-opacity=".26"/><circle cx="60" cy="430" r="120" fill="#fff" fill-opacity=".12"/>
    ${plinth(766, 352, 420, 60, chosen.hue)}
    ${shadow(620, 366, 160)}${stand(second, 616, 368, 140, 170)}${shadow(926, 366, 150)}${stand(third, 922, 366, 130, 150)}${shadow(772, 376, 260)}${stand(first, 768, 380, 240, 270)}
    ${text(chosen.words, 64, 196, 84, ink, { anchor: 'start', weight: 900 })}${text(chosen.more, 68, 262, 34, ink, { anchor: 'start', weight: 500 })}
    ${plain ? '' : button}`,
  );
};

/** Behind the head of a store's page, which brings its own words. */
export const backdrop = async (name: string) => {
  const chosen = theme(name);
  const [first, second, third] = await pieces(chosen);
  return paint(
    750,
    400,
    `${ground(750, 400, chosen.hue)}<circle cx="470" cy="220" r="190" fill="#fff" fill-opacity=".26"/><circle cx="70" cy="60" r="130" fill="#fff" fill-opacity=".16"/>
    ${shadow(310, 344, 150)}${stand(second, 306, 346, 130, 150)}${shadow(640, 344, 140)}${stand(third, 636, 346, 120, 140)}${shadow(476, 356, 240)}${stand(first, 470, 360, 210, 230)}`,
  );
};

/**
 * A wide tile with the words on the left and room for just two goods on the right. It writes its
 * own `ground` gradient, in other tones than the shared helper gives.
 */
export const zone = async (name: string) => {
  const chosen = theme(name);
  const [first, second] = await pieces(chosen);
  const ink = tone(chosen.hue, 62, 28);
  return paint(
    700,
    350,
    `${softShadow}${gradient('ground', tone(chosen.hue, 90, 95), tone(chosen.hue, 86, 86), true)}<rect width="700" height="350" fill="url(#ground)"/>
    <circle cx="540" cy="190" r="150" fill="#fff" fill-opacity=".6"/>${text(chosen.words, 44, 150, 62, ink, { anchor: 'start' })}${text(chosen.more, 46, 206, 28, ink, { anchor: 'start', weight: 400 })}
    ${shadow(640, 300, 120)}${stand(second, 636, 302, 110, 130)}${shadow(532, 314, 230)}${stand(first, 526, 318, 210, 230)}`,
  );
};

/**
 * A tall picture: words on the centre line at 375, goods on a plinth below. `windowLight` is
 * stretched 1.2 times across and twice down inside a group of its own, so that nothing else is
 * scaled with it.
 */
export const advertisement = async (name: string) => {
  const chosen = theme(name);
  const [first, second, third] = await pieces(chosen);
  const ink = tone(chosen.hue, 62, 26);
  return paint(
    750,
    1334,
    `${softShadow}${gradient('ground', tone(chosen.hue, 95, 90), tone(chosen.hue + 14, 88, 70))}<rect width="750" height="1334" fill="url(#ground)"/>
    <circle cx="375" cy="700" r="330" fill="#fff" fill-opacity=".34"/><circle cx="375" cy="700" r="250" fill="#fff" fill-opacity=".34"/><g transform="scale(1.200 2)">${windowLight}</g>
    ${text(chosen.words, 375, 268, 116, ink, { weight: 900 })}${text(chosen.more, 375, 344, 40, ink, { weight: 500 })}
    ${plinth(375, 980, 560, 110, chosen.hue)}${shadow(190, 990, 220)}${stand(second, 184, 994, 190, 230)}${shadow(574, 990, 210)}${stand(third, 568, 992, 180, 210)}${shadow(380, 1012, 380)}${stand(first, 375, 1018, 350, 400)}`,
  );
};

/**
 * Names that have no emoji drop out here, so `avatar` can divide by the length of the list and
 * reach only faces that exist. When one drops out, all after it move up a place.
 */
const faces =
  'cat-face dog-face panda fox rabbit-face bear koala tiger-face hamster penguin frog lion cow-face pig-face monkey-face chipmunk hedgehog owl duck unicorn woman man girl boy old-woman old-man woman-curly-hair man-beard woman-blonde-hair princess prince astronaut cook artist farmer singer'
    .split(' ')
    .filter(hasEmoji);
/**
 * With `soft` the emoji lies straight on a gradient, 6 units below the middle; without it, the
 * gradient has other tones and a white disc goes under the emoji. The disc's radius is 78, so
 * `size` should stay well below 156 there.
 */
const emblem = async (icon: string, hue: number, size: number, soft: boolean) => {
  const it = await emoji(icon);
  return paint(
    200,
    200,
    `${gradient('ground', tone(hue, 80, soft ? 92 : 88), tone(hue, 75, soft ? 82 : 74))}<rect width="200" height="200" fill="url(#ground)"/>${soft ? '' : '<circle cx="100" cy="100" r="78" fill="#fff" fill-opacity=".85"/>'}${centre(it, 100, soft ? 106 : 100, size)}`,
  );
};
/**
 * Neighbouring numbers get hues 67 apart, and as 67 and 360 share no factor, a hue comes back only
 * after 360 numbers. For "7" the face is the one at index 7, and the hue is 469 % 360 = 109.
 */
export const avatar = (name: string) => {
  const turn = Number(name) || hash(name);
  return emblem(faces[turn % faces.length]!, (turn * 67) % 360, 150, true);
};
const signs = [
  'tangerine',
  'teapot',
  'cooking',
  'couch-and-lamp',
  'hibiscus',
  'teddy-bear',
  'headphone',
  't-shirt',
  'bouquet',
  'dog',
];
/**
 * The name of an emoji is used as it is; other names pick from `signs`, so that "12" leaves 2 and
 * shows `cooking`. The emoji is awaited here as well as in `emblem`, because its own hue colours
 * the ground.
 */
export const shopSign = async (name: string) => {
  const icon = hasEmoji(name) ? name : signs[(Number(name) || hash(name)) % signs.length]!;
  return emblem(icon, (await emoji(icon)).hue, 104, false);
};
/** One thing on a transparent background, for categories and shortcuts. */
export const thing = async (name: string) => paint(200, 200, centre(await emoji(name), 100, 100, 180));

/**
 * `photo` reads each row by position: top of the sky, its lower edge, far hills, near hills, and
 * the light of the sun.
 */
const skies = [
  ['#FFB88A', '#FFE9CF', '#E98B7B', '#9C5B74', '#FFF1C9'],
  ['#7CC7FF', '#E9F8FF', '#8FC7A0', '#3F8F6B', '#FFF6C9'],
  ['#6A6FC8', '#FFB4A8', '#7A5C9E', '#3E3568', '#FFD9A0'],
  ['#8FD6D2', '#F4FBEF', '#7DBFB2', '#2F7F7C', '#FFFFFF'],
  ['#1F2A5A', '#5B6BB0', '#33407C', '#161D42', '#FFF3C4'],
] as const;
const outdoors = [
  'tent',
  'bicycle',
  'deciduous-tree',
  'house-with-garden',
  'sailboat',
  'deer',
  'evergreen-tree',
  'camping',
  'ewe',
].filter(hasEmoji);
/**
 * The first of each row goes on the large plate in the middle and the other four around it,
 * matching `spots` in `photo`. A row needs all five.
 */
const meals = [
  ['pancakes', 'hot-beverage', 'strawberry', 'tulip', 'croissant'],
  ['steaming-bowl', 'chopsticks', 'dumpling', 'teacup-without-handle', 'leafy-green'],
  ['birthday-cake', 'candle', 'wrapped-gift', 'balloon', 'cherries'],
  ['open-book', 'hot-beverage', 'glasses', 'cookie', 'potted-plant'],
  ['pizza', 'beer-mug', 'french-fries', 'tomato', 'green-salad'],
];

/** What people post: a view of the country, or a table seen from above. Heights differ as those of real photos do. */
export const photo = async (name: string) => {
  const turn = Number(name) || hash(name);
  // The height repeats every three numbers, so whatever is drawn below has to fit 750, 900 and
  // 1000 alike.
  const height = [1000, 750, 900][turn % 3]!;
  // Odd numbers show a table, even ones a view. For 7 the height is 750 (7 % 3 = 1), the meal is
  // the one at index 3 ((7 - 1) / 2), and the hue is 340 (7 % 5 = 2).
  if (turn % 2) {
    const things = await Promise.all(meals[((turn - 1) / 2) % meals.length]!.map(emoji));
    // For whole numbers this index and that of the meal both follow from the last digit of `turn`,
    // so a meal keeps its cloth: the pancakes lie on hue 200 for 1, 11 and 21.
    const hue = [28, 200, 340, 90, 48][turn % 5]!;
    // Each spot is x, y as a share of the height, and size. The shares let one layout serve all
    // three heights.
    const spots = [
      [375, 0.5, 330],
      [150, 0.2, 190],
      [606, 0.19, 180],
      [136, 0.82, 180],
      [612, 0.81, 190],
    ] as const;
    // All plates are drawn before any food. At height 750 the middle plate (radius 211) and the
    // upper left one (122) are only 318 apart and overlap, so drawing plate and food together
    // would let a later plate cover food already drawn.
    return paint(
      750,
      height,
      `${softShadow}${gradient('cloth', tone(hue, 48, 88), tone(hue, 42, 78))}<rect width="750" height="${height}" fill="url(#cloth)"/>
      <g stroke="#fff" stroke-opacity=".28" stroke-width="26">${[90, 280, 470, 660].map((x) => `<path d="M${x} 0V${height}"/>`).join('')}</g>
      ${spots.map(([x, y, size]) => `${shadow(x + 14, y * height + 22, size * 1.5, size * 1.45)}<circle cx="${x}" cy="${y * height}" r="${size * 0.64}" fill="#FFFDF9"/><circle cx="${x}" cy="${y * height}" r="${size * 0.54}" fill="none" stroke="${tone(hue, 30, 86)}" stroke-width="4"/>`).join('')}
      ${spots.map(([x, y, size], i) => centre(things[i]!, x, y * height, size * 0.84, [0, -10, 12, 8, -8][i])).join('')}`,
    );
  }
  // `turn` is even here, so half of it is a whole index. Sky and object step on together, but
  // their lists differ in length, so the pairs vary: with all nine objects present, 45 pairs pass
  // before one returns.
  const [top, low, far, near, light] = skies[(turn / 2) % skies.length]!;
  const thingOutside = await emoji(outdoors[(turn / 2) % outdoors.length]!);
  // The height that the sun and the hills are measured from; at 900 it is 540.
  const line = height * 0.6;
  // Five curves of 150 span the width of 750, and the path closes along the bottom. The remainder
  // bends each curve by -0.6, 0.4 or 1.4 times `rise`, where a negative one dips, as y grows
  // downwards. With y 500, rise 130 and shift 8, the first control point is at 578 and the first
  // curve ends at 479 (221 % 40 = 21).
  const hills = (y: number, rise: number, shift: number) =>
    `M0 ${height}V${y}${[1, 2, 3, 4, 5].map((i) => `Q${i * 150 - 75} ${y - rise * (((i + shift) % 3) - 0.6)} ${i * 150} ${y - ((i * 37 + shift * 23) % 40)}`).join('')}V${height}z`;
  // The hills go from back to front, each range lower than the last. Their shifts differ by one,
  // so that the dips of one range don't repeat in the next.
  return paint(
    750,
    height,
    `${softShadow}${gradient('sky', top, low)}${gradient('far', far, low)}${gradient('near', near, far)}<rect width="750" height="${height}" fill="url(#sky)"/>
    <circle cx="${180 + ((turn * 97) % 400)}" cy="${line * 0.52}" r="120" fill="${light}" fill-opacity=".28"/><circle cx="${180 + ((turn * 97) % 400)}" cy="${line * 0.52}" r="66" fill="${light}"/>
    <path d="${hills(line - 40, 130, turn)}" fill="url(#far)" fill-opacity=".7"/><path d="${hills(line + 60, 90, turn + 1)}" fill="${far}"/><path d="${hills(line + 170, 60, turn + 2)}" fill="url(#near)"/>
    ${shadow(376, height - 88, 300)}${stand(thingOutside, 370, height - 84, 260, 250)}`,
  );
};

/**
 * `productStory` puts the product itself in the middle row instead of a mark, so moving rows
 * changes which text stands beside it.
 */
const features = [
  ['leaf', '用心选材', '从源头挑起，每一批都亲自验过'],
  ['magnifying-glass', '看得见的细节', '近一点看，也经得起挑剔'],
  ['heart', '为日常而做', '不只好看，更要每天都好用'],
] as const;
const promises = [
  ['seal-check', '正品保障'],
  ['truck', '48小时发货'],
  ['arrow-counter-clockwise', '七天无理由'],
  ['shield-check', '破损包赔'],
] as const;

/** The long pictures under a product: the look, its merits, the shop's promises. */
export const productStory = async (icon: string, page: number) => {
  const it = await emoji(icon);
  const [ink, pale, strong] = [tone(it.hue, 40, 24), tone(it.hue, 70, 96), tone(it.hue, 70, 60)];
  // One ground serves all three pages: at 1100 it is taller than the tallest of them (1000), and
  // the rest falls outside the frame.
  const ground = `${softShadow}<rect width="750" height="1100" fill="${pale}"/>`;
  // Pages go round in threes: 1 shows the look, 2 the merits, and 0 or 3 falls through to the
  // promises. The heights differ too: 1000, 960 and 440.
  if (page % 3 === 1)
    return paint(
      750,
      1000,
      `${ground}<circle cx="375" cy="600" r="300" fill="#fff"/>${text('生活里的小确幸', 375, 150, 66, ink)}<rect x="345" y="186" width="60" height="6" rx="3" fill="${strong}"/>${text('好东西，值得慢慢挑', 375, 250, 32, ink, { weight: 400 })}
      ${plinth(375, 800, 520, 90, it.hue)}${shadow(380, 806, 380)}${stand(it, 375, 814, 430, 440)}`,
    );
  // Cards of 226 start every 256, which leaves gaps of 30. The third ends at 898 (160 + 512 +
  // 226), so a fourth would need a taller page than 960.
  if (page % 3 === 2)
    return paint(
      750,
      960,
      `${ground}${text('为什么选它', 375, 110, 52, ink)}${features
        .map(([mark, title, more], i) => {
          const y = 160 + i * 256;
          return `<rect x="40" y="${y}" width="670" height="226" rx="28" fill="#fff"/><circle cx="152" cy="${y + 113}" r="72" fill="${pale}"/>${i === 1 ? centre(it, 152, y + 113, 104) : glyph(`${mark}-duotone`, 152, y + 113, 84, strong)}
            ${text(title, 258, y + 102, 40, ink, { anchor: 'start' })}${text(more, 258, y + 154, 26, '#777', { anchor: 'start', weight: 400 })}`;
        })
        .join('')}`,
    );
  // Four circles 170 apart run from 58 to 692, leaving 58 free on either side; a fifth promise
  // would need a smaller step.
  return paint(
    750,
    440,
    `${ground}${text('放心购买', 375, 100, 48, ink)}${promises.map(([mark, words], i) => `<circle cx="${120 + i * 170}" cy="230" r="62" fill="#fff"/>${glyph(`${mark}-duotone`, 120 + i * 170, 230, 68, strong)}${text(words, 120 + i * 170, 344, 27, ink, { weight: 500 })}`).join('')}`,
  );
};
