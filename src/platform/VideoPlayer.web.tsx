import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { VideoPlayerProps } from './VideoPlayer';

export function VideoPlayer(props: VideoPlayerProps) {
  const { uri, paused = false, muted = false, loop = false, fit = 'contain', style, ref } = props;
  const video = useRef<HTMLVideoElement>(null);
  const failed = useEffectEvent(({ name }: Error) => name === 'NotAllowedError' && props.onRefused?.());
  useEffect(() => {
    // Browsers let a video with sound play only after a tap; until then it stays on its first frame.
    if (paused) video.current?.pause();
    else video.current?.play().catch((error) => failed(error));
  }, [uri, paused]);
  useImperativeHandle(ref, () => ({
    seek(seconds) {
      if (video.current) video.current.currentTime = seconds;
    },
  }));
  return (
    <View style={style}>
      <video
        ref={video}
        src={uri}
        muted={muted}
        loop={loop}
        playsInline
        preload={paused && !props.preload ? 'metadata' : 'auto'}
        style={{ width: '100%', height: '100%', objectFit: fit }}
        onLoadedMetadata={({ currentTarget: { duration, videoWidth: width, videoHeight: height } }) =>
          props.onLoad?.({ duration, naturalSize: { width, height } })
        }
        onTimeUpdate={({ currentTarget }) => props.onProgress?.(currentTarget.currentTime)}
        onEnded={() => props.onEnd?.()}
      />
    </View>
  );
}
