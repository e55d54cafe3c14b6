import { palette } from '@/shell/palette';
import { Drawing } from './Drawing';
import paths from './paths.json';

export type IconName = keyof typeof paths;
interface Props {
  name: IconName;
  size?: number;
  color?: string;
}

/** An icon of the app's one set; `npm run icon -- <name>` takes in another. */
export function Icon({ name, size = 20, color = palette.text }: Props) {
  return <Drawing path={paths[name]} box={256} size={size} color={color} />;
}
