import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

/** Calls back when the screen regains focus; its first focus doesn't count, unless it was left before it was ready. */
export function useRefocus(callback: () => void) {
  const opened = useRef(false);
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  });
  useFocusEffect(
    useCallback(() => {
      if (opened.current) latest.current();
    }, []),
  );
  useEffect(() => {
    opened.current = true;
  }, []);
}
