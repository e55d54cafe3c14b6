import { forgetUser } from '@/shell/forgetUser';
import { NavigationService } from '@/shell/navigation/service';
import { storage } from '@/shell/storage';
import { dispatch, UserActions } from '@/shell/store';
import { dropAttempts } from './credentials/completeSignIn';

export function forgetOperator() {
  dispatch(UserActions.updateAdminDetail({}));
  return storage.remove({ key: 'adminToken' });
}

/** Ends the user's sign-in and the operator's, and puts the sign-in screen in place of the one that asked. */
export async function signOut(navigation: { isFocused(): boolean }) {
  dropAttempts();
  await Promise.all([forgetUser(), forgetOperator()]);
  NavigationService.replaceOrNavigate(navigation, 'Login');
}
