import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';

interface Button {
  text: string;
  onPress: () => void;
}

export const BuyButtonBar = ({ left, right }: { left: Button; right: Button }) => (
  <View style={styles.bar}>
    <PlainTouchable style={styles.left} onPress={left.onPress}>
      <Text style={styles.leftText}>{left.text}</Text>
    </PlainTouchable>
    <GradientButton {...right} style={styles.right} textStyle={styles.rightText} />
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', width: 220 },
  left: {
    width: '50%',
    height: 44,
    borderWidth: 1,
    borderColor: palette.gradientStart,
    borderTopLeftRadius: 22,
    borderBottomLeftRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
  },
  leftText: { fontSize: 14, lineHeight: 42, color: palette.primary },
  right: { width: '50%', height: 44, borderRadius: 0, borderTopRightRadius: 22, borderBottomRightRadius: 22 },
  rightText: { fontSize: 14 },
});
