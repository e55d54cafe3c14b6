import { View } from 'react-native';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { caretRightIcon } from '@/widgets/icons/caret-right';
import { Icon } from '@/widgets/icons/Icon';
import { WithdrawFormStyles as styles } from '@/widgets/styles/WithdrawFormStyles';

/** A row above the panel of a `MoneyForm`. */
export function MoneyRow({ label, value, onPress }: { label: string; value: string; onPress?: () => void }) {
  const Row = onPress ? PlainTouchable : View;
  return (
    <Row style={styles.bankItem} onPress={onPress}>
      <Text style={styles.bankLeft} numberOfLines={1}>
        {label}
      </Text>
      <Text style={styles.bankRight}>{value}</Text>
      {onPress && <Icon icon={caretRightIcon} size={14} color={styles.info} />}
    </Row>
  );
}
