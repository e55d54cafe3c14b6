import { AudioModule, AudioQuality, IOSOutputFormat, setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';

export interface Recording {
  /** Frees the microphone, and returns the file's URI. */
  stop(): Promise<string | undefined>;
}

const settings = {
  extension: '.aac',
  sampleRate: 22_050,
  numberOfChannels: 2,
  bitRate: 32_000,
  directory: 'document',
  // The recorder wants the platform's settings at the top level, beside the common ones.
  ...Platform.select<object>({
    ios: { outputFormat: IOSOutputFormat.MPEG4AAC, audioQuality: AudioQuality.LOW },
    android: { outputFormat: 'aac_adts', audioEncoder: 'aac' },
  }),
} as const;

/** After two quick presses the first recording may end when the second has begun. */
let running = 0;

/** Records into a new file. The permission must have been given. */
export async function startRecording(): Promise<Recording> {
  const recorder = new AudioModule.AudioRecorder(settings);
  running++;
  function free() {
    recorder.release();
    // While recording is allowed, iPhones play through the earpiece; forbidding it stops every recorder.
    if (--running === 0) setAudioModeAsync({ allowsRecording: false, playsInSilentMode: true }).catch(() => undefined);
  }
  try {
    await setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true });
    await recorder.prepareToRecordAsync();
    recorder.record();
  } catch (error) {
    free();
    throw error;
  }
  return {
    stop: () =>
      recorder
        .stop()
        .then(() => recorder.uri ?? undefined)
        .finally(free),
  };
}
