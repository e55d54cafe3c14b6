import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';

interface Props {
  img?: string;
  name?: string;
  spec?: string;
  imgSize?: number;
}

/** Reminds of the goods that a page is about, without price or count. */
export const ProductBriefRow = ({ img, name, spec, imgSize = 100 }: Props) => (
  <View style={styles.row}>
    <Image source={{ uri: img }} style={[styles.image, { width: imgSize, height: imgSize }]} />
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={2}>
        {name}
      </Text>
      <Text style={styles.spec}>{spec}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  image: { borderRadius: 6, backgroundColor: palette.bgContent },
  texts: { flex: 1, gap: 8, justifyContent: 'center' },
  name: { fontSize: 14, lineHeight: 20 },
  spec: { fontSize: 12, lineHeight: 18, color: palette.textLight },
});
