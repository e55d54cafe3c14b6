import { ScrollView, StyleSheet } from 'react-native';
import { Image } from '@/platform/Image';
import type { HomeInfo } from '@/shell/api/app/home';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { packagesOnSale } from './packagesOnSale';

interface Props {
  info: HomeInfo | undefined;
  /** Code of `Regional`. */
  chosen: number | undefined;
  onChange: (level: number) => void;
}

/** A card for each level that can be bought. The screen's own button calls `buyLevelPackage`. */
export function LevelPackages({ info, chosen, onChange }: Props) {
  return (
    <ScrollView
      horizontal
      role="radiogroup"
      showsHorizontalScrollIndicator={false}
      style={styles.scroller}
      contentContainerStyle={styles.row}
    >
      {packagesOnSale(info).map(({ level, title, price }) => (
        <PlainTouchable
          key={level}
          role="radio"
          aria-checked={level === chosen}
          style={[styles.card, level === chosen && styles.chosen]}
          onPress={() => onChange(level)}
        >
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.price}>
            {price} <Text style={styles.unit}>元</Text>
          </Text>
          {level === chosen && <Image source={art('level-active')} style={styles.check} />}
        </PlainTouchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroller: { flexGrow: 0 },
  row: { flexGrow: 1, justifyContent: 'center', gap: 12, paddingHorizontal: 14, paddingVertical: 12 },
  card: {
    minWidth: 107,
    height: 82,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderWidth: 1,
    borderColor: '#E9E9E9',
    borderRadius: 6,
    backgroundColor: colors.surface,
  },
  chosen: { borderColor: palette['primary-info'] },
  title: { fontSize: 18, color: palette['primary-info'] },
  price: { fontSize: 22, fontWeight: 'bold', color: '#FF5F70' },
  unit: { fontSize: 12, fontWeight: 'normal', color: palette.walletPrimary },
  check: {
    position: 'absolute',
    top: -8,
    right: -8,
    width: 25,
    height: 25,
    borderRadius: 13,
    backgroundColor: colors.inverse,
  },
});
