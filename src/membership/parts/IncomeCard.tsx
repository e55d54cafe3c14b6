import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { Gradient } from '@/widgets/layout/Gradient';
import { InviteShareSheetStyles as styles } from '@/widgets/styles/InviteShareSheetStyles';

interface Props {
  title: string;
  /** As it is to be read, without the currency sign. */
  amount: string | number;
  /** The currency sign, where it has no blank behind it. */
  unit?: string;
  /** Red, white with dark texts, or see-through over a picture. */
  ground?: 'red' | 'white' | 'glass';
  /** Lines above and below the amount. */
  head?: ReactNode;
  foot?: ReactNode;
  /** At the end of the title's line. */
  link?: ReactNode;
  /** At the end of the amount's line, such as an `InviteCodeTab`. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const grounds = {
  red: ['#FF7A66', palette.primaryText],
  white: ['#fff', '#fff'],
  glass: ['rgba(255, 255, 255, 0.16)', 'rgba(255, 255, 255, 0.16)'],
} as const;

/** Longer amounts are written smaller, so that they stay in one line beside a button. */
const LONG = 12;

/** What the user has earned, at the top of a page. */
export function IncomeCard({ title, amount, unit = '¥ ', ground = 'red', head, foot, link, children, style }: Props) {
  const ink = ground === 'white' && { color: palette.text };
  return (
    <Gradient colors={grounds[ground]} style={[styles.incomeCard, style]}>
      {head}
      <View style={styles.incomeLine}>
        <Text style={[styles.incomeText, ink]}>{title}</Text>
        {link}
      </View>
      <View style={styles.incomeLine}>
        <Text style={[styles.incomeAmount, String(amount).length > LONG && styles.incomeAmountLong, ink]}>
          <Text style={[styles.incomeUnit, ink]}>{unit}</Text>
          {amount}
        </Text>
        {children}
      </View>
      {foot}
    </Gradient>
  );
}
