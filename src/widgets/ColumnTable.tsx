import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';

interface Column<Row> {
  title: string;
  /** In per cent. */
  width: number;
  /** Gives the cell's text, or an element for more than a text. Without it the row is a list, and the cell its entry. */
  render?: (row: Row, index: number) => ReactNode;
}

interface Props<Row> {
  columns: Column<Row>[];
  rows: Row[];
  /** Shown under the head while there are no rows. */
  empty?: string;
}

/** A small table. A cell without a value shows "/". */
export function ColumnTable<Row>({ columns, rows, empty = '暂无数据' }: Props<Row>) {
  return (
    <View role="table">
      <View role="row" style={[styles.row, styles.head]}>
        {columns.map(({ title, width }) => (
          <Text key={title} role="columnheader" style={[styles.cell, styles.title, { width: `${width}%` }]}>
            {title}
          </Text>
        ))}
      </View>
      {rows.map((row, index) => (
        <View key={index} role="row" style={[styles.row, index > 0 && styles.line]}>
          {columns.map(({ title, width, render }, at) => {
            const value = render ? render(row, index) : (row as ReactNode[])[at];
            return (
              <View key={title} role="cell" style={{ width: `${width}%` }}>
                {typeof value === 'object' && value ? (
                  value
                ) : (
                  <Text style={styles.cell} numberOfLines={1}>
                    {value === 0 ? 0 : value || '/'}
                  </Text>
                )}
              </View>
            );
          })}
        </View>
      ))}
      {rows.length === 0 && <Text style={styles.empty}>{empty}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  head: { minHeight: 40, borderRadius: 6, backgroundColor: palette.bgColor },
  line: { borderTopWidth: 1, borderColor: palette.border },
  cell: { paddingHorizontal: 4, fontSize: 12, lineHeight: 18, textAlign: 'center' },
  title: { color: palette.textLight },
  empty: { paddingVertical: 24, fontSize: 12, textAlign: 'center', color: palette.textLighter },
});
