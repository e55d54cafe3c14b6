import { loadUser } from '@/shell/session';
import { storage, WEEK } from '@/shell/storage';
import { AppActions, dispatch } from '@/shell/store';
import { markChanged } from '@/widgets/hooks';

/** Keeps a new token and loads its user. Returns whether that worked; if not, the caller stays where it is. */
export async function enter(token: string): Promise<boolean> {
  await storage.save({ key: 'token', data: token, expires: WEEK });
  return !!(await loadUser());
}

/** As `enter`; cart and lists then load again for the new user. */
export async function completeSignIn(token: string): Promise<boolean> {
  if (!(await enter(token))) return false;
  dispatch(AppActions.updateShoppingCartRefresh(true));
  markChanged();
  return true;
}
