import { AudioModule, AudioQuality, IOSOutputFormat, setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';

export interface Recording {
  /** Frees the microphone, and answers the address of the file. */
  stop(): Promise<string | undefined>;
}

const settings = {
  extension: '.aac',
  sampleRate: 22_050,
  numberOfChannels: 2,
  bitRate: 32_000,
  directory: 'document',
  // The recorder takes the settings of its own system flat, beside the common ones.
  ...Platform.select<object>({
    ios: { outputFormat: IOSOutputFormat.MPEG4AAC, audioQuality: AudioQuality.LOW },
    android: { outputFormat: 'aac_adts', audioEncoder: 'aac' },
  }),
} as const;

/** Records into a new file. The permission must have been given. */
export async function startRecording(): Promise<Recording> {
  await setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true });
  const recorder = new AudioModule.AudioRecorder(settings);
  function free() {
    recorder.release();
    // While recording is allowed, iPhones play through the earpiece.
    setAudioModeAsync({ allowsRecording: false, playsInSilentMode: true }).catch(() => undefined);
  }
  try {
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
