import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { Card } from '@/widgets/layout/Card';
import { farmColors } from '../pictures';

interface Props {
  picture: string;
  size: number;
  name: string;
  notes: (string | false)[];
  /** What it brings or costs. */
  worth: string;
  button?: string;
  /** The button has nothing more to give. */
  spent?: boolean;
  onPress: () => void;
}

/** A task or a product in its popup. */
export function OfferRow({ picture, size, name, notes, worth, button, spent = false, onPress }: Props) {
  return (
    <Card spacing={8} style={styles.row} role="group" aria-label={name}>
      <Image source={{ uri: picture }} style={[styles.picture, { width: size, height: size }]} />
      <View style={styles.words}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        {notes.filter(Boolean).map((note, index) => (
          <Text key={index} style={styles.note} numberOfLines={1}>
            {note}
          </Text>
        ))}
        <Text style={styles.worth}>{worth}</Text>
      </View>
      {!!button && (
        <PillButton
          filled
          text={button}
          color={spent ? '#B5D3AE' : farmColors.leaf}
          style={styles.button}
          onPress={onPress}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  picture: { borderRadius: 6 },
  words: { flex: 1, gap: 2 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: 'bold' },
  note: { lineHeight: 16, color: palette.info },
  worth: { lineHeight: 18, fontWeight: '600', color: '#F07F13' },
  button: { width: 72 },
});
