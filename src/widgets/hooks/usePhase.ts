import { useReducer } from 'react';
import { activityPhase, parseTime } from '../data/time';

export type Period = { startTime?: string | null; endTime?: string | null } | null | undefined;

/**
 * Where an activity stands by the clock; a missing one has ended. Spread `countdown` on a `Countdown`: when that runs
 * out, the next phase renders.
 */
export function usePhase(period: Period) {
  const [, turn] = useReducer((turns: number) => turns + 1, 0);
  const phase = period ? activityPhase(period.startTime, period.endTime) : 'ended';
  const next = { before: period?.startTime, running: period?.endTime, ended: null }[phase];
  return { phase, countdown: { end: parseTime(next)?.getTime() ?? null, onEnd: turn } };
}
