import type { ActivityFeature, ActivityRegister } from '@/shell/api/app/shop';
import { parseJson } from '@/widgets/data/records';
import { parseTime } from '@/widgets/data/time';
import { isInCents, type Check } from '@/widgets/data/validation';
import { dateText, scheduleOf, scheduleTexts, timeText, type Schedule } from './schedule';

export const ActivityType = { SERVICE: 0, FLASH_SALE: 1, BARGAIN: 2, TRIAL: 3, EVENT: 4 } as const;
export const typeLabels = ['预约项目', '秒杀', '砍价', '体验价', '活动报名'];
const { SERVICE, FLASH_SALE, BARGAIN, TRIAL, EVENT } = ActivityType;

/** Holds what is entered for every type, so that a change of the type loses nothing. */
export interface Registration extends Schedule, Required<Omit<ActivityFeature, 'day' | 'hour'>> {
  id?: number;
  type?: number;
  title: string;
}

const featureOf = ({ feature }: Pick<ActivityRegister, 'feature'>) => parseJson<ActivityFeature>(feature, {});
const urlsOf = (list: unknown): string[] => (Array.isArray(list) ? list.filter((url) => typeof url === 'string') : []);

export const mainPicture = (stored: ActivityRegister) => urlsOf(featureOf(stored).activeImage)[0];

const entered = (feature: ActivityFeature) => ({
  price: feature.price ?? '',
  amount: feature.amount ?? '',
  activeImage: urlsOf(feature.activeImage),
  serviceList: urlsOf(feature.serviceList),
  infoList: urlsOf(feature.infoList),
  videoUrl: feature.videoUrl ?? '',
  activityPrice: feature.activityPrice ?? '',
  activityAmount: feature.activityAmount ?? '',
  ...scheduleOf(feature),
});

export const newRegistration = (): Registration => ({
  title: '',
  ...entered({}),
  activityDate: '',
  startDate: '',
  endDate: '',
});

/** Dates that the stored type doesn't have default to `now`. */
export function registrationOf(stored: ActivityRegister, now: Date): Registration {
  const feature = featureOf(stored);
  const start = parseTime(feature.activityDate) ?? parseTime(feature.startDate) ?? now;
  return {
    id: stored.id,
    type: typeLabels[stored.type] ? stored.type : undefined,
    title: stored.title ?? '',
    ...entered(feature),
    activityDate: dateText(start),
    startDate: timeText(start),
    endDate: timeText(parseTime(feature.endDate) ?? now),
  };
}

/** In the order in which the merchant is told. */
export function checksOf(draft: Registration): Check[] {
  const [start, end] = [parseTime(draft.startDate), parseTime(draft.endDate)];
  const hours: Check = [draft.slots.some(({ chosen }) => chosen), '请选择时间'];
  const weekly: Check[] = [[draft.days.length, '请选择星期'], hours];
  const offer: Check[] = [
    [draft.activityPrice !== '', '请输入活动价'],
    [isInCents(draft.activityPrice), '活动价最多两位小数'],
    [draft.activityAmount !== '', '请输入活动库存'],
  ];
  const byType: Record<number, Check[]> = {
    [SERVICE]: weekly,
    [TRIAL]: weekly,
    [FLASH_SALE]: [[start, '请选择时间'], ...offer],
    [BARGAIN]: [[start && end && start <= end, '时间区间错误'], ...offer],
    [EVENT]: [[draft.activityDate, '请选择日期'], hours],
  };
  return [
    [draft.type !== undefined, '请选择活动类型'],
    [draft.title, '请输入活动标题'],
    [draft.price !== '', '请输入服务价格'],
    [isInCents(draft.price), '服务价格最多两位小数'],
    [draft.amount !== '', '请输入总库存'],
    [draft.activeImage.length, '请上传服务主图'],
    [draft.infoList.length, '请上传详情图'],
    ...(byType[draft.type ?? -1] ?? []),
  ];
}

/** Only what belongs to the chosen type, always in the same order. */
export function featureText(draft: Registration): string {
  const { price, amount, activeImage, serviceList, infoList, videoUrl } = draft;
  const { activityDate, startDate, endDate, activityPrice, activityAmount } = draft;
  const byType: Record<number, ActivityFeature> = {
    [SERVICE]: scheduleTexts(draft),
    [TRIAL]: scheduleTexts(draft),
    [FLASH_SALE]: { startDate, activityPrice, activityAmount },
    [BARGAIN]: { startDate, endDate, activityPrice, activityAmount },
    [EVENT]: { activityDate, ...scheduleTexts(draft) },
  };
  return JSON.stringify({ price, amount, activeImage, serviceList, infoList, videoUrl, ...byType[draft.type ?? -1] });
}
