import type { StyleProp, ViewStyle } from 'react-native';
import { RtcSurfaceView } from 'react-native-agora';
import type { LiveEngine } from './engine';

export interface LiveViewProps {
  engine: LiveEngine;
  /** A broadcaster in the channel; without it the own camera. */
  uid?: number;
  style?: StyleProp<ViewStyle>;
}

export const LiveView = ({ uid = 0, style }: LiveViewProps) => (
  <RtcSurfaceView canvas={{ uid }} zOrderMediaOverlay={uid !== 0} style={style} />
);
