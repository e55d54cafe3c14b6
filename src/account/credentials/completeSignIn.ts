import { loadUser } from '@/shell/session';
import { storage, WEEK } from '@/shell/storage';
import { AppActions, dispatch } from '@/shell/store';
import { markChanged } from '@/widgets/hooks';

const present = () => storage.find<string>({ key: 'token' });

/**
 * Keeps the token that `ask` brings, and loads its user. Returns whether that worked; if not, the caller stays where it
 * is.
 */
export async function enter(ask: () => Promise<string>): Promise<boolean> {
  const before = await present();
  const token = await ask();
  // The user may have left in the meantime and signed in with another account: a late reply must not replace that one.
  const now = await present();
  if (now && now !== before) return false;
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
