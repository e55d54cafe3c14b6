import { Fragment } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { useCountdown } from '../hooks';

interface Props {
  /** In milliseconds; null shows zero. */
  end: number | null;
  /** A tile for the days; without it the hours go past 24. */
  withDays?: boolean;
  onEnd?: () => void;
  /** Of the tiles: their colours and size. */
  style?: StyleProp<TextStyle>;
  /** Colour of the colons between the tiles; else that of the tiles. */
  colon?: string;
}

export function Countdown({ end, withDays = false, onEnd, style, colon }: Props) {
  const { days, hours, minutes, seconds } = useCountdown(end, onEnd);
  const tiles = withDays ? [days, hours, minutes, seconds] : [days * 24 + hours, minutes, seconds];
  const { backgroundColor } = StyleSheet.flatten([styles.tile, style]);
  return (
    <View role="timer" style={styles.row}>
      {tiles.map((count, index) => (
        <Fragment key={index}>
          {index > 0 && <Text style={[styles.colon, { color: colon ?? backgroundColor }]}>:</Text>}
          <Text style={[styles.tile, style]}>{String(count).padStart(2, '0')}</Text>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  tile: {
    minWidth: 18,
    paddingHorizontal: 2,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 16,
    fontVariant: ['tabular-nums'],
    textAlign: 'center',
    color: colors.inverse,
    backgroundColor: palette.starPrimary,
  },
  colon: { width: 8, fontSize: 12, lineHeight: 16, textAlign: 'center' },
});
