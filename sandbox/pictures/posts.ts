import { plinth, shadow, softShadow, tone } from './goods';
import { centre, emoji, gradient, paint, stand, text, type Cutout } from './paint';

const WIDTH = 600;
const stickers = '今日份快乐 亲测好用 私藏清单 一眼心动 生活碎片 无限回购 周末日记'.split(' ');

type Scene = (things: [Cutout, Cutout, Cutout], height: number, hue: number) => string;

const scenes: Scene[] = [
  // a checked cloth from above
  ([first, second, third], height, hue) => `<rect width="600" height="${height}" fill="${tone(hue, 70, 94)}"/>
    <g stroke="${tone(hue, 70, 72)}" stroke-opacity=".3" stroke-width="50">${[50, 150, 250, 350, 450, 550, 650, 750].map((at) => `<path d="M${at} 0V${height}M0 ${at}H600"/>`).join('')}</g>
    ${shadow(316, height / 2 + 50, 540, 520)}<circle cx="300" cy="${height / 2 + 24}" r="208" fill="#FFFDF9"/>
    ${centre(first, 300, height / 2 + 24, 290, -8)}${centre(second, 506, height - 96, 150, 16)}${centre(third, 86, height - 84, 116, -18)}`,
  // in the sun by a window
  ([first, second, third], height, hue) => `${gradient('wall', tone(hue + 20, 72, 88), tone(hue, 66, 76))}
    <rect width="600" height="${height}" fill="url(#wall)"/>
    <path d="M330 60h220v${height - 330}h-220z" fill="#fff" fill-opacity=".45"/><path d="M440 60v${height - 330}M330 ${height / 2 - 110}h220" stroke="${tone(hue + 10, 68, 82)}" stroke-width="12"/>
    <rect y="${height - 170}" width="600" height="170" fill="#F0D9B8"/><rect y="${height - 170}" width="600" height="10" fill="#E0BF94"/>
    ${shadow(100, height - 110, 170)}${stand(third, 96, height - 106, 130, 150)}${shadow(500, height - 96, 200)}${stand(second, 496, height - 92, 160, 190)}
    ${shadow(296, height - 58, 360)}${stand(first, 290, height - 50, 310, 350)}`,
  // an instant photo
  (
    [first, second],
    height,
    hue,
  ) => `${gradient('paper', tone(hue + 170, 50, 84), tone(hue + 200, 55, 72))}${gradient('shot', tone(hue, 80, 92), tone(hue, 72, 78))}
    <rect width="600" height="${height}" fill="url(#paper)"/>
    <g transform="translate(300 ${height / 2 + 44}) rotate(5)"><rect x="-194" y="-208" width="404" height="450" rx="8" fill="#000" fill-opacity=".12"/><rect x="-202" y="-220" width="404" height="450" rx="8" fill="#fff"/><rect x="-180" y="-198" width="360" height="350" fill="url(#shot)"/>${centre(first, 0, -22, 280)}</g>
    ${centre(second, 492, height - 100, 150, 14)}`,
  // under a spotlight
  ([first, second, third], height, hue) => `${gradient('night', tone(hue + 14, 58, 46), tone(hue, 70, 70))}
    <rect width="600" height="${height}" fill="url(#night)"/><circle cx="300" cy="${height - 300}" r="226" fill="#fff" fill-opacity=".2"/><circle cx="300" cy="${height - 300}" r="170" fill="#fff" fill-opacity=".2"/>
    ${centre(second, 512, 190, 100, 18)}${centre(third, 76, height - 300, 84, -20)}${plinth(300, height - 130, 400, 60, hue)}${shadow(304, height - 126, 300)}${stand(first, 300, height - 120, 300, 310)}`,
];

/** The cover of a post. `name` is up to three icons and a number that picks the scene, joined by "+". */
export async function postCover(name: string, percent: number) {
  const icons = name.split('+');
  const turn = Number(icons.pop()) || 0;
  const [first = '', second = 'sparkles', third = 'herb'] = icons;
  const things = await Promise.all([emoji(first), emoji(second), emoji(third)]);
  const height = (WIDTH * Math.min(percent, 200)) / 100;
  const { hue } = things[0];
  const words = stickers[turn % stickers.length]!;
  const sticker = `<g transform="rotate(-5 40 80)"><rect x="36" y="48" width="${words.length * 42 + 48}" height="72" rx="36" fill="#fff"/>${text(words, 60, 99, 42, tone(hue, 60, 32), { anchor: 'start', weight: 900 })}</g>`;
  const scene = scenes[turn % scenes.length]!(things, height, hue);
  return paint(WIDTH, height, softShadow + scene + (turn % 3 === 2 ? '' : sticker));
}
