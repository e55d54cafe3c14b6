import { StyleSheet, type ImageProps } from 'react-native';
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
    style={[!bare && styles.disc, { width: size, height: size, borderRadius: size / 2 }, style]}
  />
);

const styles = StyleSheet.create({
  disc: { backgroundColor: palette.bgContent },
});
