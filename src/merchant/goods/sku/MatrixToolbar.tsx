import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { colors } from '@/shell/colors';
import { showToast } from '@/shell/dialogs';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { useSubmit } from '@/widgets/hooks';
import { fillSupplyPrices } from '../model/matrix';
import type { ServiceRate } from '../model/useServiceRate';
import { useMatrix, type Matrix } from './matrixStore';

interface Props {
  matrix: Matrix;
  serviceRate: ServiceRate;
  batch: boolean;
  setBatch: (batch: boolean) => void;
}

export function MatrixToolbar({ matrix, serviceRate, batch, setBatch }: Props) {
  const allMarked = useMatrix(matrix, (rows) => rows.every(({ select }) => select));
  const markAll = () => matrix.set(matrix.rows().map((row) => ({ ...row, select: !allMarked })));
  const [calculate] = useSubmit(async () => {
    const rate = await serviceRate.need();
    matrix.set(fillSupplyPrices(matrix.rows(), rate));
    showToast({ title: '已自动计算', icon: 'success' });
  });
  return (
    <View style={styles.bar}>
      {batch && <Tool text={allMarked ? '全不选' : '全选'} onPress={markAll} />}
      <Tool text="自动计算供货价" style={styles.green} onPress={calculate} />
      <View style={styles.room} />
      <Tool text={batch ? '取消批量设置' : '批量设置'} onPress={() => setBatch(!batch)} />
    </View>
  );
}

const Tool = ({ text, style, onPress }: { text: string; style?: StyleProp<TextStyle>; onPress: () => void }) => (
  <PlainTouchable style={styles.tool} onPress={onPress}>
    <Text style={[styles.text, style]}>{text}</Text>
  </PlainTouchable>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', marginTop: 4, marginBottom: -8, paddingHorizontal: 12, zIndex: 1 },
  room: { flex: 1 },
  tool: { height: 40, paddingHorizontal: 12, justifyContent: 'center' },
  text: { fontSize: 14 },
  green: { fontWeight: 'bold', color: colors.merchant },
});
