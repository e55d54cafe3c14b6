import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { BrowserEngine } from './engine.web';
import type { LiveViewProps } from './LiveView';

const fill = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const;

/** Shows a stream until `signal` ends it. A browser refuses sound before the first tap: till then it plays without. */
function show(video: HTMLVideoElement, stream: MediaStream, own: boolean, signal: AbortSignal) {
  function play(muted = own) {
    video.muted = muted;
    video.play().catch(({ name }: Error) => {
      if (name !== 'NotAllowedError' || muted || signal.aborted) return;
      play(true);
      document.addEventListener('click', () => play(), { once: true, capture: true, signal });
    });
  }
  video.srcObject = stream;
  play();
}

export function LiveView({ engine, uid, style }: LiveViewProps) {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    const stream = (engine as BrowserEngine).streamOf(uid);
    const shown = new AbortController();
    if (stream) show(video.current!, stream, !uid, shown.signal);
    return () => shown.abort();
  }, [engine, uid]);
  return (
    <View style={style}>
      <video ref={video} autoPlay playsInline style={fill} />
    </View>
  );
}
