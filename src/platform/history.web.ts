/** Reports a step through the browser's history, the user's or the app's own. */
export function onHistoryMove(listener: () => void) {
  window.addEventListener('popstate', listener);
  return () => window.removeEventListener('popstate', listener);
}
