import type { Point } from './position';

export const position = (): Promise<Point | undefined> =>
  new Promise((resolve) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve(coords),
      () => resolve(undefined),
      { enableHighAccuracy: true, timeout: 15_000, maximumAge: 10_000 },
    ),
  );
