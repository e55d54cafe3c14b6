import { dividendTypeOf, lineOf } from '@/membership/levels';
import { DecimalMath } from '@/shell/money';
import { DetailTime, UserLevelEnum as Level } from '@/widgets/enums';
import { clock, lazyState, timeText } from '../../state';
import { CAPTAIN } from '../account/crowd';
import { startOf } from '../periods';
import { seedCommission } from '../wallet/commission';
import { lines } from './team';

const shares: [level: number, setting: string, rate: number, holders: number][] = [
  [Level.MEMBER_L2, 'MEMBER_DIVIDENDS_1_RATE', 0.05, 8640],
  [Level.MEMBER_L3, 'MEMBER_DIVIDENDS_2_RATE', 0.04, 4120],
  [Level.MEMBER_L4, 'MEMBER_DIVIDENDS_3_RATE', 0.03, 2512],
  [Level.PARTNER_L2, 'PARTNER_DIVIDENDS_1_RATE', 0.05, 386],
  [Level.PARTNER_L3, 'PARTNER_DIVIDENDS_2_RATE', 0.04, 142],
  [Level.PARTNER_L4, 'PARTNER_DIVIDENDS_3_RATE', 0.03, 57],
];

/** Every day, each of these levels shares out a part of its line's sales among those who hold it or a higher one. */
export const pools = shares.map(([level, setting, rate, holders]) => ({
  level,
  setting,
  rate,
  holders,
  line: lineOf(level)!,
  type: dividendTypeOf(level),
}));
type Pool = (typeof pools)[number];

/** The packages of each line sold in the whole country, day by day from today back. */
export const nationalDays = lazyState(() =>
  Array.from({ length: 62 }, (_, back) => {
    const time = startOf(DetailTime.DAY_DETAIL, clock.now(), -back);
    const swing = (back * 37) % 23;
    return { time, date: timeText(time).slice(0, 10), orders: [2400 - 9 * back - 14 * swing, 96 - swing] };
  }),
);

export const nationalOrders = (line: number) => nationalDays().reduce((sum, { orders }) => sum + orders[line]!, 0);

export const performanceOf = (line: number, orders: number) => DecimalMath.mul(orders, lines[line]!.price);

/** What each holder of a level gets from so many orders. */
export const dividendOf = ({ line, rate, holders }: Pool, orders: number) =>
  DecimalMath.format(DecimalMath.div(DecimalMath.mul(performanceOf(line, orders), rate), holders), 2);

seedCommission(() =>
  nationalDays().flatMap(({ time, orders }) =>
    pools.map((pool) => ({
      userId: CAPTAIN,
      tradeType: pool.type,
      amount: dividendOf(pool, orders[pool.line]!),
      time,
    })),
  ),
);
