import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Card } from '@/widgets/layout/Card';
import { ControlStyles } from '@/widgets/styles/ControlStyles';

interface Props {
  caption: string;
  amount: string;
  /** A tap on the card beside its controls. */
  details?: { label: string; onPress: () => void };
  button?: { text: string; hint?: string; onPress: () => void };
  /** `PillButton`s under the amount. */
  children?: ReactNode;
}

/** Longer amounts get smaller figures: none is ever cut. */
const sizeOf = (amount: string) => Math.min(35, Math.floor(360 / amount.length));

/** The card at the top of a page: one large amount, and what can be done with it. */
export function AmountCard({ caption, amount, details, button, children }: Props) {
  return (
    <Card style={styles.card}>
      {/* Under the controls, not around them: a button can't hold buttons. */}
      {details && (
        <PlainTouchable aria-label={details.label} style={StyleSheet.absoluteFill} onPress={details.onPress} />
      )}
      <View style={styles.content}>
        <View style={styles.figure}>
          <Text style={styles.local}>{caption}</Text>
          <Text style={[styles.price, { fontSize: sizeOf(amount) }]}>{amount}</Text>
        </View>
        {button && (
          <View style={styles.priceBtnBox}>
            <GradientButton
              {...ControlStyles.gradientStyle}
              text={button.text}
              style={styles.priceBtn}
              textStyle={styles.priceBtnText}
              onPress={button.onPress}
            />
            {!!button.hint && <Text style={styles.hint}>{button.hint}</Text>}
          </View>
        )}
      </View>
      {!!children && <View style={styles.links}>{children}</View>}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 20 },
  content: { flexDirection: 'row', alignItems: 'center', gap: 8, pointerEvents: 'box-none' },
  figure: { flex: 1, gap: 4, pointerEvents: 'none' },
  local: { fontSize: 14, lineHeight: 20, color: colors.textSecondary },
  price: { lineHeight: 44, fontWeight: '600', color: palette.priceColor, fontVariant: ['tabular-nums'] },
  priceBtnBox: { alignItems: 'center', gap: 4 },
  priceBtn: { minWidth: 80 },
  priceBtnText: { fontSize: 14 },
  hint: { color: palette.textLight },
  links: { flexDirection: 'row', gap: 8, marginTop: 8, marginBottom: -6, pointerEvents: 'box-none' },
});
