import { api } from '@/shell/api';
import type { TenantWithdraw } from '@/shell/api/app/merchant';
import { BusinessWithdrawStatusList } from '@/widgets/enums';
import { usePagedList } from '@/widgets/hooks';
import { TopTabStrip } from '@/widgets/layout/TopTabStrip';
import type { DetailLine } from '@/widgets/ledger/LedgerList';
import { ledgerTime } from '@/widgets/ledger/LedgerRow';
import { WithdrawRecords } from '@/widgets/ledger/WithdrawRecords';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

const tabs = [
  { title: '全部', status: undefined },
  { title: '待审核', status: 0 },
  { title: '已通过', status: 1 },
  { title: '已拒绝', status: 2 },
];

const detailOf = ({ id, amount, status, createdAt }: TenantWithdraw): DetailLine[] => [
  ['提现编号', id],
  ['提现金额', amount == null ? '' : `${amount}元`],
  ['提现状态', BusinessWithdrawStatusList[status]],
  ['创建时间', ledgerTime(createdAt)],
];

/** The shop's withdrawals, by the state of their audit. */
export function BusinessIncomeDetail() {
  const { list, total, extra, query, reload } = usePagedList(api.mGetTenantWithdrawPage);
  return (
    <WithdrawRecords
      list={list}
      statusLabels={BusinessWithdrawStatusList}
      count={total}
      // Without rows it would still be the sum of the tab before.
      sum={total && extra?.extra}
      detailOf={detailOf}
      below={
        <TopTabStrip
          tabs={tabs}
          index={tabs.findIndex(({ status }) => status === query.status)}
          onIndexChange={(_, { status }) => reload({ status })}
          style={CommonStyles.bg}
        />
      }
    />
  );
}
