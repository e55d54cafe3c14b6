import { Linking } from 'react-native';

export type Permission = 'location' | 'camera' | 'microphone';

export const request: Record<Permission, () => Promise<boolean>> = {
  location: async () => (await (await import('expo-location')).requestForegroundPermissionsAsync()).granted,
  camera: async () => (await (await import('expo-camera')).Camera.requestCameraPermissionsAsync()).granted,
  microphone: async () => (await (await import('expo-audio')).requestRecordingPermissionsAsync()).granted,
};

export const openSettings = () => void Linking.openSettings();
