import { loadUser } from '@/shell/session';
import { AppActions, dispatch } from '@/shell/store';
import { markChanged } from '@/widgets/hooks';

/** The money is taken: lists and counters are out of date, whether or not the user can be reloaded. */
export function afterPayment() {
  dispatch(AppActions.updateShoppingCartRefresh(true));
  markChanged();
  void loadUser();
}
