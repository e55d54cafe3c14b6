import type { StyleProp, ViewStyle } from 'react-native';
import { loadAgora, type LiveEngine } from './engine';

export interface LiveViewProps {
  engine: LiveEngine;
  /** A broadcaster in the channel; without it, the local camera. */
  uid?: number;
  style?: StyleProp<ViewStyle>;
}

export function LiveView({ uid = 0, style }: LiveViewProps) {
  const { RtcSurfaceView } = loadAgora();
  return <RtcSurfaceView canvas={{ uid }} zOrderMediaOverlay={uid !== 0} style={style} />;
}
