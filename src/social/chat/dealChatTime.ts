import { formatTime } from '@/widgets/data/time';

const GAP = 300_000;

/** The label of a time, and whether it lies far enough from another one to be shown. */
export function dealChatTime(time: number, other?: number): { ifShowTime: boolean; timeStr: string } {
  const ifShowTime = other !== undefined && Math.abs(time - other) > GAP;
  const thisMonth = formatTime(time, 'yyyy-M') === formatTime(Date.now(), 'yyyy-M');
  const daysAgo = thisMonth ? new Date().getDate() - new Date(time).getDate() : -1;
  return { ifShowTime, timeStr: formatTime(time, ['h:mm', '昨天 h:mm'][daysAgo] ?? 'yyyy年M月d日 h:mm') };
}
