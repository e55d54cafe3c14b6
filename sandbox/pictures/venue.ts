import { plinth, shadow, softShadow, tone } from './goods';
import { emoji, gradient, paint, stand } from './paint';

/** A lit stage with one thing on it. It is cut to tall and to wide frames, so all that counts is in the middle. */
export async function venueCover(icon: string) {
  const it = await emoji(icon);
  const beams = [-26, 0, 26].map((turn) => `<path transform="rotate(${turn} 300 -60)" d="M300-60L230 700H370z"/>`);
  return paint(
    600,
    600,
    `${softShadow}${gradient('hall', tone(it.hue + 16, 78, 66), tone(it.hue, 88, 86))}<rect width="600" height="600" fill="url(#hall)"/>
    <g fill="#fff" fill-opacity=".18">${beams.join('')}<circle cx="300" cy="300" r="170"/></g>
    ${plinth(300, 410, 250, 50, it.hue)}${shadow(302, 416, 190)}${stand(it, 300, 420, 200, 220)}`,
  );
}
