import { Platform } from 'react-native';

export interface Point {
  longitude: number;
  latitude: number;
}

const TIMEOUT = 15_000;
const MAX_AGE = 10_000;

/** One fix within 15 seconds, or one that is at most ten seconds old. */
export function position(): Promise<Point | undefined> {
  const late = new Promise<undefined>((resolve) => setTimeout(resolve, TIMEOUT));
  return Promise.race([Platform.OS === 'android' ? onAndroid() : onIphone(), late]);
}

async function onIphone(): Promise<Point> {
  const { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } = await import('expo-location');
  const known = await getLastKnownPositionAsync({ maxAge: MAX_AGE });
  return (known ?? (await getCurrentPositionAsync({ accuracy: Accuracy.High }))).coords;
}

/** Expo's package needs Google's services here, which most phones in China lack. This one is linked on Android only. */
async function onAndroid(): Promise<Point> {
  const { default: geolocation } = await import('@react-native-community/geolocation');
  geolocation.setRNConfiguration({ locationProvider: 'android', skipPermissionRequests: true });
  const fix = (enableHighAccuracy: boolean) =>
    new Promise<Point>((resolve, reject) => {
      const options = { enableHighAccuracy, timeout: TIMEOUT, maximumAge: MAX_AGE };
      geolocation.getCurrentPosition(({ coords }) => resolve(coords), reject, options);
    });
  // High accuracy means GPS alone, which finds nothing indoors: the network is asked too.
  return Promise.any([fix(true), fix(false)]);
}
