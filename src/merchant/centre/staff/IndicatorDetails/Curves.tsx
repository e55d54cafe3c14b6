import Svg, { Path } from 'react-native-svg';

export interface CurvesProps {
  width: number;
  height: number;
  curves: { path: string; color: string }[];
}

export function Curves({ width, height, curves }: CurvesProps) {
  return (
    <Svg width={width} height={height} fill="none" strokeWidth={2} strokeLinecap="round">
      {curves.map(({ path, color }) => (
        <Path key={color} d={path} stroke={color} />
      ))}
    </Svg>
  );
}
