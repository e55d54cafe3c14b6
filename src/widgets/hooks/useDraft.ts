import { useCallback, useState } from 'react';

/** Changes some fields. A late change, such as an upload's, passes a function: the draft may have changed meanwhile. */
export type Edit<Draft> = (patch: Partial<Draft> | ((draft: Draft) => Partial<Draft>)) => void;

/** What a form holds. `edit` is stable, so that a keystroke needn't render the form's memoized parts again. */
export function useDraft<Draft extends object>(start: Draft | (() => Draft)): [Draft, Edit<Draft>] {
  const [draft, setDraft] = useState(start);
  const edit: Edit<Draft> = useCallback(
    (patch) => setDraft((now) => ({ ...now, ...(typeof patch === 'function' ? patch(now) : patch) })),
    [],
  );
  return [draft, edit];
}
