import { useState } from 'react';
import { api } from '@/shell/api';
import type { WithdrawRecord } from '@/shell/api/app/fund';
import type { ScreenProps } from '@/shell/navigation/route';
import { dayStartText } from '@/widgets/data/time';
import { DetailTime, IncomeTypeEnum, WithdrawStatusList } from '@/widgets/enums';
import { usePagedList } from '@/widgets/hooks';
import type { DetailLine } from '@/widgets/ledger/LedgerList';
import { ledgerTime } from '@/widgets/ledger/LedgerRow';
import { WithdrawRecords } from '@/widgets/ledger/WithdrawRecords';
import { DateTabPicker } from '@/widgets/pickers/DateTabPicker';
import { businessTypeOf } from '../navigation';

function detailOf(record: WithdrawRecord) {
  const lines: DetailLine[] = [
    ['提现编号', record.id],
    ['提现账户', record.account],
    ['类型', IncomeTypeEnum[record.type]],
    ['提现金额', `${record.amount ?? 0}元`],
    ['提现状态', WithdrawStatusList[record.status]],
    ['创建时间', ledgerTime(record.createdAt)],
    ['提现后的余额', record.remainingAmount],
    ['商家编号', record.shopId],
    ['实发金额', record.finalAmount],
    ['税率', record.taxRate],
    ['税额', record.tax],
    ['服务费率', record.serviceRate],
    ['服务费额', record.service],
  ];
  // A 0 is shown as missing too.
  return lines.map(([label, value]): DetailLine => [label, value || '']);
}

/** The user's withdrawals, by day, week, month or year. */
export function IncomeDetail({ route }: ScreenProps<'IncomeDetail'>) {
  const businessType = businessTypeOf(route.params);
  return <Records key={businessType} businessType={businessType} />;
}

function Records({ businessType }: { businessType: number }) {
  const [today] = useState(() => new Date());
  const { list, rows, total, query, reload } = usePagedList(api.getWithdrawPage, {
    query: { date: dayStartText(today), businessType },
  });
  return (
    <WithdrawRecords
      list={list}
      statusLabels={WithdrawStatusList}
      count={total}
      sum={rows.findLast(({ amountTotal }) => amountTotal != null)?.amountTotal}
      detailOf={detailOf}
      above={
        <DateTabPicker
          date={today}
          active={DetailTime.ALL}
          onDateChange={([year, month, day]) =>
            reload({ ...query, date: dayStartText(new Date(year, month - 1, day)) })
          }
          menuChange={(_, { index }) => reload({ ...query, timeType: index === DetailTime.ALL ? undefined : index })}
        />
      }
    />
  );
}
