import { useInsertionEffect, useRef, useState } from 'react';

/**
 * Returns functions that stay the same for the component's life and always run the latest version of those passed in.
 * An effect may depend on them without re-running. They are for events and effects, not for rendering.
 */
export function useStableCallbacks<Functions extends Record<string, (...args: never[]) => unknown>>(
  functions: Functions,
) {
  const latest = useRef(functions);
  // The earliest kind of effect: the children's effects must find the new versions too.
  useInsertionEffect(() => {
    latest.current = functions;
  });
  const [stable] = useState(() =>
    Object.fromEntries(
      Object.keys(functions).map((name) => [name, (...args: never[]) => latest.current[name]!(...args)]),
    ),
  );
  return stable as Functions;
}
