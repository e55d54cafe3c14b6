import { ScrollView, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { farmColors } from '../pictures';

interface Choice {
  key: string | number;
  name: string;
  picture?: string;
  /** Lowers a picture that is painted only in its upper part. */
  drop?: number;
  button: string;
  /** The button is only an outline. */
  quiet: boolean;
  onPress: () => void;
}

/** A row of cards with a button each, which scrolls sideways. */
export function ChoiceCards({ choices }: { choices: Choice[] }) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {choices.map(({ key, name, picture, drop = 0, button, quiet, onPress }) => (
        <View key={key} style={styles.card} role="group" aria-label={name}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <Image
            source={{ uri: picture }}
            style={[styles.picture, { transform: [{ translateY: drop }] }]}
            resizeMode="contain"
          />
          <PillButton text={button} filled={!quiet} color={farmColors.leaf} style={styles.button} onPress={onPress} />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, justifyContent: 'center', gap: 8, paddingHorizontal: 12, paddingVertical: 20 },
  card: {
    width: 104,
    height: 170,
    padding: 8,
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: 10,
    backgroundColor: colors.surface,
  },
  name: { fontSize: 14, lineHeight: 24, fontWeight: 'bold', color: farmColors.ink },
  picture: { width: 80, height: 80 },
  button: { alignSelf: 'stretch' },
});
