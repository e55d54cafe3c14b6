import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { fittingSize } from '../lists/columnFit';
import { Card } from './Card';

interface Figure {
  caption: string;
  value: string;
  /** Name of a picture in `resource/kivo`. */
  icon?: string;
  onPress?: () => void;
}

interface Props {
  figures: Figure[];
  /** Large icons above the captions instead of small ones before them. */
  largeIcons?: boolean;
  /** Smaller figures with digits of equal width, as in the wallet. */
  small?: boolean;
  spacing?: number;
}

/** A few figures side by side on a card. They get smaller together before one of them is cut. */
export function Figures({ figures, largeIcons = false, small = false, spacing }: Props) {
  const { width } = useWindowDimensions();
  const values = figures.map(({ value }) => value);
  const fontSize = fittingSize(values, (width - 24) / figures.length - 4, small ? 16 : 18);
  return (
    <Card spacing={spacing} style={styles.figures}>
      {figures.map(({ caption, value, icon, onPress }, at) => {
        const Box = onPress ? PlainTouchable : View;
        return (
          <Box
            key={caption}
            style={[styles.box, small && styles.smallBox, at > 0 && !largeIcons && styles.line]}
            onPress={onPress}
          >
            <View style={[styles.head, !largeIcons && styles.inLine]}>
              {!!icon && <Image source={art(icon)} style={largeIcons ? styles.largeIcon : styles.icon} />}
              <Text style={[styles.caption, small && styles.smallCaption]}>{caption}</Text>
            </View>
            <Text style={[styles.value, small && styles.smallValue, { fontSize }]}>{value}</Text>
          </Box>
        );
      })}
    </Card>
  );
}

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', paddingHorizontal: 0 },
  box: { flex: 1, alignItems: 'center', gap: 6 },
  line: { borderLeftWidth: 1, borderColor: palette.border },
  head: { alignItems: 'center', gap: 4 },
  inLine: { flexDirection: 'row' },
  icon: { width: 16, height: 16 },
  largeIcon: { width: 30, height: 30, marginBottom: 4 },
  caption: { lineHeight: 16, color: colors.textSecondary },
  value: { lineHeight: 24, fontWeight: '600', textAlign: 'center' },
  smallBox: { height: 48, justifyContent: 'space-between' },
  smallCaption: { lineHeight: 18 },
  smallValue: { lineHeight: 22, fontVariant: ['tabular-nums'] },
});
