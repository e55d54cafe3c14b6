import { StyleSheet, View } from 'react-native';
import type { InvoiceRow } from '@/shell/api/app/invoice';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { InvoiceResultStatusList, InvoiceTypeList, TitleTypeList } from '@/widgets/enums';
import { Card } from '@/widgets/layout/Card';

interface Props {
  application: InvoiceRow;
  onFile: (url?: string | null) => void;
}

export function ApplicationCard({ application, onFile }: Props) {
  const { status, title, invoiceType, titleType, resultStatus, fileUrl } = application;
  const handled = status === 1;
  return (
    <Card style={styles.card}>
      <Fact label="发票抬头：" value={title} />
      <Fact label="发票类型：" value={InvoiceTypeList[invoiceType]} />
      {handled && <Fact label="抬头类型：" value={TitleTypeList[titleType]} />}
      <Fact label="开票状态：" value={InvoiceResultStatusList[resultStatus]} />
      {handled && <PillButton text="查看发票" style={styles.button} onPress={() => onFile(fileUrl)} />}
    </Card>
  );
}

const Fact = ({ label, value }: { label: string; value?: string }) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value} numberOfLines={2}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 8 },
  fact: { flexDirection: 'row' },
  label: { fontSize: 14, lineHeight: 20, color: palette.textLight },
  value: { flex: 1, fontSize: 14, lineHeight: 20 },
  // Beside the last two rows, which are short.
  button: { position: 'absolute', right: 16, bottom: 12 },
});
