import { askPermission } from './permission';
import { position, type Point } from './position';

/** Where the phone is, in the coordinates of Chinese maps; undefined when it can't tell in time. */
export async function locate(): Promise<Point | 'refused' | undefined> {
  const granted = await askPermission('location', {
    title: '请允许获取您的位置信息',
    message: '我们需要获取您的位置信息，以便向您展示附近的商店',
  });
  if (!granted) return 'refused';
  const fix = await position().catch(() => undefined);
  return fix && toChineseMap({ longitude: Math.abs(fix.longitude), latitude: Math.abs(fix.latitude) });
}

const { PI, abs, cos, sin, sqrt } = Math;
/** Half-axis and squared eccentricity of the Krasovsky ellipsoid. */
const AXIS = 6378245;
const ECCENTRICITY = 0.006693421622965943;

const waves = (at: number, ...parts: [height: number, length: number][]) =>
  parts.reduce((sum, [height, length]) => sum + height * sin((at * PI) / length), 0) * (2 / 3);

/** WGS-84 to GCJ-02, the coordinates that maps in China must use. */
export function toChineseMap({ longitude, latitude }: Point): Point {
  if (longitude < 72.004 || longitude > 137.8347 || latitude < 0.8293 || latitude > 55.8271)
    return { longitude, latitude };
  const x = longitude - 105;
  const y = latitude - 35;
  const ripple = waves(x, [20, 1 / 6], [20, 1 / 2]);
  const slopeNorth = -100 + 2 * x + 3 * y + 0.2 * y * y + 0.1 * x * y + 0.2 * sqrt(abs(x));
  const slopeEast = 300 + x + 2 * y + 0.1 * x * x + 0.1 * x * y + 0.1 * sqrt(abs(x));
  const north = slopeNorth + ripple + waves(y, [20, 1], [40, 3], [160, 12], [320, 30]);
  const east = slopeEast + ripple + waves(x, [20, 1], [40, 3], [150, 12], [300, 30]);
  const angle = (latitude / 180) * PI;
  const bend = 1 - ECCENTRICITY * sin(angle) ** 2;
  return {
    latitude: latitude + (north * 180) / (((AXIS * (1 - ECCENTRICITY)) / (bend * sqrt(bend))) * PI),
    longitude: longitude + (east * 180) / ((AXIS / sqrt(bend)) * cos(angle) * PI),
  };
}
