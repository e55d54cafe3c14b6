import type { ScreenProps } from '@/shell/navigation/route';
import { AppActions, dispatch } from '@/shell/store';

/** After a save: the screen below will load again, and the editor closes, unless the user has left it meanwhile. */
export function closeSaved(navigation: ScreenProps['navigation']) {
  dispatch(AppActions.setRefresh(true));
  if (navigation.isFocused()) navigation.goBack();
}
