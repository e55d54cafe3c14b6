import { StatusBar } from 'react-native';

/** Where the screen can't be rotated, landscape content must rotate itself. */
export const screenTurns: boolean = true;

/** Switches to landscape without the status bar, or back to portrait. */
export function setLandscape(on: boolean) {
  StatusBar.setHidden(on);
  import('expo-screen-orientation')
    .then(({ lockAsync, OrientationLock }) => lockAsync(on ? OrientationLock.LANDSCAPE : OrientationLock.PORTRAIT_UP))
    .catch(() => console.warn('orientation: the screen was not turned'));
}
