import { StyleSheet, View } from 'react-native';
import type { AreaApply } from '@/shell/api/app/user';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { inYuan } from '@/widgets/data/replies';
import { AgentEnum, AgentList } from '@/widgets/enums';
import { ShadowCard } from '@/widgets/layout/ShadowCard';

const statusColors: Record<number, string> = {
  [AgentEnum.WAIT_AUDIT]: '#FF8A1F',
  [AgentEnum.PASS]: '#2FA866',
  [AgentEnum.REFUSE]: palette.primaryText,
};

/** `onCancel` is offered while the application waits for its audit. */
export function ApplicationCard({ application, onCancel }: { application: AreaApply; onCancel?: () => void }) {
  const { areaApplyDetails, amount, status, createdAt } = application;
  return (
    <ShadowCard shadowWidth={5} shadowRadius={5} shadowOpacity={0.05} style={styles.card}>
      <Line label="申请地区：" value={areaApplyDetails?.map(({ areaName }) => areaName).join('、')} />
      <Line label="总金额：" value={inYuan(amount)} />
      <View style={styles.status}>
        <Line label="审核状态：" value={AgentList[status]} color={statusColors[status]} />
        {onCancel && status === AgentEnum.WAIT_AUDIT && (
          <PillButton text="取消" size="small" filled style={styles.cancel} onPress={onCancel} />
        )}
      </View>
      <Line label="申请时间：" value={createdAt} />
    </ShadowCard>
  );
}

function Line({ label, value, color = palette.text }: { label: string; value?: string; color?: string }) {
  return (
    <View style={styles.line}>
      <Text style={[styles.text, styles.label]}>{label}</Text>
      <Text style={[styles.text, styles.value, { color }]}>{value}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 14, marginTop: 14, padding: 16, gap: 8, borderRadius: 10 },
  line: { flexDirection: 'row' },
  text: { fontSize: 16, lineHeight: 24 },
  label: { minWidth: 80, color: palette.info },
  value: { flex: 1 },
  status: { justifyContent: 'center' },
  cancel: { position: 'absolute', right: 0, width: 64 },
});
