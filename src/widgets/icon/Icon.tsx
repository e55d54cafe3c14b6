import { Path, Svg } from 'react-native-svg';
import { palette } from '@/shell/palette';
import paths from './paths.json';

export type IconName = keyof typeof paths;
export interface IconProps {
  name: IconName;
  size?: number;
  color?: string;
}

/** An icon of the app's one set; `npm run icon -- <name>` takes in another. */
export function Icon({ name, size = 20, color = palette.text }: IconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 256 256">
      <Path d={paths[name]} fill={color} />
    </Svg>
  );
}
