import { StyleSheet, type ImageProps, type ImageStyle } from 'react-native';
import defaultAvatar from '@/asset/img/app/default-avatar.jpeg';
import { Image } from '@/platform/Image';
import { palette } from '@/shell/palette';

interface Props extends Pick<ImageProps, 'style' | 'resizeMode'> {
  uri?: string | null;
  size: number;
  /** Shows the default picture when there is no `uri`. */
  orDefault?: boolean;
  /** Without the grey disc that holds its place until the picture has loaded. */
  bare?: boolean;
}

/** The round picture of a person or a shop. */
export const Avatar = ({ uri, size, orDefault, bare, style, resizeMode }: Props) => (
  <Image
    source={!uri && orDefault ? defaultAvatar : { uri: uri ?? undefined }}
    resizeMode={resizeMode}
    style={[styles.ringless, !bare && styles.disc, { width: size, height: size, borderRadius: size / 2 }, style]}
  />
);

const styles = StyleSheet.create({
  // A browser renders a picture's border only when its style is named.
  ringless: { borderWidth: 0, borderStyle: 'solid' } as ImageStyle,
  disc: { backgroundColor: palette.bgContent },
});
