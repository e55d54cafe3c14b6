import { useState, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { caretRightIcon } from '../icons/caret-right';
import { Icon } from '../icons/Icon';
import { CELL_FONT, CELL_PADDING, fitColumns, isFigure } from './columnFit';

export interface Column<Row> {
  title: string;
  /** In per cent. A column whose amounts need more takes it from the others. */
  width: number;
  /** At the left or the right of its room instead of in the middle. */
  align?: 'flex-start' | 'flex-end';
  /** Returns the cell's text or element. Without it the row is an array, and the cell its entry. */
  render?: (row: Row, index: number) => ReactNode;
}

interface Props<Row> {
  columns: Column<Row>[];
  rows: Row[];
  onRow?: (row: Row, index: number) => void;
  /** Shown under the head while there are no rows, unless it is empty itself. */
  empty?: string;
}

/** A small table. A cell without a value shows "/". Long words end in an ellipsis, figures never. */
export function ColumnTable<Row>({ columns, rows, onRow, empty = '暂无数据' }: Props<Row>) {
  const layout = useTableLayout(columns, rows);
  return (
    <View role="table">
      <TableHead layout={layout} />
      {rows.map((row, index) => (
        <TableRow key={index} layout={layout} index={index} onPress={onRow && (() => onRow(row, index))} />
      ))}
      {rows.length === 0 && !!empty && <Text style={styles.empty}>{empty}</Text>}
    </View>
  );
}

const ARROW = 12;

/** What head and rows of one table share, also where a list renders them one by one. */
export function useTableLayout<Row>(columns: Column<Row>[], rows: Row[], { arrow = false } = {}) {
  const window = useWindowDimensions();
  const [measured, measure] = useState(0);
  const cells = rows.map((row, index) =>
    columns.map(({ render }, at) => cellOf(render ? render(row, index) : (row as ReactNode[])[at])),
  );
  const { minWidths, fontSize } = fitColumns(
    columns.map((_, at) => cells.map((line) => line[at]).filter((cell) => typeof cell === 'string')),
    (measured || window.width) - (arrow ? ARROW : 0),
  );
  const sizes = columns.map(
    ({ width, align }, at) =>
      ({ width: `${width}%`, minWidth: minWidths[at], flexShrink: 1, alignItems: align }) as const,
  );
  return { titles: columns.map(({ title }) => title), cells, sizes, fontSize, arrow, measure };
}
type Layout = ReturnType<typeof useTableLayout>;

export function TableHead({ layout: { titles, sizes, arrow, measure } }: { layout: Layout }) {
  return (
    <View
      role="row"
      style={[styles.row, styles.head]}
      onLayout={({ nativeEvent }) => measure(nativeEvent.layout.width)}
    >
      {titles.map((title, at) => (
        <View key={at} role="columnheader" style={sizes[at]}>
          <Text style={[styles.cell, styles.title]}>{title}</Text>
        </View>
      ))}
      {arrow && <View style={styles.arrow} />}
    </View>
  );
}

export function TableRow({ layout, index, onPress }: { layout: Layout; index: number; onPress?: () => void }) {
  const line = (
    <View role="row" style={[styles.row, index > 0 && styles.line]}>
      {layout.cells[index]?.map((cell, at) => (
        <View key={at} role="cell" style={layout.sizes[at]}>
          {typeof cell === 'string' ? <CellText text={cell} figureSize={layout.fontSize} /> : cell}
        </View>
      ))}
      {layout.arrow && (
        <View style={styles.arrow}>
          <Icon icon={caretRightIcon} size={ARROW} color={palette.textLight} />
        </View>
      )}
    </View>
  );
  return onPress ? <PlainTouchable onPress={onPress}>{line}</PlainTouchable> : line;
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
  arrow: { width: ARROW },
  title: { color: palette.textLight },
  empty: { paddingVertical: 24, fontSize: 12, textAlign: 'center', color: palette.textLighter },
});
