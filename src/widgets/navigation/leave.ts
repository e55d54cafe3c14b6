import { showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { AppActions, dispatch } from '@/shell/store';

type Navigation = Pick<ScreenProps['navigation'], 'isFocused'>;

/** Closes a screen only while it is in front: after a late reply or a second tap, going back would close another. */
export function leave(navigation: Navigation) {
  if (navigation.isFocused()) NavigationService.goBack();
}

/** Ends a form whose record has been saved: the screens below will load again. */
export function leaveSaved(navigation: Navigation, toast?: string) {
  if (toast) showToast({ title: toast, icon: 'success' });
  dispatch(AppActions.setRefresh(true));
  leave(navigation);
}
