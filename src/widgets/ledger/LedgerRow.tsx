import { View } from 'react-native';
import type { Amount } from '@/shell/money';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { inYuan } from '../data/replies';
import { formatTime } from '../data/time';
import { BillEnum } from '../enums';
import { BalanceFlowStyles as styles } from '../styles/BalanceFlowStyles';

/** What a ledger shows of one movement. */
export interface Movement {
  title?: string;
  remark?: string;
  time?: string;
  /** Code of `BillEnum`; with any other there is no amount. */
  direction: number;
  /** Without its sign. */
  amount: string;
  /** The lines under the amount. */
  balance: string[];
}

/** "3月5日 09:07" */
export const ledgerTime = (time?: string) => formatTime(time, 'M月d日 hh:mm');

/** A movement of a user's or a shop's balance, its amounts as the server writes them. */
export const flowMovement = (
  title: string | undefined,
  flow: { type: number; amount?: Amount; point?: Amount; createdAt?: string },
): Movement => ({
  title,
  time: ledgerTime(flow.createdAt),
  direction: flow.type,
  amount: inYuan(flow.amount),
  balance: [`余额￥${flow.point ?? 0}`],
});

export function LedgerRow({ movement, onPress }: { movement: Movement; onPress?: () => void }) {
  const { title, remark, time, direction, amount, balance } = movement;
  const Row = onPress ? PlainTouchable : View;
  return (
    <Row style={styles.flow} onPress={onPress}>
      <View style={styles.flowLeft}>
        <Text style={styles.flowTitle} numberOfLines={2}>
          {title}
        </Text>
        {!!remark && (
          <Text style={styles.flowRemark} numberOfLines={1}>
            {remark}
          </Text>
        )}
        <Text style={styles.flowTime}>{time}</Text>
      </View>
      <View style={styles.flowRight}>
        {direction === BillEnum.INCOME && <Text style={[styles.amount, styles.income]}>+{amount}</Text>}
        {direction === BillEnum.SPENDING && <Text style={[styles.amount, styles.spending]}>-{amount}</Text>}
        {balance.map((line) => (
          <Text key={line} style={styles.flowBalance}>
            {line}
          </Text>
        ))}
      </View>
    </Row>
  );
}
