import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { RoundCheckBox } from '@/widgets/forms/RoundCheckBox';
import { cards } from './cards';

interface Props {
  label: string;
  check: boolean;
  disabled?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** A row with a tick at its end; the whole row can be tapped. */
export function CheckRow({ label, check, disabled, onPress, children }: Props) {
  return (
    <View style={cards.row}>
      <PlainTouchable
        role="presentation"
        focusable={false}
        disabled={disabled}
        style={[cards.row, styles.text, disabled && styles.off]}
        onPress={onPress}
      >
        {children}
      </PlainTouchable>
      <RoundCheckBox aria-label={label} check={check} disabled={disabled} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({ text: { flex: 1 }, off: { opacity: 0.4 } });
