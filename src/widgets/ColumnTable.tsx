import { useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { CELL_FONT, CELL_PADDING, fitColumns, isFigure } from './columnFit';
import { PlainTouchable } from './PlainTouchable';

interface Column<Row> {
  title: string;
  /** In per cent. A column whose amounts need more takes it from the others. */
  width: number;
  /** Gives the cell's text, or an element for more than a text. Without it the row is a list, and the cell its entry. */
  render?: (row: Row, index: number) => ReactNode;
}

interface Props<Row> {
  columns: Column<Row>[];
  rows: Row[];
  onRow?: (row: Row, index: number) => void;
  /** Shown under the head while there are no rows. */
  empty?: string;
}

/** A small table. A cell without a value shows "/". Long words end in an ellipsis, figures never. */
export function ColumnTable<Row>({ columns, rows, onRow, empty = '暂无数据' }: Props<Row>) {
  const window = useWindowDimensions();
  const [measured, setMeasured] = useState(0);
  const cells = rows.map((row, index) =>
    columns.map(({ render }, at) => cellOf(render ? render(row, index) : (row as ReactNode[])[at])),
  );
  const { minWidths, fontSize } = fitColumns(
    columns.map((_, at) => cells.map((line) => line[at]).filter((cell) => typeof cell === 'string')),
    measured || window.width,
  );
  const sizes = columns.map(
    ({ width }, at) => ({ width: `${width}%`, minWidth: minWidths[at], flexShrink: 1 }) as const,
  );

  return (
    <View role="table" onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout.width)}>
      <View role="row" style={[styles.row, styles.head]}>
        {columns.map(({ title }, at) => (
          <View key={at} role="columnheader" style={sizes[at]}>
            <Text style={[styles.cell, styles.title]}>{title}</Text>
          </View>
        ))}
      </View>
      {rows.map((row, index) => {
        const line = (
          <View key={index} role="row" style={[styles.row, index > 0 && styles.line]}>
            {cells[index]!.map((cell, at) => (
              <View key={at} role="cell" style={sizes[at]}>
                {typeof cell === 'string' ? <CellText text={cell} figureSize={fontSize} /> : cell}
              </View>
            ))}
          </View>
        );
        if (!onRow) return line;
        return (
          <PlainTouchable key={index} onPress={() => onRow(row, index)}>
            {line}
          </PlainTouchable>
        );
      })}
      {rows.length === 0 && <Text style={styles.empty}>{empty}</Text>}
    </View>
  );
}

const cellOf = (value: ReactNode) =>
  typeof value === 'object' && value ? value : String(value === 0 ? 0 : value || '/');

function CellText({ text, figureSize }: { text: string; figureSize: number }) {
  if (isFigure(text)) return <Text style={[styles.cell, { fontSize: figureSize }]}>{text}</Text>;
  return (
    <Text style={styles.cell} numberOfLines={1}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  head: { minHeight: 40, borderRadius: 6, backgroundColor: palette.bgColor },
  line: { borderTopWidth: 1, borderColor: palette.border },
  cell: { paddingHorizontal: CELL_PADDING, fontSize: CELL_FONT, lineHeight: 18, textAlign: 'center' },
  title: { color: palette.textLight },
  empty: { paddingVertical: 24, fontSize: 12, textAlign: 'center', color: palette.textLighter },
});
