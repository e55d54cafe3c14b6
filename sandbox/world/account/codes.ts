import { randomInt, randomUUID } from 'node:crypto';
import { Refusal } from '../../endpoints';
import { lazyState } from '../../state';

const digits = ['zero', 'one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine'];
const fourDigits = () => String(randomInt(10_000)).padStart(4, '0');

export const codes = lazyState(() => ({
  /** Cookie of a captcha picture to the digits on it. */
  captchas: new Map<string, string>(),
  /** Phone and purpose to the last code sent. */
  sms: new Map<string, string>(),
}));

/** What would arrive on a phone. The running server prints it. */
export const phones = { show: (_text: string): void => undefined };

export function sendCode(phone: string, purpose: string) {
  const code = fourDigits();
  const { sms } = codes();
  const key = `${phone} ${purpose}`;
  sms.delete(key); // so that the newest code stands last
  sms.set(key, code);
  phones.show(`SMS to ${phone} (${purpose}): ${code}`);
}

/** A code is good once, and only for what it was asked for. */
export function spendCode(phone: string, purpose: string, code: string) {
  const { sms } = codes();
  const key = `${phone} ${purpose}`;
  if (!code || sms.get(key) !== code) throw new Refusal('验证码错误或已失效');
  sms.delete(key);
}

/** Takes the place of the one that this visitor had `before`. */
export async function newCaptcha(before: string | undefined) {
  // Before any wait: a picture that is finished after a reseed belongs to the old world.
  const { captchas } = codes();
  const { glyph, paint } = await import('../../pictures/paint');
  const cookie = randomUUID();
  const text = fourDigits();

  const line = () =>
    `<path d="M0 ${randomInt(30)} Q50 ${randomInt(30)} 100 ${randomInt(30)}" stroke="#7c8db5" fill="none"/>`;
  const letters = [...text].map((digit, index) => {
    const x = 17 + index * 22;
    const drawn = glyph(
      `number-${digits[Number(digit)]}-bold`,
      x,
      15,
      27,
      ['#3d5a98', '#a3425b', '#2f7d6b'][index % 3]!,
    );
    return `<g transform="rotate(${randomInt(-18, 19)} ${x} 15)">${drawn}</g>`;
  });
  const ground = '<rect width="100" height="30" fill="#eef2f9"/>';
  const picture = await paint(100, 30, ground + line() + letters.join('') + line(), 3);
  // Only now: until its picture is there, nobody can know the new one.
  captchas.delete(before ?? '');
  captchas.set(cookie, text);
  return { cookie, picture: Buffer.from(picture).toString('base64') };
}

/** A picture is good for any number of codes, until the next one is fetched. */
export function checkCaptcha(cookie: string | undefined, text: string) {
  const { captchas } = codes();
  const right = captchas.get(cookie ?? '');
  if (!right || right !== text) throw new Refusal('图形验证码错误');
}
