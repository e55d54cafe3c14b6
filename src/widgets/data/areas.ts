import { api } from '@/shell/api';
import type { AreaOption } from '@/shell/api/app/common';
import type { Id } from '@/shell/api/endpoint';

/** The top of the area tree, by division code. The server gives what lies below. */
export const ProvinceList = [
  { value: 110000, label: '北京' },
  { value: 120000, label: '天津' },
  { value: 130000, label: '河北省' },
  { value: 140000, label: '山西省' },
  { value: 150000, label: '内蒙古自治区' },
  { value: 210000, label: '辽宁省' },
  { value: 220000, label: '吉林省' },
  { value: 230000, label: '黑龙江省' },
  { value: 310000, label: '上海' },
  { value: 320000, label: '江苏省' },
  { value: 330000, label: '浙江省' },
  { value: 340000, label: '安徽省' },
  { value: 350000, label: '福建省' },
  { value: 360000, label: '江西省' },
  { value: 370000, label: '山东省' },
  { value: 410000, label: '河南省' },
  { value: 420000, label: '湖北省' },
  { value: 430000, label: '湖南省' },
  { value: 440000, label: '广东省' },
  { value: 450000, label: '广西壮族自治区' },
  { value: 460000, label: '海南省' },
  { value: 500000, label: '重庆' },
  { value: 510000, label: '四川省' },
  { value: 520000, label: '贵州省' },
  { value: 530000, label: '云南省' },
  { value: 540000, label: '西藏自治区' },
  { value: 610000, label: '陕西省' },
  { value: 620000, label: '甘肃省' },
  { value: 630000, label: '青海省' },
  { value: 640000, label: '宁夏回族自治区' },
  { value: 650000, label: '新疆维吾尔自治区' },
  { value: 710000, label: '台湾' },
  { value: 810000, label: '香港特别行政区' },
  { value: 820000, label: '澳门特别行政区' },
  { value: 900000, label: '钓鱼岛' },
];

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

/** The names of an area's codes, from the province down. A code that its parent doesn't have gives an empty text. */
export async function areaLabels(codes: Id[]): Promise<string[]> {
  const levels = await Promise.all(codes.map((_, at) => getAreas(at + 1, codes[at - 1] ?? 0)));
  return codes.map((code, at) => levels[at]!.find(({ value }) => String(value) === String(code))?.label ?? '');
}
