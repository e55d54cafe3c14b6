import { useState } from 'react';
import { Image as Native, StyleSheet, type ImageErrorEvent, type ImageProps, type ImageStyle } from 'react-native';
import { unstable_createElement as create } from 'react-native-web';

const fits = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'none',
  none: 'none',
  repeat: 'cover',
} as const;

/**
 * One element of the browser's own. React Native Web makes three of them, measures them, and draws each picture anew while
 * it loads. (Posters keep its way: what turns them into a file doesn't know `objectFit`.)
 */
function Picture({ source, style, resizeMode = 'cover', onError, ...rest }: ImageProps) {
  const { uri, width, height } = (source ?? {}) as { uri?: string; width?: number; height?: number };
  const [failed, setFailed] = useState<string>();
  const fit = { objectFit: fits[resizeMode] } as ImageStyle;
  return create('img', {
    alt: rest['aria-label'] ?? '',
    draggable: false,
    decoding: 'async',
    ...rest,
    src: uri || undefined,
    onError(event: ImageErrorEvent) {
      setFailed(uri);
      onError?.(event);
    },
    style: [styles.image, !!width && { width, height }, style, fit, (!uri || uri === failed) && styles.blank],
  });
}
export const Image = Object.assign(Picture, { getSize: Native.getSize });

const styles = StyleSheet.create({
  // Positioned like every view, so that it lies above what comes before it, as on phones.
  image: { position: 'relative', boxSizing: 'border-box', flexShrink: 0, minWidth: 0, minHeight: 0 } as ImageStyle,
  // Browsers draw a grey frame around a picture without an address, and a sign for one that has failed.
  blank: { contentVisibility: 'hidden' } as ImageStyle,
});
