import { useRef, useState } from 'react';
import { useLoad } from '@/widgets/hooks';

/**
 * The figures of a period that the user chooses. The old ones stay until the new ones have come; when none come, the
 * choice goes back to the period that is on show.
 */
export function useChosen<Period, Figures>(first: Period, load: (period: Period) => Promise<Figures | null>) {
  const [wanted, setWanted] = useState(first);
  const asked = useRef(wanted);
  const { value, loading, failed, reload } = useLoad(loadAsked, []);

  async function loadAsked(): Promise<{ period: Period; figures: Figures } | undefined> {
    const period = asked.current;
    const figures = await load(period);
    return figures ? { period, figures } : value;
  }
  function choose(period: Period) {
    setWanted((asked.current = period));
    void reload();
  }
  return { period: loading || !value ? wanted : value.period, figures: value?.figures, loading, failed, choose };
}
