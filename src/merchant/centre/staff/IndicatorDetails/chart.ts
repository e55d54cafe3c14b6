export interface Point {
  x: number;
  y: number;
}

const SEGMENTS = 5;

/** The values of the grid's lines from the bottom up: whole, round and all different, however small the values are. */
export function axisOf(values: number[]): number[] {
  const [least, most] = values.length ? [Math.min(...values), Math.max(...values)] : [0, 0];
  const size = 10 ** Math.floor(Math.log10(Math.max(1, (most - least) / SEGMENTS)));
  const bottom = (step: number) => Math.floor(least / step) * step;
  const step = [1, 2, 3, 4, 5, 6, 8, 10, 20].map((n) => n * size).find((one) => bottom(one) + one * SEGMENTS >= most)!;
  return Array.from({ length: SEGMENTS + 1 }, (_, line) => bottom(step) + line * step);
}

/** A smooth path through points at even distances. It is level at peaks and dips, so it never swings beyond a value. */
export function curveThrough(points: Point[]): string {
  const slopes = points.map(({ y }, index) => {
    const [into, out] = [y - (points[index - 1]?.y ?? y), (points[index + 1]?.y ?? y) - y];
    return into * out > 0 ? (2 * into * out) / (into + out) : 0;
  });
  const parts = points.map(({ x, y }, index) => {
    const before = points[index - 1];
    // A line of no length, so that the only point of the first hour shows.
    if (!before) return `M${x} ${y}h0`;
    const third = (x - before.x) / 3;
    return `C${before.x + third} ${before.y + slopes[index - 1]! / 3} ${x - third} ${y - slopes[index]! / 3} ${x} ${y}`;
  });
  return parts.join('');
}
