import { api } from '@/shell/api';
import type { CentreGroupMember } from '@/shell/api/app/user';
import { ifKnown } from '@/widgets/data/known';
import { inYuan, rowsOf, sumOf } from '@/widgets/data/replies';
import { Regional } from '@/widgets/enums';
import { useLoad, usePagedList } from '@/widgets/hooks';
import { Figures } from '@/widgets/layout/Figures';
import type { Column } from '@/widgets/lists/ColumnTable';
import { RetryLine } from '@/widgets/loading/Retry';
import { levelName, TeamLineTabs, type LevelLine } from '../levels';
import { IncomeCard } from '../parts/IncomeCard';
import { InviteCodeTab } from '../parts/InviteCodeTab';
import { LineTabs } from '../parts/LineTabs';
import { Section } from '../parts/Section';
import { TableList } from '../parts/TableList';

const pageSizes = { opening: 20, otherLine: 5, pull: 10 };

const columnsOf = (lineName: string): Column<CentreGroupMember>[] => [
  { title: '昵称', width: 25, render: (member) => member.nickname },
  { title: '身份', width: 25, render: (member) => levelName(member.memberLevel) },
  { title: `${lineName}收入`, width: 25, render: (member) => inYuan(member.amount) },
  { title: '我的收入', width: 25, render: (member) => inYuan(member.commission) },
];

/** What the two lines below an operations centre bring in, member by member. */
export function DirectorIncome() {
  const totals = useLoad(() => api.getMemberAndPartnerIncome({ captainType: Regional.VIP }), []);
  const { list, total, query, reload } = usePagedList(api.getUserGroupPage, {
    query: { captainType: Regional.VIP },
    pageSize: pageSizes.opening,
  });
  const line = query.captainType as LevelLine;
  const { title } = TeamLineTabs[line];
  const performance = rowsOf(totals.value).find(({ type }) => type === line)?.amount;

  return (
    <TableList
      {...list}
      columns={columnsOf(title)}
      hideEmpty
      onRefresh={() => reload(query, pageSizes.pull)}
      header={
        <>
          {totals.failed && <RetryLine onPress={totals.reload} />}
          <IncomeCard title="总收入" amount={ifKnown(totals, sumOf(totals.value, 'amount'))}>
            <InviteCodeTab />
          </IncomeCard>
          <LineTabs line={line} onChange={(captainType) => reload({ captainType }, pageSizes.otherLine)} />
          <Figures
            figures={[
              { icon: 'wallet-menu1', caption: '团队业绩', value: inYuan(ifKnown(totals, performance)) },
              { icon: 'wallet-menu2', caption: `${title}人数`, value: `${ifKnown(list, total)}人` },
            ]}
          />
          <Section title={`查看数据 - ${title}收入`} />
        </>
      }
    />
  );
}
