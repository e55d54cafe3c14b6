/*
 * Draws two pictures for local shops: the front seen from the street, and the steps of a booking.
 * Both take their colours from the hue of the shop's emoji and hand one string of shapes to
 * `paint`; only the street view shows the emoji itself.
 */
import { shadow, softShadow, tone } from './goods';
import { centre, emoji, glyph, gradient, paint, stand, text } from './paint';

const skies = [
  ['#BFE3FF', '#F2FAFF'],
  ['#FFC9A3', '#FFF1DC'],
  ['#FFE3E0', '#FFF9EE'],
] as const;

/** A local shop seen from the street, at three times of the day. */
export const shopFront = async (icon: string, view: number) => {
  const [sign, tree, pot] = await Promise.all([emoji(icon), emoji('deciduous-tree'), emoji('potted-plant')]);
  // The hue shift and the sky share the index `view % 3`, so both lists need the same length. View
  // 4 gives index 1: hue plus 20 under the second sky.
  const hue = sign.hue + [0, 20, -15][view % 3]!;
  const [top, low] = skies[view % 3]!;
  const [strong, dark] = [tone(hue, 62, 62), tone(hue, 30, 38)];
  // Ten strips of 52 run from 115 to 635, 20 beyond the wall on each side. The arc's radius of 26
  // is half a strip, which rounds each lower edge.
  const awning = Array.from({ length: 10 }, (_, index) => {
    return `<path d="M${115 + index * 52} 158h52v42a26 20 0 0 1-52 0z" fill="${index % 2 ? '#fff' : strong}"/>`;
  });
  // Window and door share this frame. It relies on the gradient `glass`, defined at the head of
  // the drawing below.
  const pane = (x: number, width: number, height: number) =>
    `<rect x="${x}" y="240" width="${width}" height="${height}" rx="8" fill="url(#glass)" stroke="${dark}" stroke-width="6"/>`;
  return paint(
    750,
    500,
    `${softShadow}${gradient('sky', top, low)}${gradient('glass', '#FFF8DF', '#FFE3AE')}
    <rect width="750" height="500" fill="url(#sky)"/>
    <g fill="${tone(hue, 25, 70)}" fill-opacity=".25"><rect x="-10" y="150" width="120" height="280" rx="8"/><rect x="640" y="110" width="130" height="320" rx="8"/></g>
    <rect y="410" width="750" height="90" fill="#E4DDD5"/>${shadow(375, 416, 640, 40)}
    <rect x="135" y="70" width="480" height="344" rx="10" fill="${tone(hue, 55, 93)}"/>
    <rect x="121" y="56" width="508" height="22" rx="8" fill="${dark}"/>
    ${pane(165, 270, 130)}${pane(470, 112, 171)}<rect x="484" y="316" width="7" height="36" rx="3" fill="${dark}"/>
    ${stand(sign, 245, 364, 100, 104)}${stand(sign, 360, 364, 72, 76)}
    ${awning.join('')}<rect x="109" y="150" width="532" height="12" rx="6" fill="${dark}"/>
    <circle cx="375" cy="104" r="60" fill="#fff" stroke="${strong}" stroke-width="7"/>${centre(sign, 375, 104, 78)}
    ${stand(tree, 66, 426, 150, 210)}${stand(pot, 660, 428, 90, 110)}`,
  );
};

const steps = [
  ['calendar-check', '选好时间', '挑一个有空位的时段'],
  ['qr-code', '支付得码', '预约二维码保存在订单里'],
  ['storefront', '到店出示', '店员扫一扫，马上开始'],
] as const;

/** The long picture that tells how a booking goes. */
export const visitStory = async (icon: string) => {
  const { hue } = await emoji(icon);
  const [ink, strong] = [tone(hue, 40, 24), tone(hue, 70, 60)];
  // Cards of 160 start every 190, and the third ends at 730 of 800, so a fourth step would need a
  // taller picture.
  const cards = steps.map(([sign, title, more], index) => {
    const y = 190 + index * 190;
    return `<rect x="60" y="${y}" width="630" height="160" rx="24" fill="#fff"/>${glyph(`${sign}-duotone`, 150, y + 80, 84, strong)}
      ${text(title, 230, y + 72, 38, ink, { anchor: 'start' })}${text(more, 230, y + 118, 28, ink, { anchor: 'start', weight: 400 })}`;
  });
  const ground = `<rect width="750" height="800" fill="${tone(hue, 70, 96)}"/>`;
  return paint(750, 800, ground + text('三步轻松到店', 375, 124, 56, ink) + cards.join(''));
};
