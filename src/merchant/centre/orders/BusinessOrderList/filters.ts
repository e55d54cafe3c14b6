import { recentDays } from '@/widgets/data';
import { OrderKindList, PayTypeList, TimeList } from '@/widgets/enums';

/** The position of the chosen chip in each group. */
export type Choices = Record<'time' | 'kind' | 'pay', number>;

export const noChoices: Choices = { time: 0, kind: 0, pay: 0 };

export const groups: { name: keyof Choices; title: string; chips: string[] }[] = [
  { name: 'time', title: '下单时间', chips: TimeList },
  { name: 'kind', title: '订单类型', chips: ['全部', ...OrderKindList] },
  { name: 'pay', title: '支付方式', chips: ['全部', ...PayTypeList] },
];

export const filtersOf = ({ time, kind, pay }: Choices) => ({
  ...(time > 0 && recentDays(time - 1)),
  ...(kind > 0 && { king: kind - 1 }),
  ...(pay > 0 && { payType: pay - 1 }),
});
