import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { Camera, CameraView } from 'expo-camera';

export interface Recorder {
  /** Ends with `stop` or at this many bytes, and returns the file's URI; undefined when the recording failed. */
  record(maxFileSize: number): Promise<string | undefined>;
  stop(): void;
}
export interface VideoRecorderProps {
  flash: boolean;
  ref: Ref<Recorder>;
}

/** The back camera behind a screen, recording at 480p with sound. Without permission it shows nothing. */
export function VideoRecorder({ flash, ref }: VideoRecorderProps) {
  const camera = useRef<CameraView>(null);
  const [granted, setGranted] = useState({ picture: false, sound: false });
  useEffect(() => {
    async function ask() {
      const picture = (await Camera.requestCameraPermissionsAsync()).granted;
      setGranted({ picture, sound: picture && (await Camera.requestMicrophonePermissionsAsync()).granted });
    }
    ask().catch(() => undefined);
  }, []);
  useImperativeHandle(ref, () => ({
    record: async (maxFileSize) => (await camera.current?.recordAsync({ maxFileSize }).catch(() => undefined))?.uri,
    stop: () => camera.current?.stopRecording(),
  }));

  if (!granted.picture) return null;
  return (
    <CameraView
      ref={camera}
      style={StyleSheet.absoluteFill}
      mode="video"
      facing="back"
      videoQuality="480p"
      enableTorch={flash}
      mute={!granted.sound}
    />
  );
}
