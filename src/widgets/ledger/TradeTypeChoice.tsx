import { useState } from 'react';
import { View } from 'react-native';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { caretDownIcon } from '../icons/caret-down';
import { Icon } from '../icons/Icon';
import { Gradient, type GradientProps } from '../layout/Gradient';
import { BottomSheet } from '../popups/BottomSheet';
import { BalanceFlowStyles as styles } from '../styles/BalanceFlowStyles';
import { CommonStyles } from '../styles/CommonStyles';

export interface TradeTypes {
  labels: string[];
  /** A position in `labels`. */
  chosen: number;
  onChoose: (position: number) => void;
  /** The background of the chosen chip, where that isn't green. */
  gradient?: GradientProps['colors'];
}

/** Names the chosen trade type, and opens a sheet with all of them. */
export function TradeTypeChoice({ labels, chosen, onChoose, gradient }: TradeTypes) {
  const [visible, setVisible] = useState(false);
  return (
    <>
      <PlainTouchable style={styles.typeButton} onPress={() => setVisible(true)}>
        <Text style={styles.typeText}>交易类型-{labels[chosen]}</Text>
        <Icon icon={caretDownIcon} size={14} />
      </PlainTouchable>
      <BottomSheet visible={visible} close={() => setVisible(false)} swipeAnywhere>
        <Text style={CommonStyles.modalTitle}>选择交易类型</Text>
        <View role="radiogroup" style={styles.chips}>
          {labels.map((label, position) => (
            <PlainTouchable
              key={label}
              role="radio"
              aria-checked={position === chosen}
              style={styles.chipBox}
              onPress={() => {
                setVisible(false);
                onChoose(position);
              }}
            >
              <Chip label={label} active={position === chosen} gradient={gradient} />
            </PlainTouchable>
          ))}
        </View>
      </BottomSheet>
    </>
  );
}

function Chip({ label, active, gradient }: { label: string; active: boolean } & Pick<TradeTypes, 'gradient'>) {
  const text = <Text style={[styles.chipText, active && styles.chipActiveText]}>{label}</Text>;
  if (!active || !gradient) return <View style={[styles.chip, active && styles.chipActive]}>{text}</View>;
  return (
    <Gradient colors={gradient} style={styles.chip}>
      {text}
    </Gradient>
  );
}
