import type { DrawingProps } from './Drawing';

// The browser draws it itself: the SVG package would weigh on the start.
export function Drawing({ path, box, size, color }: DrawingProps) {
  return (
    <svg width={size} height={size} viewBox={`0 0 ${box} ${box}`} fill={color} aria-hidden style={{ flexShrink: 0 }}>
      <path d={path} />
    </svg>
  );
}
