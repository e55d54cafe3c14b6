import type { RefObject } from 'react';
import type { View } from 'react-native';
import { captureView, saveToAlbum } from '@/platform/pictures';
import { shareToMoments } from '@/platform/wechat';
import { showAlert } from '@/shell/dialogs';

/** Puts a poster into the album as a picture, and then shares it to the user's WeChat moments if asked to. */
export async function savePoster(poster: RefObject<View | null>, format: 'png' | 'jpg', toMoments: boolean) {
  const file = await captureView(poster, format);
  if (!(await saveToAlbum(file))) showAlert('保存失败');
  else if (toMoments) await shareToMoments(file);
  else showAlert('已保存到系统相册');
}
