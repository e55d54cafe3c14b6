import type { RefObject } from 'react';
import type { View } from 'react-native';
import { downloadFile } from './download.web';
import { extensionOf } from './extension';
import { objectUrlOf } from './fileBody.web';
import type { PickedFile } from './pictures';

/** Opens the browser's file chooser. */
function choose(accept: string, multiple = false, camera = false): Promise<File[]> {
  return new Promise((resolve) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', accept, multiple, hidden: true });
    if (camera) input.setAttribute('capture', 'environment');
    const end = () => {
      input.remove();
      resolve([...(input.files ?? [])]);
    };
    input.addEventListener('change', end);
    input.addEventListener('cancel', end);
    document.body.append(input);
    input.click();
  });
}

async function load(uri: string): Promise<HTMLImageElement> {
  const image = new Image();
  image.src = uri;
  await image.decode().catch(() => undefined);
  return image;
}

const described = (file: Blob, name: string, width: number, height: number): PickedFile => ({
  uri: objectUrlOf(file),
  name,
  type: file.type,
  width,
  height,
});

async function picture(file: File): Promise<PickedFile> {
  const entry = described(file, file.name, 0, 0);
  const { naturalWidth: width, naturalHeight: height } = await load(entry.uri);
  return { ...entry, width, height };
}

export async function pickPictures(max: number): Promise<PickedFile[]> {
  const files = await choose('image/*', max > 1);
  return Promise.all(files.slice(0, max).map(picture));
}

/** A phone's browser opens the camera; others offer their files. */
export async function takePicture(): Promise<PickedFile | undefined> {
  const [file] = await choose('image/*', false, true);
  return file && picture(file);
}

export async function pickCropped(width: number, height: number): Promise<PickedFile | undefined> {
  const [file] = await choose('image/*');
  if (!file) return undefined;
  const image = await load(URL.createObjectURL(file));
  URL.revokeObjectURL(image.src);
  // A format that the browser doesn't know would give an empty picture.
  if (!image.naturalWidth) return undefined;
  const scale = Math.max(width / image.naturalWidth, height / image.naturalHeight);
  const [w, h] = [image.naturalWidth * scale, image.naturalHeight * scale];
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  canvas.getContext('2d')?.drawImage(image, (width - w) / 2, (height - h) / 2, w, h);
  const cut = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/png'));
  return cut ? described(cut, 'image.png', width, height) : undefined;
}

export async function pickVideo(): Promise<PickedFile | undefined> {
  const [file] = await choose('video/*');
  if (!file) return undefined;
  const entry = described(file, file.name, 0, 0);
  const video = document.createElement('video');
  await new Promise((resolve) => {
    video.onloadedmetadata = video.onerror = resolve;
    setTimeout(resolve, 1000);
    video.src = entry.uri;
  });
  return { ...entry, width: video.videoWidth, height: video.videoHeight };
}

export async function captureView(view: RefObject<View | null>, format: 'png' | 'jpg'): Promise<string> {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { format, quality: 1, result: 'data-uri' });
}

/** A page has no album: the file is downloaded. */
export function saveToAlbum(uri: string, kind: 'photo' | 'video' = 'photo'): Promise<boolean> {
  const drawn = /^data:image\/(\w+)/.exec(uri)?.[1];
  return downloadFile(uri, `kivo-${Date.now()}.${drawn ?? extensionOf(uri, kind)}`);
}
