import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type LayoutChangeEvent } from 'react-native';
import { VideoPlayer, type VideoHandle } from '@/platform/VideoPlayer';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { Icon } from './icon/Icon';
import { PlainTouchable } from './PlainTouchable';

const two = (value: number) => String(Math.floor(value)).padStart(2, '0');
const clock = (seconds: number) => `${two(seconds / 60)}:${two(seconds % 60)}`;

export interface ControlledVideoProps {
  uri: string;
  width: number;
  height: number;
  muted?: boolean;
  onBack: () => void;
  /** Further controls, at the right end of the bar. */
  children?: ReactNode;
}

/** A repeating video that starts at once, with the app's own controls over it. A tap hides and shows them. */
export function ControlledVideo({ uri, width, height, muted, onBack, children }: ControlledVideoProps) {
  const video = useRef<VideoHandle>(null);
  const [paused, setPaused] = useState(false);
  const [controls, setControls] = useState(true);
  const [duration, setDuration] = useState(0);
  const [time, setTime] = useState(0);
  const [track, setTrack] = useState(1);

  const seek = ({ nativeEvent }: GestureResponderEvent) => {
    const to = Math.max(0, Math.min(1, nativeEvent.locationX / track)) * duration;
    setTime(to);
    video.current?.seek(to);
  };
  return (
    <View style={[styles.box, { width, height }]}>
      <VideoPlayer
        ref={video}
        uri={uri}
        paused={paused}
        muted={muted}
        loop
        style={{ width, height }}
        onLoad={(info) => setDuration(info.duration)}
        onProgress={setTime}
      />
      <PlainTouchable
        style={StyleSheet.absoluteFill}
        aria-label={controls ? '隐藏控制栏' : '显示控制栏'}
        onPress={() => setControls(!controls)}
      />
      {controls && (
        <>
          <PlainTouchable style={styles.back} aria-label="返回" onPress={onBack}>
            <Icon name="caret-left" size={24} color="#fff" />
          </PlainTouchable>
          <View style={styles.bar}>
            <PlainTouchable
              style={styles.button}
              aria-label={paused ? '播放' : '暂停'}
              onPress={() => setPaused(!paused)}
            >
              <Icon name={paused ? 'play-fill' : 'pause-fill'} size={20} color="#fff" />
            </PlainTouchable>
            <Text style={styles.time}>{clock(time)}</Text>
            <View
              style={styles.track}
              role="slider"
              aria-label="播放进度"
              aria-valuenow={Math.round(time)}
              aria-valuemax={Math.round(duration)}
              onLayout={({ nativeEvent }: LayoutChangeEvent) => setTrack(nativeEvent.layout.width)}
              onStartShouldSetResponder={() => true}
              onResponderGrant={seek}
              onResponderMove={seek}
            >
              <View style={styles.line}>
                <View style={[styles.played, { width: `${duration ? (time / duration) * 100 : 0}%` }]} />
              </View>
            </View>
            <Text style={styles.time}>{clock(duration)}</Text>
            {children}
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: '#000' },
  back: {
    position: 'absolute',
    left: 4,
    top: 4,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
  },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 40,
    paddingRight: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  time: { color: '#fff', fontSize: 12, fontVariant: ['tabular-nums'] },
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
