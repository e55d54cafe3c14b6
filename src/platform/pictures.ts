import type { RefObject } from 'react';
import type { View } from 'react-native';
import type { ImagePickerAsset, ImagePickerOptions } from 'expo-image-picker';
import { extensionOf } from './extension';
import { askPermission } from './permission';

export interface PickedFile {
  uri: string;
  name: string;
  type: string;
  width: number;
  height: number;
}

const picked = ({ uri, fileName, mimeType, width, height }: ImagePickerAsset): PickedFile => ({
  uri,
  name: fileName ?? uri.split('/').pop()!,
  type: mimeType ?? '',
  width,
  height,
});

async function openAlbum(options: ImagePickerOptions): Promise<PickedFile[]> {
  const { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode: Form } =
    await import('expo-image-picker');
  // Else iPhones give their own HEIC and HEVC files, which other phones and browsers can't show.
  const { assets } = await launchImageLibraryAsync({ ...options, preferredAssetRepresentationMode: Form.Compatible });
  return (assets ?? []).map(picked);
}

/** Lets the user choose up to `max` pictures; none when they cancel. */
export const pickPictures = (max: number): Promise<PickedFile[]> =>
  max > 1
    ? openAlbum({ mediaTypes: 'images', allowsMultipleSelection: true, selectionLimit: max, orderedSelection: true })
    : openAlbum({ mediaTypes: 'images' });

/** A picture from the camera; none when the user cancels or refuses. */
export async function takePicture(): Promise<PickedFile | undefined> {
  if (!(await askPermission('camera', { title: '请允许使用相机', message: '拍照需要打开摄像头功能' })))
    return undefined;
  const { launchCameraAsync } = await import('expo-image-picker');
  return (await launchCameraAsync({ mediaTypes: 'images' })).assets?.map(picked)[0];
}

/** One picture, cropped by the user and scaled to this size. */
export async function pickCropped(width: number, height: number): Promise<PickedFile | undefined> {
  const [file] = await openAlbum({ mediaTypes: 'images', allowsEditing: true, aspect: [width, height] });
  if (!file) return undefined;
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const drawn = await ImageManipulator.manipulate(file.uri).resize({ width, height }).renderAsync();
  const { uri } = await drawn.saveAsync({ format: SaveFormat.PNG });
  return { uri, name: 'image.png', type: 'image/png', width, height };
}

export const pickVideo = async (): Promise<PickedFile | undefined> => (await openAlbum({ mediaTypes: 'videos' }))[0];

/** Captures a view, with the remote pictures on it, into a picture file. */
export async function captureView(view: RefObject<View | null>, format: 'png' | 'jpg'): Promise<string> {
  const { captureRef } = await import('react-native-view-shot');
  const file = await captureRef(view, { format, quality: 1 });
  // On iPhones it is a bare path, which WeChat's client can't load.
  return file.startsWith('/') ? `file://${file}` : file;
}

/** Puts a picture or a video into the phone's album; a remote file is fetched first. */
export async function saveToAlbum(uri: string, kind: 'photo' | 'video' = 'photo'): Promise<boolean> {
  try {
    const [{ Asset, requestPermissionsAsync }, { File, Paths }] = await Promise.all([
      import('expo-media-library'),
      import('expo-file-system'),
    ]);
    const { granted } = await requestPermissionsAsync(true);
    if (!granted) return false;
    if (!/^https?:/.test(uri)) return !!(await Asset.create(uri));
    const copy = new File(Paths.cache, `${Math.random().toString(36).slice(2)}.${extensionOf(uri, kind)}`);
    await File.downloadFileAsync(uri, copy);
    await Asset.create(copy.uri);
    copy.delete();
    return true;
  } catch {
    return false;
  }
}
