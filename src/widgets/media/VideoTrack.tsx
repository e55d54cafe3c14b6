import { useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';

const two = (value: number) => String(Math.floor(value)).padStart(2, '0');
const clock = (seconds: number) => `${two(seconds / 60)}:${two(seconds % 60)}`;

interface Props {
  /** Seconds. */
  time: number;
  duration: number;
  /** Rotated by 90°: a browser still reports touches along the axes of the window. */
  turned?: boolean;
  onSeek: (seconds: number) => void;
}

/** The seek bar of a video, between its position and its duration. For a row with a dark background. */
export function VideoTrack({ time, duration, turned, onSeek }: Props) {
  const [width, setWidth] = useState(1);
  const seek = ({ nativeEvent }: GestureResponderEvent) =>
    onSeek(Math.max(0, Math.min(1, (turned ? nativeEvent.locationY : nativeEvent.locationX) / width)) * duration);
  return (
    <>
      <Text style={styles.time}>{clock(time)}</Text>
      <View
        style={styles.track}
        role="slider"
        aria-label="播放进度"
        aria-valuenow={Math.round(time)}
        aria-valuemax={Math.round(duration)}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={seek}
        onResponderMove={seek}
      >
        <View style={styles.line}>
          <View style={[styles.played, { width: `${duration ? (time / duration) * 100 : 0}%` }]} />
        </View>
      </View>
      <Text style={styles.time}>{clock(duration)}</Text>
    </>
  );
}

const styles = StyleSheet.create({
  time: { color: colors.inverse, fontSize: 12, fontVariant: ['tabular-nums'] },
  track: { flex: 1, height: 40, justifyContent: 'center' },
  line: {
    height: 3,
    borderRadius: 2,
    backgroundColor: 'rgba(255, 255, 255, 0.35)',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  played: { height: 3, backgroundColor: palette.primary },
});
