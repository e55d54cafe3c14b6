import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { AppActions, dispatch, store } from '@/shell/store';
import { useStableCallbacks } from './useStableCallbacks';

/** Raises the refresh flag: data has changed that other open screens may show. */
export const markChanged = () => dispatch(AppActions.setRefresh(true));

/**
 * Reloads when data has changed: when the screen regains focus, or at once while it is in front, as after a reply that
 * outlived the screen which asked for it. A screen that raises the flag itself needs no reload of its own.
 */
export function useRefreshFlag(reload: () => void) {
  const navigation = useNavigation();
  // Compares a counter: the first screen to regain focus clears the flag, and others would miss it.
  const seen = useRef(store.getState().app.changes);
  const { catchUp } = useStableCallbacks({
    catchUp() {
      const { changes } = store.getState().app;
      if (changes === seen.current || !navigation.isFocused()) return;
      seen.current = changes;
      dispatch(AppActions.setRefresh(false));
      reload();
    },
  });
  useFocusEffect(
    useCallback(() => {
      catchUp();
      // A moment later: a screen that raises the flag and leaves must not reload what it has just deleted.
      return store.subscribe(() => void Promise.resolve().then(catchUp));
    }, [catchUp]),
  );
}
