import { useRef } from 'react';
import { AppActions, dispatch, store } from '@/shell/store';
import { useRefocus } from './useRefocus';

/** Loads again when another screen has changed data since this one was last shown. */
export function useRefreshFlag(reload: () => void) {
  // Not the flag itself: the order list would clear it before the counters of the personal centre have seen it.
  const seen = useRef(store.getState().app.changes);
  useRefocus(() => {
    const { changes } = store.getState().app;
    if (changes === seen.current) return;
    seen.current = changes;
    dispatch(AppActions.setRefresh(false));
    reload();
  });
}
