import type { ReactNode } from 'react';
import { StyleSheet, View, type TouchableOpacityProps } from 'react-native';
import { Image } from '@/platform/Image';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Icon } from '@/widgets/icons/Icon';
import { minusCircleFillIcon } from '@/widgets/icons/minus-circle-fill';

export const Chips = ({ children }: { children: ReactNode }) => <View style={styles.chips}>{children}</View>;

interface Props extends Pick<TouchableOpacityProps, 'role' | 'aria-label' | 'onPress'> {
  text: string;
  on?: boolean;
  /** Tells what a tap does, where it doesn't choose. */
  sign?: 'plus' | 'minus';
}

export function Chip({ text, on = false, sign, ...touch }: Props) {
  const Box = touch.onPress ? PlainTouchable : View;
  return (
    <Box {...touch} aria-checked={touch.role && on} style={styles.touch}>
      <View style={[styles.chip, on && styles.on, sign === 'plus' && styles.add]}>
        {sign === 'plus' && <Image source={art('sku-add')} style={styles.plus} />}
        <Text style={[styles.text, on && styles.green]}>{text}</Text>
        {sign === 'minus' && <Icon icon={minusCircleFillIcon} size={14} color={palette.textLighter} />}
      </View>
    </Box>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  touch: { maxWidth: '100%', paddingVertical: 4 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minWidth: 56,
    minHeight: 32,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 6,
    backgroundColor: palette.bgContent,
  },
  on: { borderColor: colors.merchant, backgroundColor: '#e8faf6' },
  add: { borderStyle: 'dashed', borderColor: '#ccc', backgroundColor: colors.surface },
  plus: { width: 12, height: 12 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20 },
  green: { color: colors.merchant },
});
