import { useEffect, useImperativeHandle, type Ref } from 'react';
import { AppState, type StyleProp, type ViewStyle } from 'react-native';
import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';

export interface VideoInfo {
  /** Seconds. */
  duration: number;
  naturalSize: { width: number; height: number };
}
export interface VideoHandle {
  seek(seconds: number): void;
}
export interface VideoPlayerProps {
  uri: string;
  paused?: boolean;
  muted?: boolean;
  loop?: boolean;
  /** Loads the video although it is paused. Phones always do. */
  preload?: boolean;
  fit?: 'contain' | 'cover';
  onLoad?: (info: VideoInfo) => void;
  /** The position in seconds, several times a second while it plays. */
  onProgress?: (seconds: number) => void;
  onEnd?: () => void;
  /** A browser hasn't let it start: it waits for a tap. */
  onRefused?: () => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<VideoHandle>;
}

/** A video without controls of its own. */
export function VideoPlayer(props: VideoPlayerProps) {
  const { uri, paused = false, muted = false, loop = false, fit = 'contain', style, ref } = props;
  const player = useVideoPlayer(uri, (made) => {
    made.timeUpdateEventInterval = 0.25;
  });
  useEffect(() => {
    Object.assign(player, { muted, loop });
    if (paused) player.pause();
    else player.play();
    // The package pauses a video when the app is left, and doesn't resume it.
    const listener = AppState.addEventListener('change', (state) => state === 'active' && !paused && player.play());
    return () => listener.remove();
  }, [player, paused, muted, loop]);

  useEventListener(player, 'sourceLoad', ({ duration, availableVideoTracks }) =>
    props.onLoad?.({ duration, naturalSize: availableVideoTracks[0]?.size ?? { width: 0, height: 0 } }),
  );
  useEventListener(player, 'timeUpdate', ({ currentTime }) => props.onProgress?.(currentTime));
  useEventListener(player, 'playToEnd', () => props.onEnd?.());
  useImperativeHandle(ref, () => ({
    seek(seconds) {
      player.currentTime = seconds;
    },
  }));
  return <VideoView player={player} nativeControls={false} contentFit={fit} style={style} />;
}
