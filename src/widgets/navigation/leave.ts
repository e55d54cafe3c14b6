import { showNotice, showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { markChanged } from '../hooks';

type Navigation = Pick<ScreenProps['navigation'], 'isFocused'>;

/** Closes a screen only while it is focused: after a late reply or a second tap, going back would close another. */
export function leave(navigation: Navigation) {
  if (navigation.isFocused()) NavigationService.goBack();
}

/** Ends a form whose record has been saved: the screens earlier in the stack will reload. */
export function leaveSaved(navigation: Navigation, toast?: string) {
  if (toast) showToast({ title: toast, icon: 'success' });
  markChanged();
  leave(navigation);
}

/** Ends a form: says that it has been sent, and closes it once the user has read that. */
export const tellAndLeave = (navigation: Navigation, content = '提交成功') =>
  showNotice(content, () => leave(navigation));
