import { StatusBar } from 'react-native';

/** Where the screen can't be turned, what wants to lie on its side must be drawn so. */
export const screenTurns: boolean = true;

/** Lays the screen on its side without the status bar, or stands it upright again. */
export function setLandscape(on: boolean) {
  StatusBar.setHidden(on);
  import('expo-screen-orientation')
    .then(({ lockAsync, OrientationLock }) => lockAsync(on ? OrientationLock.LANDSCAPE : OrientationLock.PORTRAIT_UP))
    .catch(() => console.warn('orientation: the screen was not turned'));
}
