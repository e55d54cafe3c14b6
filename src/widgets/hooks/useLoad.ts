import { useEffect, useEffectEvent, useRef, useState, type DependencyList } from 'react';
import { ApiError } from '@/shell/api';
import { ResponseCode } from '@/shell/config';
import { store } from '@/shell/store';
import { reportUnlessTold } from './reportUnlessTold';
import { useRefocus } from './useRefocus';
import { useStableCallbacks } from './useStableCallbacks';

interface Loaded<Value> {
  value: Value | undefined;
  loading: boolean;
  failed: boolean;
}

const visitor = () => store.getState().user.detail;

/**
 * Loads a value when the screen opens and when `deps` change (an open screen may receive the id of another record; the
 * old value is then forgotten). `reload` keeps the old value displayed meanwhile.
 */
export function useLoad<Value>(load: () => Promise<Value>, deps: DependencyList, { onFocus = false } = {}) {
  const [state, setState] = useState<Loaded<Value>>({ value: undefined, loading: true, failed: false });
  const latest = useRef(0);
  /** The user for whom the last load got a 401; no reload on focus until the user changes. */
  const turnedAway = useRef<object>(undefined);

  async function run(keep: boolean) {
    const turn = ++latest.current;
    setState(({ value }) => ({ value: keep ? value : undefined, loading: true, failed: false }));
    try {
      const value = await load();
      if (turn === latest.current) setState({ value, loading: false, failed: false });
    } catch (error) {
      reportUnlessTold(error);
      // Perhaps for the user before this one.
      if (turn !== latest.current) return;
      if (error instanceof ApiError && error.code === ResponseCode.UNAUTHORIZED) turnedAway.current = visitor();
      setState(({ value }) => ({ value, loading: false, failed: true }));
    }
  }

  const start = useEffectEvent(() => void run(false));
  const drop = useEffectEvent(() => void latest.current++);
  useEffect(() => {
    start();
    return drop;
    // oxlint-disable-next-line react/exhaustive-deps -- the caller names what the value depends on
  }, deps);
  useRefocus(() => {
    // A user who returns from the sign-in without signing in would be sent there again, and could never leave.
    if (onFocus && turnedAway.current !== visitor()) void run(true);
  });

  const actions = useStableCallbacks({
    reload: () => run(true),
    /** Puts a value in place that the screen knows already, such as the reply of a change. */
    set(value: Value) {
      // A reply still in flight is older.
      latest.current++;
      setState({ value, loading: false, failed: false });
    },
    /** Changes the loaded value, if there is one. */
    change: (change: (value: Value) => Value) =>
      setState((state) => (state.value === undefined ? state : { ...state, value: change(state.value) })),
  });
  return { ...state, ...actions };
}
