import { usePhase, type Period } from '@/widgets/hooks/usePhase';

/** In the lists of flash sales and bargains, a deal without an end time counts as ended. */
export const useDealPhase = (deal: Period) => usePhase(deal?.endTime ? deal : null);
