import { NavigationService } from '@/shell/navigation/service';
import { loadUser } from '@/shell/session';
import { storage, WEEK } from '@/shell/storage';
import { AppActions, dispatch, store, UserActions } from '@/shell/store';
import { markChanged } from '@/widgets/hooks';

let attempts = 0;
/** Attempts before this one no longer count: the server has let it in, or the user has signed out. */
let entered = 0;

/** For the sign-out: a try that is still under way must not bring its user in afterwards. */
export const dropAttempts = () => void (entered = ++attempts);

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
  const previous = store.getState().user.detail;
  const user = await loadUser();
  // Else the previous user would stay on show, while the new token pays.
  if (!user && previous.id && store.getState().user.detail === previous) {
    dispatch(UserActions.forgetUser());
    markChanged();
  }
  return !!user;
}

/** As `enter`; cart and lists then load again for the new user. */
export async function completeSignIn(ask: () => Promise<string>): Promise<boolean> {
  if (!(await enter(ask))) return false;
  dispatch(AppActions.updateShoppingCartRefresh(true));
  markChanged();
  return true;
}

/** Leads home from any sign-in page: a late reply may find the user on that of their next try. */
export function leaveSignIn() {
  if (['Login', 'Verification', 'Register'].includes(NavigationService.current() ?? ''))
    NavigationService.navigate('Home');
}
