import { priceFormat } from '@/shell/money';
import { levelName } from '../../levels';
import { LevelTabs } from '../../parts/LevelTabs';
import { ShortTable } from '../../parts/ShortTable';
import type { poolsFor } from './pools';

interface Props extends ReturnType<typeof poolsFor> {
  tab: number;
  onTab: (tab: number) => void;
}

/** The rate of each identity, and the national pool that it shares. */
export function PoolTables({ tabs, rates, pools, tab, onTab }: Props) {
  return (
    <>
      <ShortTable
        spacing={12}
        empty=""
        rows={rates}
        columns={[
          { title: '身份', width: 50, render: ({ level }) => levelName(level) },
          { title: '比例', width: 50, render: ({ percent }) => `${percent}%` },
        ]}
      />
      <ShortTable
        spacing={12}
        empty=""
        head={<LevelTabs tabs={tabs} index={tab} onChange={onTab} />}
        rows={pools}
        columns={[
          { title: '全国订单', width: 20, render: ({ totalCount }) => `${totalCount || 0}单` },
          { title: '市场业绩', width: 20, render: ({ amount }) => `¥${priceFormat(amount, false)}` },
          { title: '业绩分红', width: 20, render: ({ percent }) => `${percent}%` },
          { title: '人数', width: 20, render: ({ number }) => `${number || 0}人` },
          { title: '平均分红', width: 20, render: ({ avgIncome }) => `¥${priceFormat(avgIncome, false)}` },
        ]}
      />
    </>
  );
}
