import { useEffect, useImperativeHandle, useRef } from 'react';
import { objectUrlOf } from './fileBody.web';
import type { VideoRecorderProps } from './VideoRecorder';

const video = { facingMode: 'environment', width: 640, height: 480 };
/** How often the size of a recording is looked at, in milliseconds. */
const SLICE = 500;

/** Without a microphone the film is silent; without a camera there is none. */
async function openCamera() {
  try {
    const { mediaDevices } = navigator;
    return await mediaDevices.getUserMedia({ video, audio: true }).catch(() => mediaDevices.getUserMedia({ video }));
  } catch {
    return undefined;
  }
}

function start(stream: MediaStream, maxFileSize: number) {
  // A webm file made in slices doesn't know its length, and iPhones don't play it.
  const recorder = new MediaRecorder(
    stream,
    MediaRecorder.isTypeSupported('video/mp4') ? { mimeType: 'video/mp4' } : {},
  );
  const slices: Blob[] = [];
  let size = 0;
  recorder.ondataavailable = ({ data }) => {
    slices.push(data);
    size += data.size;
    // Leaves room for the data that is still buffered.
    if (size + 2 * data.size >= maxFileSize) recorder.stop();
  };
  const file = new Promise<Blob | undefined>((resolve) => {
    recorder.onstop = () => resolve(size ? new Blob(slices, { type: slices[0]!.type.split(';')[0] }) : undefined);
    recorder.onerror = () => resolve(undefined);
  });
  recorder.start(SLICE);
  return { recorder, file };
}

export function VideoRecorder({ flash, ref }: VideoRecorderProps) {
  const preview = useRef<HTMLVideoElement>(null);
  const camera = useRef<Promise<MediaStream | undefined>>(undefined);
  const running = useRef<Promise<ReturnType<typeof start> | undefined>>(undefined);

  useEffect(() => {
    const opening = (camera.current = openCamera());
    void opening.then((stream) => stream && preview.current && (preview.current.srcObject = stream));
    // Also ends a recording under way.
    return () => void opening.then((stream) => stream?.getTracks().forEach((track) => track.stop()));
  }, []);
  useEffect(() => {
    const torch = { advanced: [{ torch: flash } as MediaTrackConstraintSet] };
    // Only the cameras of phones have a light.
    camera.current?.then((stream) => stream?.getVideoTracks()[0]?.applyConstraints(torch)).catch(() => undefined);
  }, [flash]);

  useImperativeHandle(ref, () => ({
    async record(maxFileSize) {
      running.current = camera.current?.then((stream) => stream && start(stream, maxFileSize)).catch(() => undefined);
      const file = await (await running.current)?.file;
      return file && preview.current ? objectUrlOf(file) : undefined;
    },
    stop: () => void running.current?.then((recording) => recording?.recorder.stop()),
  }));

  return (
    <video
      ref={preview}
      autoPlay
      muted
      playsInline
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}
