import type { CurvesProps } from './Curves';

// A plain `<svg>`: the SVG package would add to the bundle of the whole area.
export function Curves({ width, height, curves }: CurvesProps) {
  return (
    <svg width={width} height={height} fill="none" strokeWidth={2} strokeLinecap="round" aria-hidden>
      {curves.map(({ path, color }) => (
        <path key={color} d={path} stroke={color} />
      ))}
    </svg>
  );
}
