import type { ReactNode } from 'react';
import { View } from 'react-native';
import { priceFormat, type Amount } from '@/shell/money';
import { Text } from '@/shell/text';
import { ifKnown } from '../data/known';
import { inYuan } from '../data/replies';
import { BillEnum, type Labels } from '../enums';
import { WithdrawRecordStyles as styles } from '../styles/WithdrawRecordStyles';
import { LedgerList, type LedgerListProps } from './LedgerList';
import { ledgerTime } from './LedgerRow';

interface Withdrawal {
  status: number;
  amount: Amount;
  createdAt: string;
  remainingAmount?: Amount;
}

interface Props<Row> extends Required<Omit<LedgerListProps<Row>, 'rowOf'>> {
  statusLabels: Labels;
  /** Number and sum of all records that the filter lets through. */
  count: number;
  sum: Amount;
  /** The filter goes above the sum, or below it. */
  above?: ReactNode;
  below?: ReactNode;
}

/** The withdrawals of a user or a shop. */
export function WithdrawRecords<Row extends Withdrawal>(props: Props<Row>) {
  const { statusLabels, count, sum, above, below, ...rows } = props;
  return (
    <LedgerList
      {...rows}
      rowOf={({ status, createdAt, amount, remainingAmount }) => ({
        title: statusLabels[status],
        time: ledgerTime(createdAt),
        direction: BillEnum.SPENDING,
        amount: inYuan(amount),
        balance: remainingAmount == null ? [] : [`余额${remainingAmount}`],
      })}
      header={
        <View style={styles.header}>
          {above}
          <View style={styles.totals}>
            <Text style={styles.count}>共提现支出{ifKnown(rows.list, count)}笔，合计</Text>
            <Text style={styles.sum}>¥ {ifKnown(rows.list, priceFormat(sum))}</Text>
          </View>
          {below}
        </View>
      }
    />
  );
}
