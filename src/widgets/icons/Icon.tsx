import { palette } from '@/shell/palette';
import { Drawing } from './Drawing';

/** What the icon modules export; `npm run icon -- <name>` writes another. */
export interface IconShape {
  path: string;
}
interface Props {
  icon: IconShape;
  size?: number;
  color?: string;
}

export function Icon({ icon, size = 20, color = palette.text }: Props) {
  return <Drawing path={icon.path} box={256} size={size} color={color} />;
}
