import { api } from '@/shell/api';
import type { AreaOption } from '@/shell/api/app/common';
import type { Id } from '@/shell/api/endpoint';
import { ProvinceList } from './provinces';

export { ProvinceList };

export const loadedAreas = new Map<string, Promise<AreaOption[]>>();

/** The areas of a level (1 provinces, 2 cities, 3 districts, 4 streets) below a parent; asked for once in a run. */
export function getAreas(level: number, pid: Id): Promise<AreaOption[]> {
  if (level === 1) return Promise.resolve(ProvinceList);
  const key = `${level}/${pid}`;
  const areas = loadedAreas.get(key) ?? api.getAreaList({ level, pid }).then((reply) => reply ?? []);
  loadedAreas.set(key, areas);
  areas.catch(() => loadedAreas.delete(key));
  return areas;
}

/** The names of an area's codes, from the province down. A code that its parent doesn't have gives an empty string. */
export async function areaLabels(codes: Id[]): Promise<string[]> {
  const levels = await Promise.all(codes.map((_, at) => getAreas(at + 1, codes[at - 1] ?? 0)));
  return codes.map((code, at) => levels[at]!.find(({ value }) => String(value) === String(code))?.label ?? '');
}
