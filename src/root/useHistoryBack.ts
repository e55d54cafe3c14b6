import { useLayoutEffect } from 'react';
import { onHistoryMove } from '@/platform/history';
import { cancel, questions } from '@/shell/dialogs/state';
import { NavigationService } from '@/shell/navigation/service';

/**
 * The browser's back button cancels the dialogs of the page that it leaves. When the app closes a screen itself, the
 * history follows only afterwards: that step changes no page, and the dialogs stay.
 */
export function useHistoryBack() {
  // Listens earlier than the navigator, and so hears of a step before the page changes.
  useLayoutEffect(
    () =>
      onHistoryMove(() => {
        const left = NavigationService.screen();
        const asked = questions();
        setTimeout(() => NavigationService.screen() !== left && asked.forEach(cancel));
      }),
    [],
  );
}
