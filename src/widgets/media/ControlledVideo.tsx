import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VideoPlayer, type VideoHandle } from '@/platform/VideoPlayer';
import { colors } from '@/shell/colors';
import { IconButton } from '../buttons/IconButton';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { caretLeftIcon } from '../icons/caret-left';
import { pauseFillIcon } from '../icons/pause-fill';
import { playFillIcon } from '../icons/play-fill';
import { VideoTrack } from './VideoTrack';

interface Props {
  uri: string;
  width: number;
  height: number;
  muted?: boolean;
  /** Pauses it, whatever the user has chosen. */
  halted?: boolean;
  /** The caller rotates it by 90°, clockwise. */
  turned?: boolean;
  onBack: () => void;
  /** Further controls, at the right end of the bar. */
  children?: ReactNode;
}

/** A repeating video that starts at once, with the app's own controls over it. A tap hides and shows them. */
export function ControlledVideo({ uri, width, height, muted, halted, turned, onBack, children }: Props) {
  const video = useRef<VideoHandle>(null);
  const [paused, setPaused] = useState(false);
  const [controls, setControls] = useState(true);
  const [duration, setDuration] = useState(0);
  const [time, setTime] = useState(0);

  const seek = (to: number) => {
    setTime(to);
    video.current?.seek(to);
  };
  return (
    <View style={[styles.box, { width, height }]}>
      <VideoPlayer
        ref={video}
        uri={uri}
        paused={paused || halted}
        muted={muted}
        loop
        style={{ width, height }}
        onLoad={(info) => setDuration(info.duration)}
        onProgress={setTime}
        onRefused={() => setPaused(true)}
      />
      <PlainTouchable
        style={StyleSheet.absoluteFill}
        aria-label={controls ? '隐藏控制栏' : '显示控制栏'}
        onPress={() => setControls(!controls)}
      />
      {controls && (
        <>
          <IconButton
            icon={caretLeftIcon}
            size={24}
            color={colors.inverse}
            style={styles.back}
            aria-label="返回"
            onPress={onBack}
          />
          <View style={styles.bar}>
            <IconButton
              icon={paused ? playFillIcon : pauseFillIcon}
              color={colors.inverse}
              aria-label={paused ? '播放' : '暂停'}
              onPress={() => setPaused(!paused)}
            />
            <VideoTrack time={time} duration={duration} turned={turned} onSeek={seek} />
            {children}
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: colors.mediaGround },
  back: {
    position: 'absolute',
    left: 4,
    top: 4,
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
});
