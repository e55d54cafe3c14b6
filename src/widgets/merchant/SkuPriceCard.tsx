import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { Card } from '../layout/Card';

interface Props {
  title: string;
  /** Absent: no room is kept for a picture. */
  image?: string | null;
  titleLines?: number;
  /** Grey lines to read. */
  lines?: string[];
  /** Lines to type in. */
  children?: ReactNode;
}

/** One variant of a product, with its prices or its stock. */
export function SkuPriceCard({ title, image, titleLines, lines = [], children }: Props) {
  return (
    <Card role="group" aria-label={title} style={styles.card}>
      {image !== undefined && <Image source={image ? { uri: image } : undefined} style={styles.picture} />}
      <View style={styles.texts}>
        <Text style={styles.title} numberOfLines={titleLines}>
          {title}
        </Text>
        {lines.map((line) => (
          <Text key={line} style={styles.line} numberOfLines={1}>
            {line}
          </Text>
        ))}
        {children}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12, paddingVertical: 12 },
  picture: { width: 80, height: 80, borderRadius: 6, backgroundColor: palette.bgContent },
  texts: { flex: 1, minWidth: 0 },
  title: { marginBottom: 4, fontSize: 14, lineHeight: 20, fontWeight: '600' },
  line: { lineHeight: 20, color: palette.info },
});
