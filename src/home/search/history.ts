import { api } from '@/shell/api';
import { isSignedIn } from '@/shell/session';
import { storage } from '@/shell/storage';
import { AppActions, dispatch, store, type SearchKeyword } from '@/shell/store';

const known = () => store.getState().app.searchHistory.length > 0;

/** Brings back the recent searches of this phone, or else those of the account. */
export async function restoreHistory() {
  if (known()) return;
  const list =
    (await storage.find<SearchKeyword[]>({ key: 'searchHistory' })) ??
    ((await isSignedIn()) ? await api.getSearchHistory().catch(() => null) : null);
  // Somebody who types fast has searched meanwhile.
  if (list?.length && !known()) dispatch(AppActions.updateSearchHistory(list));
}

/** The search goes on whatever becomes of this. */
export async function keepInAccount(content: string) {
  if (await isSignedIn()) await api.createSearchHistory({ content }).catch(() => undefined);
}
