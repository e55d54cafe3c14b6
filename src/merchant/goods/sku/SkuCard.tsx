import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/shell/colors';
import { Text } from '@/shell/text';
import { RoundCheckBox } from '@/widgets/forms/RoundCheckBox';
import { Card } from '@/widgets/layout/Card';
import { Label, Divider, ToggleRow } from '../form/rows';
import { FigureRows } from './FigureRows';
import { useMatrix, type Matrix } from './matrixStore';

interface Props {
  matrix: Matrix;
  index: number;
  batch: boolean;
  locked: boolean;
  /** Empty inputs show in red. */
  flagged: boolean;
}

export const SkuCard = memo(function SkuCard({ matrix, index, batch, locked, flagged }: Props) {
  const row = useMatrix(matrix, (rows) => rows[index]);
  if (!row) return null;
  const specText = row.sku.map(({ name, value }) => `${name}:${value},`).join('');
  return (
    <View role="group" aria-label={`第${index + 1}行`} style={styles.row}>
      {batch && (
        <RoundCheckBox
          size={24}
          color={colors.merchant}
          style={styles.mark}
          aria-label={specText}
          check={row.select}
          onPress={() => matrix.change(index, { select: !row.select })}
        />
      )}
      <Card tight style={styles.card}>
        <View style={styles.head}>
          <Label label="商品规格" />
          {/* A refused save names the row by its number. */}
          <Text style={styles.number}>{index + 1}</Text>
          <Text style={styles.spec}>{specText}</Text>
        </View>
        <Divider />
        <FigureRows
          figures={row}
          flagged={flagged}
          readOnly={locked}
          onChange={(patch) => matrix.change(index, patch)}
        />
        <ToggleRow
          title="隐藏"
          disabled={locked}
          value={row.hidden}
          onChange={(hidden) => matrix.change(index, { hidden })}
        />
      </Card>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  mark: { width: 36, marginLeft: 12 },
  card: { flex: 1 },
  head: { flexDirection: 'row', gap: 4, paddingVertical: 12 },
  number: { marginRight: 8, fontSize: 14, lineHeight: 20, color: colors.textHint },
  spec: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '600', textAlign: 'right' },
});
