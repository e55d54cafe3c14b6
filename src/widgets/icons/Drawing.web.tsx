import type { DrawingProps } from './Drawing';

// A plain `<svg>`: the SVG package would add to the start bundle.
export function Drawing({ path, box, size, color }: DrawingProps) {
  return (
    <svg width={size} height={size} viewBox={`0 0 ${box} ${box}`} fill={color} aria-hidden style={{ flexShrink: 0 }}>
      <path d={path} />
    </svg>
  );
}
