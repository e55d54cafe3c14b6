import { useEffect, useEffectEvent, useRef } from 'react';
import type { CodeScannerProps } from './CodeScanner';

const PAUSE = 150;
/** Larger pictures only take longer to read. */
const SIDE = 640;

export function CodeScanner({ onRead }: CodeScannerProps) {
  const video = useRef<HTMLVideoElement>(null);
  const read = useEffectEvent(onRead);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    let stream: MediaStream | undefined;
    let left = false;
    const stop = () => {
      left = true;
      clearTimeout(timer);
      stream?.getTracks().forEach((track) => track.stop());
    };

    async function start() {
      const [{ default: readPicture }, camera] = await Promise.all([
        import('jsqr'),
        navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } }),
      ]);
      stream = camera;
      if (left || !video.current) return stop();
      const shown = video.current;
      shown.srcObject = camera;
      await shown.play();
      const canvas = document.createElement('canvas').getContext('2d', { willReadFrequently: true })!;
      const look = () => {
        const scale = Math.min(1, SIDE / Math.max(shown.videoWidth, shown.videoHeight));
        const [width, height] = [Math.round(shown.videoWidth * scale), Math.round(shown.videoHeight * scale)];
        Object.assign(canvas.canvas, { width, height });
        canvas.drawImage(shown, 0, 0, width, height);
        const code = readPicture(canvas.getImageData(0, 0, width, height).data, width, height);
        if (code?.data) read(code.data);
        if (!left) timer = setTimeout(look, PAUSE);
      };
      look();
    }
    // Without a camera, or without the user's permission, there is nothing to read.
    start().catch(stop);
    return stop;
  }, []);

  return (
    <video
      ref={video}
      muted
      playsInline
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}
