import type { ImageStyle, StyleProp } from 'react-native';
import defaultAvatar from '@/asset/img/app/default-avatar.jpeg';
import { Image } from '@/platform/Image';

// A browser draws a picture's border only when its kind is named.
const ringless = { borderWidth: 0, borderStyle: 'solid' } as ImageStyle;

/** A person's round picture; the default one for who has none. */
export const Avatar = ({ uri, size, style }: { uri?: string | null; size: number; style?: StyleProp<ImageStyle> }) => (
  <Image
    source={uri ? { uri } : defaultAvatar}
    style={[ringless, { width: size, height: size, borderRadius: size / 2 }, style]}
  />
);
