import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { isRefusal } from '@/shell/api';
import { AppActions, dispatch, store } from '@/shell/store';
import { useStableCallbacks } from './useStableCallbacks';

/** Raises the refresh flag: data has changed that other open screens may show. */
export const markChanged = () => dispatch(AppActions.setRefresh(true));

/** For the `catch` of a change: when somebody else was quicker, what is displayed is out of date. */
export function markRefused(error: unknown): never {
  if (isRefusal(error)) markChanged();
  throw error;
}

const hasUser = () => !!store.getState().user.detail.id;

/**
 * Reloads when data has changed: when the screen regains focus, or at once while it is focused, as after a reply that
 * outlived the screen which asked for it. A screen that raises the flag itself needs no reload of its own.
 */
export function useRefreshFlag(reload: () => void) {
  const navigation = useNavigation();
  // Compares a counter: the first screen to regain focus clears the flag, and others would miss it.
  const seen = useRef(store.getState().app.changes);
  const { catchUp } = useStableCallbacks({
    catchUp(mayLoad = true) {
      const { changes } = store.getState().app;
      if (changes === seen.current || !navigation.isFocused()) return;
      seen.current = changes;
      dispatch(AppActions.setRefresh(false));
      if (mayLoad) reload();
    },
  });
  useFocusEffect(
    useCallback(() => {
      catchUp();
      let hadUser = hasUser();
      // A moment later: a screen that raises the flag and leaves must not reload what it has just deleted.
      return store.subscribe(async () => {
        await Promise.resolve();
        // After a 401 the user is being asked whether to sign in; a request without a token would decide for them.
        const userIsGone = hadUser && !hasUser();
        hadUser = hasUser();
        catchUp(!userIsGone);
      });
    }, [catchUp]),
  );
}
