import { DecimalMath, type Amount } from './money';

/** A count in short form: 1234 → "1200+", 12345 → "1.2万+". */
export function humanizedNum(count: Amount): string | number {
  const value = Number(count);
  if (!value) return 0;
  if (value < 100) return value;
  if (value < 10000) return `${Math.floor(value / 100)}00+`;
  return `${DecimalMath.format(DecimalMath.div(value, 10000), value < 100000 ? 1 : 0)}万+`;
}

/** Masks all but the first `head` and the last `-tail` characters: (phone, 4, -3). */
export function desensitization(text: string, head: number, tail: number): string {
  const hidden = text.length - head + tail;
  return hidden > 0 ? text.slice(0, head) + '*'.repeat(hidden) + text.slice(tail) : text;
}

/** Pictures of articles are made as wide as the page: only the first one has the style that needs the change. */
export const fixArticle = (html?: string | null): string => (html ?? '').replace('max-width', 'width');
