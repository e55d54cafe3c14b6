import { Animated, StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import type { LotteryPrize } from '@/shell/api/app/lottery';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Gradient } from '@/widgets/layout/Gradient';

const lines = [0, 103, 205];
/** Row by row without the centre: the order of the prizes, and the way of the highlight. */
export const cells = lines.flatMap((y) => lines.map((x) => ({ x, y }))).filter((_, place) => place !== 4);

interface Props {
  prizes: LotteryPrize[];
  costCoin?: number;
  highlight: Animated.ValueXY;
  onDraw: () => void;
}

export function Board({ prizes, costCoin, highlight, onDraw }: Props) {
  const at = (place: number) => ({ left: cells[place]!.x, top: cells[place]!.y });
  return (
    <View style={styles.frame}>
      <Image source={art('lottery-bg')} style={styles.picture} />
      <View style={styles.board}>
        {cells.map((_, place) => (
          <View key={place} style={[styles.cell, styles.ground, at(place)]} />
        ))}
        <Animated.View style={[styles.highlight, { transform: highlight.getTranslateTransform() }]} />
        {prizes.map(({ prizeImage, prizeName }, place) => (
          <View key={place} style={[styles.cell, at(place)]}>
            <Image source={{ uri: prizeImage }} style={styles.prize} />
            <Text style={styles.name} numberOfLines={2}>
              {prizeName}
            </Text>
          </View>
        ))}
        <PlainTouchable style={styles.centre} onPress={onDraw}>
          <Gradient down colors={['#FFE98A', '#FFB62E']} style={styles.cell}>
            <Text style={styles.draw}>点击抽奖</Text>
            {costCoin != null && <Text style={styles.cost}>(每次消耗{costCoin}积分)</Text>}
          </Gradient>
        </PlainTouchable>
      </View>
    </View>
  );
}

const BROWN = '#A3260F';
const styles = StyleSheet.create({
  frame: { alignSelf: 'center', marginTop: 16, padding: 26 },
  picture: { position: 'absolute', top: 0, left: 0, width: 352, height: 352 },
  board: { width: 300, height: 300 },
  cell: {
    position: 'absolute',
    width: 95,
    height: 95,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 6,
  },
  ground: { backgroundColor: colors.surface },
  highlight: {
    position: 'absolute',
    left: -1,
    top: -1,
    width: 97,
    height: 97,
    borderWidth: 3,
    borderColor: palette.primaryText,
    borderRadius: 6,
    backgroundColor: palette.gradientStart3,
  },
  prize: { width: 40, height: 40, borderRadius: 6 },
  name: { paddingHorizontal: 4, fontSize: 14, lineHeight: 18, textAlign: 'center' },
  centre: { position: 'absolute', left: 103, top: 103, width: 95, height: 95 },
  draw: { fontSize: 16, fontWeight: 'bold', color: BROWN },
  cost: { fontSize: 10, color: BROWN },
});
