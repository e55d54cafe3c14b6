import type { ActivityFeature, ActivityRegister } from '@/shell/api/app/shop';
import { parseJson } from '@/widgets/data/records';
import { formatTime } from '@/widgets/data/time';
import { AuditStatusEnum } from '@/widgets/enums';
import { pictureUrl } from '../../../origin';
import { Refusal } from '../../../endpoints';
import { daysAgo, newId, lazyState } from '../../../state';
import { DEMO_LOCAL_SHOP } from '../../catalogue/shops/shops';
import { checkCents } from '../goods/shelf';

const { PENDING, PASS, REJECT } = AuditStatusEnum;

const demo: [type: number, title: string, icon: string, price: number, status: number][] = [
  [1, '周三秒杀 水光补水护理', 'droplet', 168, PENDING],
  [4, '闺蜜下午茶 手作香薰蜡烛', 'candle', 49, PASS],
  [2, '好友帮砍 肩颈舒缓60分钟', 'herb', 198, REJECT],
  [0, '日式美甲 单色任选', 'nail-polish', 128, PASS],
  [3, '新客小气泡清洁体验', 'bubbles', 39.9, PASS],
  [0, '玫瑰精油全身舒缓90分钟', 'rose', 328, PENDING],
  [1, '午间秒杀 眼部护理', 'sparkles', 98, PASS],
  [4, '通勤妆容小课堂', 'lipstick', 29, REJECT],
  [2, '好友帮砍 焕亮面膜护理', 'lemon', 158, PASS],
  [3, '新客手部护理体验', 'lotion-bottle', 19.9, PASS],
  [0, '敏感肌舒缓修护', 'cherry-blossom', 228, PASS],
  [1, '周年庆秒杀 深层清洁', 'lotus', 188, PASS],
];

/** What a type adds to the price, the stock and the pictures. */
function termsOf(type: number, price: number, inDays: number): ActivityFeature {
  const day = (later = 0) => formatTime(daysAgo(-inDays - later), 'yyyy-M-d');
  const offer = { activityPrice: String(Math.round(price / 2)), activityAmount: '20' };
  const weekly = { day: '[1,2,3,4,5]', hour: '[{"h":10,"c":2},{"h":14,"c":3},{"h":19,"c":2}]' };
  return [
    weekly,
    { startDate: `${day()} 10:0:0`, ...offer },
    { startDate: `${day()} 10:0:0`, endDate: `${day(7)} 22:0:0`, ...offer },
    weekly,
    { activityDate: day(), day: '[]', hour: '[{"h":14,"c":16}]' },
  ][type]!;
}

/** The newest first. */
const registrations = lazyState(() =>
  demo.map(([type, title, icon, price, status], index): ActivityRegister & { shopId: number } => {
    const picture = (view: number) => [pictureUrl(`goods/${icon}-${view}.png`)];
    const feature: ActivityFeature = {
      price: String(price),
      amount: '100',
      activeImage: picture(1),
      serviceList: picture(2),
      infoList: picture(3),
      videoUrl: '',
      ...termsOf(type, price, 3 + index),
    };
    return { id: index + 1, shopId: DEMO_LOCAL_SHOP, type, title, status, feature: JSON.stringify(feature) };
  }),
);

export const registrationsOf = (shopId: number) => registrations().filter((one) => one.shopId === shopId);

/** With `shopId`, only among that shop's. */
export function findRegistration(id: number | string, shopId?: number) {
  const found = (shopId ? registrationsOf(shopId) : registrations()).find((one) => one.id === Number(id));
  if (!found) throw new Refusal('活动不存在');
  return found;
}

/** Whatever is saved waits for the audit, also what had passed it before. */
export function saveRegistration(shopId: number, sent: Omit<ActivityRegister, 'id'> & { id?: number }) {
  const { price = 0, activityPrice = 0 } = parseJson<ActivityFeature>(sent.feature, {});
  checkCents(price, '服务价格');
  checkCents(activityPrice, '活动价');
  const saved = { type: sent.type, title: sent.title, feature: sent.feature, status: PENDING };
  if (sent.id) Object.assign(findRegistration(sent.id, shopId), saved);
  else registrations().unshift({ id: newId(), shopId, ...saved });
}

export const deleteRegistration = (id: string, shopId: number) =>
  void registrations().splice(registrations().indexOf(findRegistration(id, shopId)), 1);

/** Without an id, it acts on the newest. */
const audit = (status: number) => (which?: { id?: number } | null) =>
  void (findRegistration(which?.id ?? registrations()[0]?.id ?? 0).status = status);

export const registrationHandles = { passRegistration: audit(PASS), refuseRegistration: audit(REJECT) };
