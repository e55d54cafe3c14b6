import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useBackKey } from '@/platform/backKey';
import { setLandscape } from '@/platform/orientation';
import { useTapShield } from '@/shell/TapShield';

/** However it ends (the back key, another screen in front, the screen closed), the phone stands upright again. */
export function useFullScreen() {
  const [full, setFull] = useState(false);
  if (!useIsFocused() && full) setFull(false);
  useEffect(() => {
    if (!full) return;
    setLandscape(true);
    return () => setLandscape(false);
  }, [full]);
  useBackKey(() => setFull(false), full);
  useTapShield(full);
  return [full, setFull] as const;
}
