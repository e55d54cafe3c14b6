import { StyleSheet, View } from 'react-native';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { checkIcon } from '../icons/check';
import { Icon } from '../icons/Icon';

export interface HourTile {
  hour: number;
  /** The hour as it is written. */
  label: string;
  /** Shown below it. A chosen tile without one shows a tick. */
  note?: string;
  chosen?: boolean;
  disabled?: boolean;
}

interface Props {
  tiles: HourTile[];
  /** Chosen tiles are green all over, as where a shop sets its hours; else they are outlined. */
  filled?: boolean;
  onPress: (hour: number) => void;
}

/** The hours of a day, four to a line. */
export function HourGrid({ tiles, filled = false, onPress }: Props) {
  const [chosenLook, chosenColor] = filled ? [styles.filled, colors.inverse] : [styles.outlined, '#0EC7B3'];
  return (
    <View style={styles.grid}>
      {tiles.map(({ hour, label, note, chosen = false, disabled }) => {
        const color = chosen ? chosenColor : disabled ? '#ccc' : palette.text;
        return (
          <PlainTouchable
            key={hour}
            role="checkbox"
            aria-checked={chosen}
            disabled={disabled}
            style={styles.place}
            onPress={() => onPress(hour)}
          >
            <View style={[styles.tile, filled && styles.low, chosen && chosenLook, disabled && styles.off]}>
              <Text style={[styles.label, { color }]}>{label}</Text>
              {note ? (
                <Text style={[styles.note, filled && styles.small, { color }]} numberOfLines={1}>
                  {note}
                </Text>
              ) : (
                chosen && <Icon icon={checkIcon} size={16} color={color} />
              )}
            </View>
          </PlainTouchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -4 },
  place: { width: '25%', padding: 4 },
  tile: {
    height: 56,
    borderWidth: 1,
    borderColor: colors.outline,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
  },
  low: { height: 44 },
  outlined: { borderColor: '#12CAAF', backgroundColor: 'rgba(18, 202, 175, 0.06)' },
  filled: { borderColor: '#00da92', backgroundColor: '#00da92' },
  off: { borderColor: palette.border, backgroundColor: palette.bgColor },
  label: { fontSize: 14, lineHeight: 20, fontWeight: '500' },
  note: { fontSize: 12, lineHeight: 16 },
  small: { fontSize: 10, lineHeight: 14 },
});
