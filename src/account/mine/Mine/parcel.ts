import type { CourierTrace } from '@/shell/api/app/order';
import { formatTime, parseJson } from '@/widgets/data';
import { logisticsMap } from '@/widgets/enums';

/** The newest news of a parcel. A text that can't be read has none. */
export function newsOf(logisticsTrace: string | null | undefined) {
  const trace = parseJson<CourierTrace>(logisticsTrace, {});
  if (!Array.isArray(trace.Traces)) return { status: '', station: '', day: '' };
  const latest = trace.Traces.at(-1);
  if (!latest) return { status: '已发货', station: '暂无物流信息', day: formatTime(new Date(), 'MM-dd') };
  return {
    status: logisticsMap[Number(trace.State ?? NaN)] ?? '',
    station: latest.AcceptStation ?? '',
    day: latest.AcceptTime?.slice(5, 10) ?? '',
  };
}
