import { AppActions, dispatch, store } from '@/shell/store';
import { useRefocus } from './useRefocus';

/** Loads again when another screen has changed data since this one was last shown. */
export function useRefreshFlag(reload: () => void) {
  useRefocus(() => {
    if (!store.getState().app.refresh) return;
    dispatch(AppActions.setRefresh(false));
    reload();
  });
}
