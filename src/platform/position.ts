import type { Point } from './location';

/** One fix within 15 seconds, or one that is at most ten seconds old. */
export async function position(): Promise<Point | undefined> {
  const { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } = await import('expo-location');
  const known = await getLastKnownPositionAsync({ maxAge: 10_000 });
  if (known) return known.coords;
  const late = new Promise<undefined>((resolve) => setTimeout(resolve, 15_000));
  return (await Promise.race([getCurrentPositionAsync({ accuracy: Accuracy.High }), late]))?.coords;
}
