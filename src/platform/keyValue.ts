import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';

export interface KeyValue {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

export const plainStore: KeyValue = AsyncStorage;

/** Encrypted at rest. Not made for values above 2 KB. */
export const secretStore: KeyValue = {
  getItem: SecureStore.getItemAsync,
  setItem: SecureStore.setItemAsync,
  removeItem: SecureStore.deleteItemAsync,
};

/** iPhones keep the encrypted store, and nothing else, when the app is deleted: a new installation empties it first. */
export async function forgetLastInstallation(secretKeys: string[]) {
  if (Platform.OS !== 'ios') return;
  const keys = await AsyncStorage.getAllKeys().catch(() => undefined);
  if (keys?.length === 0) await Promise.all(secretKeys.map((key) => secretStore.removeItem(key)));
}
