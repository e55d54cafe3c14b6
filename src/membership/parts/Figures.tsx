import { useWindowDimensions, View } from 'react-native';
import { Image } from '@/platform/Image';
import { art } from '@/shell/config';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Card } from '@/widgets/layout/Card';
import { fittingSize } from '@/widgets/lists/columnFit';
import { DirectTeamStyles as styles } from './DirectTeamStyles';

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
  spacing?: number;
}

/** A few figures side by side on a card. They get smaller together before one of them is cut. */
export function Figures({ figures, largeIcons = false, spacing }: Props) {
  const { width } = useWindowDimensions();
  const fontSize = fittingSize(
    figures.map(({ value }) => value),
    (width - 24) / figures.length - 4,
    18,
  );
  return (
    <Card spacing={spacing} style={styles.figures}>
      {figures.map(({ caption, value, icon, onPress }, at) => {
        const Box = onPress ? PlainTouchable : View;
        return (
          <Box key={caption} style={[styles.box, at > 0 && !largeIcons && styles.line]} onPress={onPress}>
            <View style={[styles.head, !largeIcons && styles.inLine]}>
              {!!icon && <Image source={art(icon)} style={largeIcons ? styles.largeIcon : styles.icon} />}
              <Text style={styles.caption}>{caption}</Text>
            </View>
            <Text style={[styles.value, { fontSize }]}>{value}</Text>
          </Box>
        );
      })}
    </Card>
  );
}
