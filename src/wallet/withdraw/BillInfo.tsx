import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { palette } from '@/shell/palette';
import { paddedTime } from '@/widgets/data/time';
import { Card } from '@/widgets/layout/Card';
import { StepTimeline } from '@/widgets/lists/StepTimeline';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

const steps = [
  { title: '提现申请', status: '已提交' },
  { title: '商家打款', status: '待处理' },
  { title: '第三方收款机构处理', status: '待处理' },
  { title: '到账情况', status: '未到账' },
];

/** Follows a withdrawal: the way that the money has ahead of it. Its later states are in the records. */
export function BillInfo() {
  const [text] = useState(() => paddedTime(Date.now()));
  return (
    <ScrollView style={CommonStyles.page}>
      <Card style={styles.card}>
        <StepTimeline steps={steps.map((step) => ({ ...step, text }))} color={palette.primary} />
      </Card>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ card: { padding: 24 } });
