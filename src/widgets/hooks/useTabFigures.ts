import { useRef, useState } from 'react';
import { useLoad } from './useLoad';

/**
 * Tabs that each load figures of their own. A choice is marked at once; when its request fails or returns nothing, the
 * mark goes back to the displayed figures. Meanwhile they are `stale`: not those of the marked tab.
 */
export function useTabFigures<Choice, Figures>(
  first: NoInfer<Choice>,
  load: (choice: Choice, before: Figures | undefined) => Promise<Figures | null | undefined>,
) {
  const [asked, setAsked] = useState(first);
  // The request goes out before the next render.
  const wanted = useRef(first);
  const { value: shown, loading, failed, reload } = useLoad(loadWanted, []);

  async function loadWanted(): Promise<{ choice: Choice; figures: Figures } | undefined> {
    const choice = wanted.current;
    const figures = await load(choice, shown?.figures);
    return figures ? { choice, figures } : shown;
  }
  function choose(choice: Choice) {
    setAsked((wanted.current = choice));
    void reload();
  }

  const chosen = loading || !shown ? asked : shown.choice;
  const stale = !!shown && shown.choice !== chosen;
  return { chosen, choose, figures: shown?.figures, stale, loading, failed };
}
