import { useRef, useState } from 'react';
import { useLoad } from '@/widgets/hooks';

interface Shown<Figures> {
  choice: number;
  figures: Figures;
}

/**
 * Tabs that each load figures of their own. A choice is marked at once; when its request fails or brings nothing, the
 * mark goes back to the figures on show. Meanwhile they are `stale`: not those of the marked tab.
 */
export function useChoice<Figures>(
  first: number,
  load: (choice: number, before: Figures | undefined) => Promise<Figures | null | undefined>,
) {
  const [asked, setAsked] = useState(first);
  // The request goes out before the screen is drawn again.
  const wanted = useRef(first);
  const { value: shown, ...state } = useLoad(loadWanted, []);

  async function loadWanted(): Promise<Shown<Figures> | undefined> {
    const choice = wanted.current;
    const figures = await load(choice, shown?.figures);
    return figures ? { choice, figures } : shown;
  }
  function choose(choice: number) {
    setAsked((wanted.current = choice));
    void state.reload();
  }

  const chosen = state.loading || !shown ? asked : shown.choice;
  const stale = !!shown && shown.choice !== chosen;
  return { chosen, choose, figures: shown?.figures, stale, loading: state.loading, failed: state.failed };
}
