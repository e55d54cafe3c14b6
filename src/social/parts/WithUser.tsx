import { Fragment, type ReactNode } from 'react';
import { NavigationService } from '@/shell/navigation/service';
import { Waiting } from '@/shell/navigation/Waiting';
import { isSignedIn, loadUser, restoreUser } from '@/shell/session';
import { store, useStore } from '@/shell/store';
import { useLoad } from '@/widgets/hooks';
import { Retry } from '@/widgets/loading/Retry';

async function findUser() {
  await restoreUser();
  if (!(await isSignedIn())) NavigationService.replace('Login');
  // The token is kept apart from the rest of the user, and may be lost alone.
  else if (!store.getState().user.detail.chatToken) await loadUser();
}

/** Around a screen with a socket: after a reload the chat token comes a moment later. Another user starts it afresh. */
export function WithUser({ children }: { children: ReactNode }) {
  const { id, chatToken } = useStore((state) => state.user.detail);
  const { loading, reload } = useLoad(findUser, []);
  if (id && chatToken) return <Fragment key={id}>{children}</Fragment>;
  return loading ? <Waiting /> : <Retry onPress={reload} />;
}
