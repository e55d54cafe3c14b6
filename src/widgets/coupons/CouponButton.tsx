import { StyleSheet } from 'react-native';
import { colors } from '@/shell/colors';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { Gradient } from '../layout/Gradient';

interface Props {
  text: string;
  /** For a coupon that can't be claimed or used. */
  grey?: boolean;
  onPress?: () => void;
}

/** The pill at the end of a `CouponCard`. */
export function CouponButton({ text, grey = false, onPress }: Props) {
  return (
    <PlainTouchable style={styles.touch} onPress={onPress}>
      <Gradient colors={grey ? ['#8e8e8e', '#8e8e8e'] : ['#ff4e2c', '#ff5c37']} style={styles.pill}>
        <Text style={styles.text}>{text}</Text>
      </Gradient>
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  touch: { justifyContent: 'center', height: 44 },
  pill: { alignItems: 'center', justifyContent: 'center', minWidth: 70, height: 28, borderRadius: 14 },
  text: { fontSize: 14, fontWeight: 'bold', color: colors.inverse },
});
