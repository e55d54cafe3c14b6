import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { palette } from '@/shell/palette';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { usePreviewer } from '../hooks/usePreviewer';

/** The pictures that a buyer has sent with a request; a tap shows them large. */
export function AfterSalePictures({ urls, size = 80 }: { urls: string[]; size?: number }) {
  const { open, previewer } = usePreviewer();
  return (
    <View style={styles.row}>
      {urls.map((uri, index) => (
        <PlainTouchable key={index} aria-label={`查看第${index + 1}张图片`} onPress={() => open(urls, index)}>
          <Image source={{ uri }} style={[styles.picture, { width: size, height: size }]} />
        </PlainTouchable>
      ))}
      {previewer}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  picture: { borderRadius: 6, backgroundColor: palette.bgContent },
});
