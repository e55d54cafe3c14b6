import type { CurvesProps } from './Curves';

// The browser draws them itself: the SVG package would weigh on every screen of the area.
export function Curves({ width, height, curves }: CurvesProps) {
  return (
    <svg width={width} height={height} fill="none" strokeWidth={2} strokeLinecap="round" aria-hidden>
      {curves.map(({ path, color }) => (
        <path key={color} d={path} stroke={color} />
      ))}
    </svg>
  );
}
