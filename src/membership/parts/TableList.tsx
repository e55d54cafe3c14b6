import type { ComponentProps, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/shell/colors';
import { TableHead, TableRow, useTableLayout, type Column } from '@/widgets/lists/ColumnTable';
import { PagedList } from '@/widgets/lists/PagedList';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

interface Props<Row> extends Omit<ComponentProps<typeof PagedList<Row>>, 'renderItem'> {
  columns: Column<Row>[];
  /** Shown above the table and scrolls with it. */
  header?: ReactElement;
  /** Rows that can be tapped end in an arrow. */
  onRow?: (row: Row) => void;
}

/** A page that ends in a long table on a white card. Each row of the table is a row of the paged list. */
export function TableList<Row>({ columns, header, onRow, list = [], ...rest }: Props<Row>) {
  const layout = useTableLayout(columns, list, { arrow: !!onRow });
  return (
    <PagedList
      wrapStyle={CommonStyles.page}
      paddingBottom={0}
      {...rest}
      list={list}
      header={
        <>
          {header}
          <View style={[styles.slice, styles.first, list.length === 0 && styles.last]}>
            <TableHead layout={layout} />
          </View>
        </>
      }
      renderItem={({ item, index }) => (
        <View style={[styles.slice, index === list.length - 1 && styles.last]}>
          <TableRow layout={layout} index={index} onPress={onRow && (() => onRow(item))} />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  slice: { marginHorizontal: 12, paddingHorizontal: 8, backgroundColor: colors.surface },
  first: { paddingTop: 8, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  last: { paddingBottom: 8, borderBottomLeftRadius: 10, borderBottomRightRadius: 10 },
});
