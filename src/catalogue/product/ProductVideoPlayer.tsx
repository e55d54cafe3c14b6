import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Image } from '@/platform/Image';
import { VideoPlayer, type VideoHandle } from '@/platform/VideoPlayer';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Icon } from '@/widgets/icons/Icon';
import { playFillIcon } from '@/widgets/icons/play-fill';
import { VideoTrack } from '@/widgets/media/VideoTrack';

interface Props {
  source: string;
  /** Shown until the video plays. */
  poster: string;
  style: StyleProp<ViewStyle>;
  paused: boolean;
  changeStatus: (paused: boolean) => void;
}

/** A product's video among its pictures. It is loaded when somebody wants to see it. */
export function ProductVideoPlayer({ source, poster, style, paused, changeStatus }: Props) {
  const video = useRef<VideoHandle>(null);
  const focused = useIsFocused();
  const [wanted, setWanted] = useState(false);
  const [controls, setControls] = useState(false);
  const [duration, setDuration] = useState(0);
  const [time, setTime] = useState(0);
  const hiding = useRef<ReturnType<typeof setTimeout>>(undefined);
  const seeking = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(
    () => () => {
      clearTimeout(hiding.current);
      clearTimeout(seeking.current);
    },
    [],
  );

  const show = (shown: boolean) => {
    setControls(shown);
    clearTimeout(hiding.current);
    if (shown) hiding.current = setTimeout(() => setControls(false), 3000);
  };
  const toggle = () => {
    setWanted(true);
    changeStatus(!paused);
    show(true);
  };
  const seek = (to: number) => {
    setTime(to);
    changeStatus(true);
    show(true);
    clearTimeout(seeking.current);
    seeking.current = setTimeout(() => {
      video.current?.seek(to);
      changeStatus(false);
    }, 200);
  };
  return (
    <View style={style}>
      {wanted && (
        <VideoPlayer
          ref={video}
          uri={source}
          paused={paused || !focused}
          loop
          fit="cover"
          style={StyleSheet.absoluteFill}
          onLoad={(info) => setDuration(info.duration)}
          onProgress={setTime}
        />
      )}
      {!duration && <Image source={{ uri: poster }} style={styles.poster} />}
      {wanted && (
        <PlainTouchable
          style={StyleSheet.absoluteFill}
          aria-label={controls ? '隐藏控制栏' : '显示控制栏'}
          onPress={() => show(!controls)}
        />
      )}
      {paused && (
        <PlainTouchable style={styles.play} aria-label="播放视频" onPress={toggle}>
          <Icon icon={playFillIcon} size={32} color={palette.text} />
        </PlainTouchable>
      )}
      {controls && (
        <View style={styles.bar}>
          <PlainTouchable style={styles.button} onPress={toggle}>
            <Text style={styles.text}>暂停</Text>
          </PlainTouchable>
          <VideoTrack time={time} duration={duration} onSeek={seek} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Pinned to the edges alone, a browser's picture keeps its own size.
  poster: { position: 'absolute', width: '100%', height: '100%', backgroundColor: palette.bgContent },
  play: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: 80,
    height: 80,
    marginTop: -40,
    marginLeft: -40,
    borderRadius: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 40,
    // Leaves room for the page counter.
    paddingRight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  button: { height: 40, paddingHorizontal: 12, justifyContent: 'center' },
  text: { fontSize: 14, color: colors.inverse },
});
