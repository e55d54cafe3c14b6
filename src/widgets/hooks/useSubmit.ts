import { useRef, useState } from 'react';
import { hideLoading, showLoading } from '@/shell/dialogs';
import { reportUnlessTold } from './reportUnlessTold';
import { useStableCallbacks } from './useStableCallbacks';

/** One run at a time: a double tap never pays or sends twice. `loadingTitle` covers the page meanwhile. */
export function useSubmit<Args extends unknown[]>(
  action: (...args: Args) => Promise<unknown>,
  loadingTitle?: string,
): [run: (...args: Args) => Promise<void>, busy: boolean] {
  const running = useRef(false);
  const [busy, setBusy] = useState(false);

  async function run(...args: Args) {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    const loading = loadingTitle === undefined ? undefined : showLoading({ title: loadingTitle });
    try {
      await action(...args);
    } catch (error) {
      reportUnlessTold(error);
    } finally {
      if (loading !== undefined) hideLoading(loading);
      running.current = false;
      setBusy(false);
    }
  }
  return [useStableCallbacks({ run }).run, busy];
}
