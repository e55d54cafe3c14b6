import { palette } from '@/shell/palette';
import type { IconProps } from './Icon';
import paths from './paths.json';

// The browser draws it itself: the SVG package would weigh on the start.
export function Icon({ name, size = 20, color = palette.text }: IconProps) {
  return (
    <svg width={size} height={size} viewBox="0 0 256 256" fill={color} aria-hidden style={{ flexShrink: 0 }}>
      <path d={paths[name]} />
    </svg>
  );
}
