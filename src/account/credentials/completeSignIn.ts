import { loadUser } from '@/shell/session';
import { storage, WEEK } from '@/shell/storage';
import { AppActions, dispatch } from '@/shell/store';
import { markChanged } from '@/widgets/hooks';

let attempts = 0;
/** The latest attempt that the server has let in. */
let entered = 0;

/**
 * Keeps the token that `ask` brings, and loads its user. Returns whether that worked; if not, the caller stays where it
 * is.
 */
export async function enter(ask: () => Promise<string>): Promise<boolean> {
  const attempt = ++attempts;
  const token = await ask();
  // On a slow line the user may have gone back and tried again, perhaps with another account: the last success counts.
  if (attempt < entered) return false;
  entered = attempt;
  await storage.save({ key: 'token', data: token, expires: WEEK });
  return !!(await loadUser());
}

/** As `enter`; cart and lists then load again for the new user. */
export async function completeSignIn(ask: () => Promise<string>): Promise<boolean> {
  if (!(await enter(ask))) return false;
  dispatch(AppActions.updateShoppingCartRefresh(true));
  markChanged();
  return true;
}
