import { plinth, shadow, softShadow, tone, windowLight } from './goods';
import { emoji, glyph, gradient, paint, stand, text } from './paint';

const hue = 6;
const ink = tone(hue, 68, 30);
const merits = ['自购省钱', '分享有礼', '收益可提现'];

const merit = (words: string, i: number) => {
  const left = 208 + i * 312 - (words.length * 32 + 46) / 2;
  return `<rect x="${64 + i * 312}" y="1000" width="289" height="64" rx="32" fill="#fff" fill-opacity=".82"/>
    ${glyph('check-circle-fill', left + 18, 1032, 36, tone(hue, 90, 62))}${text(words, left + 46, 1043, 32, ink, { anchor: 'start' })}`;
};

/** The upper part of the posters with which people invite their friends; nearly square, as the app displays it. */
export const invitation = async () => {
  const names = ['wrapped-gift', 'strawberry', 'teddy-bear', 'lipstick', 'red-envelope', 'shopping-bags'];
  const [gift, berry, bear, lipstick, envelope, bags] = await Promise.all(names.map(emoji));
  return paint(
    1041,
    1101,
    `${softShadow}${gradient('ground', tone(hue + 16, 96, 92), tone(hue, 92, 80))}<rect width="1041" height="1101" fill="url(#ground)"/>
    <g transform="scale(1.630 1.720)">${windowLight}</g>
    <circle cx="520" cy="690" r="400" fill="#fff" fill-opacity=".3"/><circle cx="520" cy="690" r="310" fill="#fff" fill-opacity=".34"/>
    ${text('阿禾全球好物', 520, 176, 104, ink, { weight: 900, more: 'letter-spacing="6"' })}
    ${text('好东西，先想到你', 520, 250, 42, ink, { weight: 500, more: 'letter-spacing="4"' })}
    ${plinth(520, 806, 780, 70, hue)}
    ${shadow(250, 826, 220)}${stand(bags!, 250, 830, 210, 230)}${shadow(800, 826, 220)}${stand(bear!, 800, 832, 220, 240)}
    ${stand(envelope!, 176, 530, 130, 130, -16)}${stand(lipstick!, 880, 526, 120, 130, 18)}
    ${shadow(524, 846, 400)}${stand(gift!, 520, 852, 370, 400)}${shadow(690, 868, 130)}${stand(berry!, 686, 872, 120, 130, 10)}
    ${merits.map(merit).join('')}`,
  );
};
