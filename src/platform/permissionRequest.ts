import { Linking } from 'react-native';
import type { Permission } from './permission';

export const request: Record<Permission, () => Promise<boolean>> = {
  location: async () => (await (await import('expo-location')).requestForegroundPermissionsAsync()).granted,
  camera: async () => (await (await import('expo-camera')).Camera.requestCameraPermissionsAsync()).granted,
  microphone: async () => (await (await import('expo-audio')).requestRecordingPermissionsAsync()).granted,
};

export const openSettings = () => void Linking.openSettings();
