import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { copyText } from '@/platform/clipboard';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { IconButton } from '../buttons/IconButton';
import { copyIcon } from '../icons/copy';

/** A value that isn't a string or a number is rendered as it is. `copy` offers to copy it. */
export type OrderRow = [label: string, value: ReactNode, copy?: boolean];

/** The facts of an order or of a request, one a row; `false` leaves a row out, and a missing value stays blank. */
export const OrderRows = ({ rows }: { rows: (OrderRow | false)[] }) =>
  rows
    .filter((row) => row !== false)
    .map(([label, value, copy]) => (
      <View key={label} style={styles.row}>
        <Text style={styles.label}>{label}</Text>
        {typeof value === 'object' ? (
          <View style={styles.own}>{value}</View>
        ) : (
          <Text style={styles.value}>{value}</Text>
        )}
        {copy && !!value && (
          <IconButton
            icon={copyIcon}
            size={18}
            color={palette.info}
            aria-label={`复制${label}`}
            style={styles.copy}
            onPress={() => copyText(String(value))}
          />
        )}
      </View>
    ));

/** An amount as the server sent it, behind its sign. The sign stands alone where there is none. */
export const signed = (sign: string, amount?: number | string | null) => `${sign}${amount ?? ''}`;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', paddingVertical: 8 },
  label: { flexShrink: 0, marginRight: 16, fontSize: 14, lineHeight: 20, color: palette.textLight },
  value: { flex: 1, minWidth: 0, fontSize: 14, lineHeight: 20, textAlign: 'right' },
  own: { flex: 1, alignItems: 'flex-end' },
  // Larger than it looks, so that a finger finds it.
  copy: { marginVertical: -10, marginLeft: -4, marginRight: -11 },
});
