import { api } from './api';
import { forgetUser } from './forgetUser';
import { NavigationService } from './navigation/service';
import { storage } from './storage';
import { dispatch, store, UserActions } from './store';
import type { UserDetail } from './api/app/user';

const token = () => storage.find<string>({ key: 'token' });

export const isSignedIn = async (): Promise<boolean> => !!(await token());

/** Opens the sign-in screen when nobody is signed in. */
export async function requireLogin(): Promise<boolean> {
  const signedIn = await isSignedIn();
  if (!signedIn) NavigationService.navigate('Login');
  return signedIn;
}

/**
 * Loads the signed-in user into the store, or empties it when their sign-in has expired. Never rejects: the caller goes
 * on in any case.
 */
export async function loadUser(): Promise<UserDetail | undefined> {
  const asked = await token();
  if (!asked) {
    if (store.getState().user.detail.id) await forgetUser();
    return undefined;
  }
  const detail = await api.getUserDetail().catch(() => undefined);
  // A reply that comes after the user has signed out must not bring them back.
  if (!detail || (await token()) !== asked) return undefined;
  // An expired token has left its user in the store, and somebody else may sign in next.
  const last = store.getState().user.detail.id;
  if (last && last !== detail.id) dispatch(UserActions.forgetUser());
  dispatch(UserActions.updateUserDetail(detail));
  return detail;
}

let restoring: Promise<unknown> | undefined;

/** At the start: the user as last seen, or else from the server. Does nothing when the user is there already. */
export async function restoreUser(): Promise<void> {
  restoring ??= restore().finally(() => (restoring = undefined));
  await restoring;
}

async function restore() {
  const nobody = () => !store.getState().user.detail.id;
  if (!nobody() || !(await isSignedIn())) return;
  const saved = await storage.find<UserDetail>({ key: 'userDetail' });
  if (!saved?.id) await loadUser();
  else if (nobody()) dispatch(UserActions.updateUserDetail(saved));
}
