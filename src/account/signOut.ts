import { NavigationService } from '@/shell/navigation/service';
import { storage } from '@/shell/storage';
import { AppActions, dispatch, UserActions, WsActions } from '@/shell/store';

/** Forgets the user on this phone and puts the sign-in in place of the screen in front. The server isn't told. */
export async function signOut() {
  dispatch(UserActions.updateUserDetail({ coin: 0, chatToken: '' }));
  dispatch(WsActions.resetReceiveMessage());
  await storage.remove({ key: 'token' });
  dispatch(AppActions.setRefresh(true));
  dispatch(AppActions.updateShoppingCartRefresh(true));
  NavigationService.replace('Login');
}
