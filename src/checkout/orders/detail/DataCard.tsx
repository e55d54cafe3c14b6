import { StyleSheet } from 'react-native';
import type { Order } from '@/shell/api/app/order';
import { CloseReasonList, PayTypeList } from '@/widgets/enums';
import { Card } from '@/widgets/layout/Card';
import { LabelRow } from '@/widgets/lists/LabelRow';

export function DataCard({ order }: { order: Order }) {
  const rows: [label: string, value?: string | null][] = [
    ['订单编号', order.tradeNo],
    ['下单时间', order.createdAt],
    ['支付方式', PayTypeList[order.payType]],
    ['订单备注', order.userMessage],
    ['关闭时间', order.closeTime],
    ['关闭原因', CloseReasonList[order.closeReason ?? 0]],
    ['完成时间', order.completeTime],
  ];
  return (
    <Card tight style={styles.card}>
      {rows.map(([label, value]) => !!value && <LabelRow key={label} label={label} value={value} />)}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { paddingVertical: 8 } });
