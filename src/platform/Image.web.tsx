import { useState } from 'react';
import {
  Image as Native,
  StyleSheet,
  type ImageErrorEvent,
  type ImageLoadEvent,
  type ImageProps,
  type ImageStyle,
} from 'react-native';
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
 * A plain `<img>`. React Native Web's `Image` makes three elements, measures them, and re-renders while the picture
 * loads. (Posters still use that one: the code that turns them into a file doesn't support `objectFit`.)
 */
function Picture({ source, style, resizeMode = 'cover', onError, onLoad, ...rest }: ImageProps) {
  const { uri, width, height } = (source ?? {}) as { uri?: string; width?: number; height?: number };
  const [failed, setFailed] = useState<string>();
  const fit = { objectFit: fits[resizeMode] } as ImageStyle;
  return create('img', {
    alt: rest['aria-label'] ?? '',
    draggable: false,
    decoding: 'async',
    ...rest,
    src: uri || undefined,
    onLoad(event: ImageLoadEvent) {
      setFailed(undefined);
      onLoad?.(event);
    },
    onError(event: ImageErrorEvent) {
      setFailed(uri);
      onError?.(event);
    },
    style: [styles.image, !!width && { width, height }, style, fit, (!uri || uri === failed) && styles.blank],
  });
}
export const Image = Object.assign(Picture, { getSize: Native.getSize });

const styles = StyleSheet.create({
  // Positioned like every view, so that it stacks above earlier elements, as on phones.
  image: {
    position: 'relative',
    boxSizing: 'border-box',
    flexShrink: 0,
    minWidth: 0,
    minHeight: 0,
    // A browser renders a border only when its style is named.
    borderWidth: 0,
    borderStyle: 'solid',
  } as ImageStyle,
  // Browsers draw a grey frame around a picture without a URL, and an icon for one that has failed.
  blank: { contentVisibility: 'hidden' } as ImageStyle,
});
