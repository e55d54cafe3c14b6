import { ProvinceList } from '@/widgets/data/areas';

export interface Place {
  /** Division code. */
  id: number;
  name: string;
  /** The province of a city. */
  pName?: string;
}

export interface LetterSection {
  title: string;
  data: Place[];
}

/** 上海 and 重庆 are provinces of their own. */
export const HotCityTable: Place[] = [
  { name: '上海', id: 310000 },
  { name: '深圳', pName: '广东省', id: 440300 },
  { name: '广州', pName: '广东省', id: 440100 },
  { name: '成都', pName: '四川省', id: 510100 },
  { name: '南京', pName: '江苏省', id: 320100 },
  { name: '重庆', id: 500000 },
  { name: '西安', pName: '陕西省', id: 610100 },
  { name: '郑州', pName: '河南省', id: 410100 },
  { name: '东莞', pName: '广东省', id: 441900 },
];

// Written out: a pinyin package is larger than this whole area, and reads 重 as "zhong".
const readings: Record<string, string> = {
  北京: 'beijing',
  天津: 'tianjin',
  河北省: 'hebeisheng',
  山西省: 'shanxisheng',
  内蒙古自治区: 'neimengguzizhiqu',
  辽宁省: 'liaoningsheng',
  吉林省: 'jilinsheng',
  黑龙江省: 'heilongjiangsheng',
  上海: 'shanghai',
  江苏省: 'jiangsusheng',
  浙江省: 'zhejiangsheng',
  安徽省: 'anhuisheng',
  福建省: 'fujiansheng',
  江西省: 'jiangxisheng',
  山东省: 'shandongsheng',
  河南省: 'henansheng',
  湖北省: 'hubeisheng',
  湖南省: 'hunansheng',
  广东省: 'guangdongsheng',
  广西壮族自治区: 'guangxizhuangzuzizhiqu',
  海南省: 'hainansheng',
  重庆: 'chongqing',
  四川省: 'sichuansheng',
  贵州省: 'guizhousheng',
  云南省: 'yunnansheng',
  西藏自治区: 'xizangzizhiqu',
  陕西省: 'shanxisheng',
  甘肃省: 'gansusheng',
  青海省: 'qinghaisheng',
  宁夏回族自治区: 'ningxiahuizuzizhiqu',
  新疆维吾尔自治区: 'xinjiangweiwuerzizhiqu',
  台湾: 'taiwan',
  香港特别行政区: 'xianggangtebiexingzhengqu',
  澳门特别行政区: 'aomentebiexingzhengqu',
  钓鱼岛: 'diaoyudao',
};

const provinces = ProvinceList.map(({ value, label }) => ({ id: value, name: label, reading: readings[label] ?? '#' }));

/** The provinces whose name or pinyin holds the text, filed under their first letters. */
export function provinceSections(search: string): LetterSection[] {
  const text = search.trim().toLowerCase();
  const found = provinces.filter(({ name, reading }) => name.includes(text) || reading.includes(text));
  const letters = [...new Set(found.map(({ reading }) => reading.charAt(0)))].sort();
  return letters.map((letter) => ({
    title: letter.toUpperCase(),
    data: found.filter(({ reading }) => reading.startsWith(letter)),
  }));
}
