import type { CourierTrace } from '@/shell/api/app/order';
import { logisticsMap } from '../enums';
import { parseJson } from './records';
import { formatTime } from './time';

type Text = string | null | undefined;

const noStation = '暂无物流信息';

/** The courier's text, with its stations newest first. They are absent where it holds no list of them. */
export function readTrace(text: Text) {
  const trace = parseJson<CourierTrace | null>(text, null);
  if (!trace) return undefined;
  const { Traces, ...rest } = trace;
  const stations = Array.isArray(Traces)
    ? Traces.filter(Boolean)
        .map(({ AcceptStation, AcceptTime }) => ({ station: AcceptStation ?? '', at: String(AcceptTime ?? '').trim() }))
        .reverse()
    : undefined;
  return { ...rest, state: logisticsMap[Number(trace.State ?? NaN)] ?? '', stations };
}

/** For a `StepTimeline`. */
export function traceSteps(trace: ReturnType<typeof readTrace>): { title: string; text?: string }[] {
  const steps = trace?.stations?.map(({ station, at }) => ({ title: station, text: at }));
  return steps?.length === 0 ? [{ title: noStation }] : (steps ?? []);
}

/** Where the parcel was last, for an order's page: "01-14", "08:05", the state and the station. */
export function latestStation(text: Text) {
  const trace = readTrace(text);
  if (!trace) return { day: '', time: '', state: '', station: '订单待发货' };
  const { station = noStation, at = '' } = trace.stations?.[0] ?? {};
  return { day: at.slice(5, 10), time: at.slice(11, 16), state: trace.state, station };
}

/** The newest news of a parcel, for the personal centre. A text that can't be read has none. */
export function newsOf(text: Text) {
  const trace = readTrace(text);
  if (!trace?.stations) return { status: '', station: '', day: '' };
  const [latest] = trace.stations;
  if (!latest) return { status: '已发货', station: noStation, day: formatTime(new Date(), 'MM-dd') };
  return { status: trace.state, station: latest.station, day: latest.at.slice(5, 10) };
}
