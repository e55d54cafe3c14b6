import { showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { AppActions, dispatch } from '@/shell/store';

/** Ends a form that has changed an order: the screens below load it again. */
export function leaveSaved(navigation: ScreenProps['navigation'], title: string) {
  showToast({ title, icon: 'success' });
  dispatch(AppActions.setRefresh(true));
  if (navigation.isFocused()) navigation.goBack();
}
