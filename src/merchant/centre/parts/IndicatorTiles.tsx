import { StyleSheet, View } from 'react-native';
import type { DailyFigure, DailyFigures } from '@/shell/api/app/merchant';
import { colors } from '@/shell/colors';
import { humanizedNum } from '@/shell/format';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { UNKNOWN } from '@/widgets/data/known';
import { IndicatorList } from '@/widgets/enums';

/** In the order of `IndicatorList`. The server sums no refunds by the day, so their amount is unknown. */
const fields: (DailyFigure | null)[] = ['Amount', 'Order', 'RefundCount', null, 'CustomerCount', 'Uv', 'Pv'];

export const TILE_HEIGHT = 88;

interface Props {
  figures: DailyFigures | null | undefined;
  unknown?: boolean;
  /** Shown before yesterday's figure. */
  yesterday: string;
  /** Positions in `IndicatorList`; all of them when absent. */
  only?: number[];
  chosen?: number;
  onPress: (index: number) => void;
}

/** Today's figures against yesterday's, three in a row. */
export function IndicatorTiles({ figures, unknown, yesterday, only = [...fields.keys()], chosen, onPress }: Props) {
  function figure(day: 'today' | 'yesterday', index: number) {
    const field = fields[index];
    return unknown || !field ? UNKNOWN : humanizedNum(figures?.[`${day}${field}`]);
  }
  return (
    <View style={styles.tiles}>
      {only.map((index) => (
        <PlainTouchable
          key={index}
          {...(chosen !== undefined && { role: 'tab', 'aria-selected': index === chosen })}
          style={[styles.tile, index === chosen && styles.chosen]}
          onPress={() => onPress(index)}
        >
          <Text style={styles.label}>{IndicatorList[index]}</Text>
          <Text style={styles.today}>{figure('today', index)}</Text>
          <Text style={styles.yesterday} numberOfLines={1}>
            {yesterday} {figure('yesterday', index)}
          </Text>
        </PlainTouchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: {
    width: '33.33%',
    height: TILE_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 6,
  },
  chosen: { backgroundColor: 'rgba(48, 213, 175, 0.11)' },
  label: { lineHeight: 16, color: colors.textSecondary },
  today: { fontSize: 20, lineHeight: 26, fontWeight: '600' },
  yesterday: { lineHeight: 16, color: palette.textLight },
});
