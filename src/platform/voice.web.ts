import { objectUrlOf } from './fileBody.web';
import type { Recording } from './voice';

/** In the browser's own format: few of them write AAC. */
export async function startRecording(): Promise<Recording> {
  const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
  const free = () => stream.getTracks().forEach((track) => track.stop());
  try {
    const recorder = new MediaRecorder(stream);
    const recorded = new Promise<Blob>((resolve) => (recorder.ondataavailable = ({ data }) => resolve(data)));
    recorder.start();
    return {
      async stop() {
        recorder.stop();
        free();
        const file = await recorded;
        return file.size ? objectUrlOf(file) : undefined;
      },
    };
  } catch (error) {
    free();
    throw error;
  }
}
