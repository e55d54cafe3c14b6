import { useState } from 'react';
import { api } from '@/shell/api';
import type { ScreenProps } from '@/shell/navigation/route';
import { parseTime } from '@/widgets/data/time';
import { BillMenuEnum, CommissionTypeList, TimeType } from '@/widgets/enums';
import { useLoad, usePagedList } from '@/widgets/hooks';
import { flowMovement } from '@/widgets/ledger/LedgerRow';
import { MonthLedger } from '@/widgets/ledger/MonthLedger';
import { monthText } from './month';

const labels = BillMenuEnum.map(({ name }) => name);

/** The ledger of the commission balance. */
export function Bill({ route }: ScreenProps<'Bill'>) {
  const asked = BillMenuEnum.findIndex(({ index }) => index === Number(route.params.type));
  return <Ledger key={asked} first={Math.max(0, asked)} />;
}

function Ledger({ first }: { first: number }) {
  const [chosen, setChosen] = useState(first);
  const [today] = useState(() => new Date());
  const { list, query, reload } = usePagedList(api.getBalanceFlowPage, {
    query: { date: monthText(today), types: first ? BillMenuEnum[first]!.value : undefined, timeType: TimeType.MONTH },
  });
  const totals = useLoad(() => api.getBalanceFlowCount({ types: query.types, date: query.date }), [query]);

  function onChoose(position: number) {
    setChosen(position);
    void reload({ ...query, types: BillMenuEnum[position]!.value });
  }
  return (
    <MonthLedger
      types={{ labels, chosen, onChoose, gradient: ['#FAAB8A', '#F73E79'] }}
      month={parseTime(query.date)}
      onMonth={(month) => reload({ ...query, date: monthText(month) })}
      totals={totals}
      list={list}
      rowOf={(flow) => flowMovement(CommissionTypeList[flow.tradeType], flow)}
    />
  );
}
