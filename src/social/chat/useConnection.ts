import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import type { ChatFrame } from '@/shell/api/chat';
import { markChanged, useRefocus, useStableCallbacks } from '@/widgets/hooks';
import { createConnection, type ConnectionListener } from './connection';

interface Listener extends ConnectionListener {
  /** The screen has regained focus, or the user has come back to the app: the time to `connect`. */
  onReturn(): void;
}

/** A connection for as long as the component lives. */
export function useConnection(listener: Listener, { borrow = false } = {}) {
  const navigation = useNavigation();
  const isInFront = () => navigation.isFocused() && AppState.currentState !== 'background';

  const flagOwed = useRef(false);
  /** For the personal centre's count. The flag reloads whatever is in front, so a covered screen holds it back. */
  function unreadChanged() {
    flagOwed.current = !navigation.isFocused();
    if (!flagOwed.current) markChanged();
  }

  const stable = useStableCallbacks({
    ...listener,
    onFrame(frame: ChatFrame) {
      if (frame.type === 'MESSAGE') unreadChanged();
      listener.onFrame(frame);
    },
    raiseOwedFlag() {
      if (flagOwed.current) markChanged();
      flagOwed.current = false;
    },
    isInFront,
  });
  const [{ connection, borrows }] = useState(() => ({ connection: createConnection(stable), borrows: borrow }));

  useEffect(() => {
    connection.start(borrows);
    const appState = AppState.addEventListener('change', async (state) => {
      if (state !== 'active' || !stable.isInFront()) return;
      // A socket that died while the phone slept may not know it yet.
      const stale = connection.isStale();
      stable.onReturn();
      if ((await stale) && !connection.hasEnded() && stable.isInFront()) stable.onReturn();
    });
    return () => {
      appState.remove();
      connection.end();
      stable.raiseOwedFlag();
    };
  }, [connection, borrows, stable]);
  useRefocus(() => {
    stable.raiseOwedFlag();
    stable.onReturn();
  });

  return { connection, isInFront, unreadChanged };
}
