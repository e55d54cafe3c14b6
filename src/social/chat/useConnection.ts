import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import type { ChatFrame } from '@/shell/api/chat';
import { AppActions, dispatch } from '@/shell/store';
import { useRefocus, useSteady } from '@/widgets/hooks';
import { createLine, type LineListener } from './connection';

interface Listener extends LineListener {
  /** The screen has regained focus, or the user has come back to the app: the time to `connect`. */
  onReturn(): void;
}

/** A line for as long as the component lives. */
export function useLine(listener: Listener, { borrow = false } = {}) {
  const navigation = useNavigation();
  const isInFront = () => navigation.isFocused() && AppState.currentState !== 'background';

  const flagOwed = useRef(false);
  /** For the personal centre's count. The flag reloads whatever is in front, so a covered screen holds it back. */
  function unreadChanged() {
    flagOwed.current = !navigation.isFocused();
    if (!flagOwed.current) dispatch(AppActions.setRefresh(true));
  }

  const steady = useSteady({
    ...listener,
    onFrame(frame: ChatFrame) {
      if (frame.type === 'MESSAGE') unreadChanged();
      listener.onFrame(frame);
    },
    raiseOwedFlag() {
      if (flagOwed.current) dispatch(AppActions.setRefresh(true));
      flagOwed.current = false;
    },
    isInFront,
  });
  const [{ line, borrows }] = useState(() => ({ line: createLine(steady), borrows: borrow }));

  useEffect(() => {
    line.start(borrows);
    const appState = AppState.addEventListener('change', async (state) => {
      if (state !== 'active' || !steady.isInFront()) return;
      // A socket that died while the phone slept may not know it yet.
      const stale = line.isStale();
      steady.onReturn();
      if ((await stale) && !line.hasEnded() && steady.isInFront()) steady.onReturn();
    });
    return () => {
      appState.remove();
      line.end();
      steady.raiseOwedFlag();
    };
  }, [line, borrows, steady]);
  useRefocus(() => {
    steady.raiseOwedFlag();
    steady.onReturn();
  });

  return { line, isInFront, unreadChanged };
}
