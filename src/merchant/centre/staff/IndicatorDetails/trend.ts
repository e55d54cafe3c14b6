import { api } from '@/shell/api';
import type { HourStatistics } from '@/shell/api/app/merchant';
import { formatTime } from '@/widgets/data/time';

/** One value for each hour from midnight on; the position is the hour. */
export interface Trend {
  today: number[];
  yesterday: number[];
}

/** In the order of `IndicatorList`. */
const sources = [
  ['getSpuCompleteTrend', 'statisticsMoney'],
  ['getSpuCompleteTrend', 'statisticsNumber'],
  ['getSpuRefundCountTrend', 'statisticsNumber'],
  ['getSpuRefundCountTrend', 'statisticsMoney'],
  ['getSpuCustomerTrend', 'statisticsNumber'],
  ['getSpuVisitorTrend', 'statisticsNumber'],
  ['getSpuClickTrend', 'statisticsNumber'],
] as const;

/** An hour that the reply leaves out counts as 0; those after the present one are dropped. */
export async function loadTrend(index: number): Promise<Trend> {
  const [endpoint, field] = sources[index]!;
  const now = new Date();
  const day = formatTime(now, 'yy-MM-dd');
  const reply = await api[endpoint]({ startTime: `${day} 00:00:00`, endTime: `${day} 23:59:59` });
  const values = (entries: HourStatistics[] | null | undefined) =>
    Array.from(
      { length: now.getHours() + 1 },
      (_, hour) => Number(entries?.find(({ date }) => Number(date) === hour)?.[field]) || 0,
    );
  return { today: values(reply?.todayStatistics), yesterday: values(reply?.yesterdayStatistics) };
}
