import { Path, Svg } from 'react-native-svg';

export interface DrawingProps {
  path: string;
  /** Side of the square that the path is drawn in. */
  box: number;
  size: number;
  color: string;
}

/** A path in one colour. */
export function Drawing({ path, box, size, color }: DrawingProps) {
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${box} ${box}`}>
      <Path d={path} fill={color} />
    </Svg>
  );
}
