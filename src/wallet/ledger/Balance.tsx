import { useState } from 'react';
import { api } from '@/shell/api';
import type { Id } from '@/shell/api/endpoint';
import { priceFormat } from '@/shell/money';
import type { ScreenProps } from '@/shell/navigation/route';
import { parseTime } from '@/widgets/data/time';
import { CardTradeTypeList } from '@/widgets/enums';
import { usePagedList } from '@/widgets/hooks';
import { MonthLedger } from '@/widgets/ledger/MonthLedger';
import { monthText } from './month';

/** The ledger of the exchange balance. */
export const Balance = ({ route: { params } }: ScreenProps<'Balance'>) => (
  <Ledger key={params.tradeType} tradeType={params.tradeType} />
);

function Ledger({ tradeType }: { tradeType?: Id }) {
  const [today] = useState(() => new Date());
  const { list, query, reload } = usePagedList(api.getCardFlowPage, { query: { now: monthText(today), tradeType } });
  return (
    <MonthLedger
      month={parseTime(query.now)}
      onMonth={(month) => reload({ ...query, now: monthText(month) })}
      list={list}
      rowOf={(flow) => ({
        title: CardTradeTypeList[flow.tradeType],
        remark: flow.remark,
        time: flow.createdAt,
        direction: flow.type,
        amount: ` ¥ ${priceFormat(flow.amount)}`,
        balance: ['兑换余额', priceFormat(flow.cardPoint)],
      })}
    />
  );
}
