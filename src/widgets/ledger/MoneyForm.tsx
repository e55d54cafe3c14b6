import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { Amount } from '@/shell/money';
import { Text, TextInput } from '@/shell/text';
import { GradientButton } from '../buttons/GradientButton';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { FormPage } from '../forms/FormPage';
import { ControlStyles } from '../styles/ControlStyles';
import { WithdrawFormStyles as styles } from '../styles/WithdrawFormStyles';

interface Props {
  title: string;
  /** Shown at the right of the title. */
  note?: ReactNode;
  value: string;
  onChange: (text: string) => void;
  /** Names the balance under the amount, and offers to withdraw all of it. */
  all?: { balance: Amount; onPress: () => void };
  onSubmit: () => void;
  /** The rows above the panel. */
  children?: ReactNode;
}

/** A page that asks how much is to leave a balance. The checks are the caller's: see `./amountChecks`. */
export function MoneyForm({ title, note, value, onChange, all, onSubmit, children }: Props) {
  return (
    <FormPage contentContainerStyle={styles.bankCard}>
      {!!children && <View style={styles.cardInfo}>{children}</View>}
      <View style={styles.withdrawal}>
        <View style={styles.head}>
          <Text style={styles.title}>{title}</Text>
          {note}
        </View>
        <View style={styles.amount}>
          <Text style={styles.unit}>¥</Text>
          <TextInput
            aria-label={title}
            keyboardType="decimal-pad"
            style={styles.input}
            value={value}
            onChangeText={onChange}
          />
        </View>
        {all && (
          <View style={styles.remind}>
            <Text style={styles.remindText}>当前可提现余额{all.balance ?? 0}元，</Text>
            <PlainTouchable onPress={all.onPress}>
              <Text style={styles.withdrawalAll}>全部提现</Text>
            </PlainTouchable>
          </View>
        )}
        <GradientButton {...ControlStyles.gradientStyle} text="下一步" style={styles.btn} onPress={() => onSubmit()} />
      </View>
    </FormPage>
  );
}
