import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { useContext, useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sharedState } from './sharedState';

// What has just appeared or been uncovered takes no tap for a moment: the second of a double tap was not meant for it.
// Screens, dialogs, modal overlays and skeletons raise the shield by themselves. See docs/decisions/tap-shield.md.

const raised = sharedState(0);
/** For a tap that moves something else under the finger. */
export const raiseTapShield = () => raised.set(raised.get() + 1);

/** For what covers the page: shields it when it opens, and the page when it closes. */
export function useTapShield(open = true) {
  useLayoutEffect(() => {
    if (!open) return;
    raiseTapShield();
    return raiseTapShield;
  }, [open]);
}

/** For a loading placeholder: shields the content that replaces it, if its screen is focused. */
export function useTapShieldAfter() {
  const navigation = useContext(NavigationContext);
  useLayoutEffect(
    () => () => {
      if (navigation?.isFocused()) raiseTapShield();
    },
    [navigation],
  );
}

/** Within each screen: shields it whenever it gains focus. */
export function ScreenShield() {
  useTapShield(useIsFocused());
  return null;
}

/** Rendered above everything else. */
export function TapShieldHost() {
  return <TapShield key={raised.use()} />;
}

/** Covers its parent for the first moments. */
export function TapShield({ ms = 300 }: { ms?: number }) {
  const [up, setUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setUp(false), ms);
    return () => clearTimeout(timer);
  }, [ms]);
  // On phones a view that paints nothing would be optimised away.
  return up && <View style={styles.shield} collapsable={false} />;
}

const styles = StyleSheet.create({ shield: { ...StyleSheet.absoluteFill, zIndex: 20 } });
