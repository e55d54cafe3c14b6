import { storage } from './storage';
import { AppActions, dispatch, store, UserActions } from './store';

/** Removes the user's sign-in from this phone, with all that the store holds of theirs. The server isn't told. */
export async function forgetUser() {
  // The token goes first: the reloads that this triggers must not send it.
  const removed = storage.remove({ key: 'token' });
  if (store.getState().user.detail.id) {
    dispatch(UserActions.forgetUser());
    // Not for a visitor: screens would reload for ever from a server that always answers 401.
    dispatch(AppActions.setRefresh(true));
  } else {
    // A user who was saved but not yet restored would come back with the next user's token.
    void storage.remove({ key: 'userDetail' });
  }
  await removed;
}
