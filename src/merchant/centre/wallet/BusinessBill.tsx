import { api } from '@/shell/api';
import type { TenantBalanceFlow } from '@/shell/api/app/merchant';
import { monthBounds, parseTime } from '@/widgets/data/time';
import { TradeTypeList, TradeTypeOption } from '@/widgets/enums';
import { useLoad, usePagedList } from '@/widgets/hooks';
import type { DetailLine } from '@/widgets/ledger/LedgerList';
import { flowMovement, ledgerTime } from '@/widgets/ledger/LedgerRow';
import { MonthLedger } from '@/widgets/ledger/MonthLedger';

const labels = TradeTypeOption.map(({ label }) => label);

const detailOf = (flow: TenantBalanceFlow): DetailLine[] => [
  ['流水编号', flow.id],
  ['交易金额', flow.amount],
  ['交易类型', flow.tradeType],
  ['收支类型', flow.type],
  ['交易后余额', flow.point],
  ['关联编号', flow.relateId],
  ['备注', flow.remark],
  ['创建时间', ledgerTime(flow.createdAt)],
];

/** The movements of the shop's balance. Its totals follow the trade type, but cover all months. */
export function BusinessBill() {
  const { list, query, reload } = usePagedList(api.mGetBalanceFlowPage, { query: { tradeType: '' } });
  const totals = useLoad(() => api.getBalanceFlowCount({ type: query.tradeType }), [query.tradeType]);

  function filter(change: Partial<typeof query>) {
    const next = { ...query, ...change };
    void reload(next);
    // For another trade type the totals reload by themselves.
    if (next.tradeType === query.tradeType) void totals.reload();
  }
  return (
    <MonthLedger
      types={{
        labels,
        chosen: TradeTypeOption.findIndex(({ value }) => value === query.tradeType),
        onChoose: (position) => filter({ tradeType: TradeTypeOption[position]!.value }),
      }}
      month={parseTime(query.startTime)}
      onMonth={(month) => filter(monthBounds(month.getFullYear(), month.getMonth() + 1))}
      totals={totals}
      list={list}
      rowOf={(flow) => flowMovement(TradeTypeList[flow.tradeType], flow)}
      detailOf={detailOf}
    />
  );
}
