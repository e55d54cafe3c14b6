import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Takes the phone's back key (Escape in a browser) while `active`; the component mounted last is asked first. */
export function useBackKey(onBack: () => void, active = true) {
  const back = useEffectEvent(onBack);
  useEffect(() => {
    if (!active) return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      back();
      return true;
    });
    return () => listener.remove();
  }, [active]);
}
