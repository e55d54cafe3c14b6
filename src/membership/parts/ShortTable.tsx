import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Card } from '@/widgets/layout/Card';
import { ColumnTable } from '@/widgets/lists/ColumnTable';
import { BouncingDots } from '@/widgets/loading/BouncingDots';
import { Retry } from '@/widgets/loading/Retry';

interface Props<Row> extends ComponentProps<typeof ColumnTable<Row>> {
  /** Shown on the card above the table, such as its tabs. */
  head?: ReactNode;
  loading?: boolean;
  /** Given while there is another page. */
  onMore?: (() => void) | false;
  /** Given while the rows couldn't be loaded. */
  onRetry?: (() => void) | false;
  /** The room above the card; none under a section's title. */
  spacing?: number;
}

/** A table on a card in the middle of a page. It grows only when the user asks for more. */
export function ShortTable<Row>({ head, loading, onMore, onRetry, spacing = 0, empty, ...table }: Props<Row>) {
  return (
    <Card spacing={spacing} style={styles.card}>
      {head}
      <ColumnTable {...table} empty={loading || onRetry ? '' : empty} />
      {loading ? (
        <View style={styles.more}>
          <BouncingDots />
        </View>
      ) : onRetry ? (
        <Retry style={styles.retry} onPress={onRetry} />
      ) : (
        onMore && (
          <PlainTouchable style={styles.more} onPress={onMore}>
            <Text style={styles.moreText}>查看更多</Text>
          </PlainTouchable>
        )
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 8 },
  more: { height: 40, alignItems: 'center', justifyContent: 'center' },
  retry: { paddingTop: 24, paddingBottom: 24 },
  moreText: { color: palette.textLight },
});
