import { loadUser } from '@/shell/session';
import { AppActions, dispatch } from '@/shell/store';

/** The money is taken: lists and counters are out of date, whether or not the user can be loaded anew. */
export function afterPayment() {
  dispatch(AppActions.updateShoppingCartRefresh(true));
  dispatch(AppActions.setRefresh(true));
  void loadUser();
}
