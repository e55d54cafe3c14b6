import { View } from 'react-native';
import type { BalanceFlowTotals } from '@/shell/api/app/user';
import { priceFormat } from '@/shell/money';
import { Text } from '@/shell/text';
import { ifKnown } from '../data/known';
import { MonthPicker } from '../pickers/MonthPicker';
import { BalanceFlowStyles as styles } from '../styles/BalanceFlowStyles';
import { LedgerList, type LedgerListProps } from './LedgerList';
import { TradeTypeChoice, type TradeTypes } from './TradeTypeChoice';

/** What `useLoad` gives. */
interface Totals {
  value: BalanceFlowTotals | null | undefined;
  loading: boolean;
  failed: boolean;
  reload: () => unknown;
}

interface Props<Row> extends LedgerListProps<Row> {
  types?: TradeTypes;
  month: Date | null | undefined;
  /** Gets the first day of the month. */
  onMonth: (month: Date) => void;
  /** A pull reloads them with the rows. */
  totals?: Totals;
}

/** The movements of a balance, filtered by month and trade type. */
export function MonthLedger<Row>({ types, month, onMonth, totals, list, ...rows }: Props<Row>) {
  function onRefresh() {
    totals?.reload();
    list.onRefresh?.();
  }
  return (
    <LedgerList
      {...rows}
      list={{ ...list, onRefresh }}
      header={
        <View style={styles.header}>
          {types && <TradeTypeChoice {...types} />}
          <MonthPicker date={month} onDateChange={([year, number]) => onMonth(new Date(year, number - 1, 1))} />
          {totals && <TotalsLine {...totals} />}
        </View>
      }
    />
  );
}

function TotalsLine(totals: Totals) {
  const text = (amount?: number) => ifKnown(totals, priceFormat(amount));
  return (
    <View style={styles.totals}>
      <Text style={styles.totalText}>支出 ¥ {text(totals.value?.outAmount)}</Text>
      <Text style={styles.totalText}>收入 ¥ {text(totals.value?.inAmount)}</Text>
    </View>
  );
}
