import { File } from 'expo-file-system';

export interface LocalFile {
  uri: string;
  name: string;
}

/** A file as one part of a form. */
export async function fileBody({ uri, name }: LocalFile): Promise<Blob> {
  const file = new File(uri);
  // Expo's fetch takes any part with a name, a type and its bytes; it refuses React Native's own { uri } parts.
  return { name, type: 'multipart/form-data', bytes: () => file.bytes() } as unknown as Blob;
}
