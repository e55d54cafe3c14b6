import { glyph, gradient, text } from './paint';
import type { Draw } from './recipes';

const bar = (x: number, y: number, width: number) => `<rect x="${x}" y="${y}" width="${width}" height="10" rx="5"/>`;

/** Where the photo of one side of an identity card will stand. */
export const photoPlace =
  (mark: string, words: string): Draw =>
  () => ({
    width: 270,
    height: 193,
    body: `<rect width="270" height="193" fill="#F4F7FC"/><rect x="30" y="20" width="210" height="126" rx="10" fill="#fff"/>
      <g fill="#E4EAF5">${bar(46, 42, 70)}${bar(46, 64, 56)}${bar(46, 86, 50)}${bar(46, 118, 150)}</g>${glyph(`${mark}-fill`, 198, 68, 56, '#E4EAF5')}
      <circle cx="135" cy="83" r="26" fill="#FB6D6D"/>${glyph('camera-fill', 135, 83, 26, '#fff')}${text(words, 135, 175, 14, '#666', { weight: 400 })}`,
  });

/** A business licence as it hangs on a wall. */
export const uprightLicence: Draw = () => ({
  width: 320,
  height: 400,
  body: `${gradient('sheet', '#FFFBEA', '#F8EAC0')}<rect width="320" height="400" fill="url(#sheet)"/><rect x="14" y="14" width="292" height="372" rx="6" fill="none" stroke="#D9B96A" stroke-width="3"/>
    ${glyph('seal-check-duotone', 160, 62, 52, '#D9A23A')}${text('营业执照', 160, 126, 30, '#7A5B1E', { more: 'letter-spacing="6"' })}
    <g fill="#7A5B1E" fill-opacity=".2">${[190, 150, 170, 110, 180].map((width, line) => bar(42, 160 + line * 28, 34) + bar(88, 160 + line * 28, width)).join('')}</g>
    <circle cx="240" cy="330" r="34" fill="none" stroke="#FF4A4A" stroke-opacity=".7" stroke-width="3"/>${text('样本', 240, 337, 20, '#FF4A4A', { more: 'fill-opacity=".7"' })}`,
});
