import type { AreaOption } from '@/shell/api/app/common';
import type { Id } from '@/shell/api/endpoint';
import { AreaLevelEnum } from '@/widgets/enums';
import names from './areas.json';

/** For the districts whose streets the file doesn't have. */
const streets = '001城关街道 002新城街道 003东湖街道 004南苑街道 100城郊镇 101永安镇 102太平镇';

/**
 * The file names the areas below a division by the digits that they add to its code. It has every city and district,
 * and the streets of a few provinces.
 */
export function areasOf(level: number, pid: Id): AreaOption[] {
  const parent = String(pid).slice(0, (level - 1) * 2);
  const below = (names as Record<string, string>)[parent] ?? (level === AreaLevelEnum.STREET ? streets : '');
  return below.split(' ').flatMap((area) => {
    const [, digits, label] = /^(\d+)(.+)/.exec(area) ?? [];
    return digits && label ? { value: Number((parent + digits).padEnd(6, '0')), label } : [];
  });
}
