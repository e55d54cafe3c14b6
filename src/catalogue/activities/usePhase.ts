import { useReducer } from 'react';
import { activityPhase, parseTime } from '@/widgets/data';

export type Phase = ReturnType<typeof activityPhase>;

/** Where an activity stands by the clock. Spread `countdown` on a `Countdown`: when that runs out, the next phase shows. */
export function usePhase(period: { startTime?: string; endTime?: string } | null | undefined) {
  const [, turn] = useReducer((turns: number) => turns + 1, 0);
  const phase: Phase = period?.endTime ? activityPhase(period.startTime, period.endTime) : 'ended';
  const next = { before: period?.startTime, running: period?.endTime, ended: null }[phase];
  return { phase, countdown: { end: parseTime(next)?.getTime() ?? null, onEnd: turn } };
}
