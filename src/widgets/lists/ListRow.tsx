import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { caretRightIcon } from '../icons/caret-right';
import { Icon } from '../icons/Icon';

interface Props {
  title: string;
  icon?: ReactNode;
  /** At the end of the row: the chosen value, or an element of the caller's. */
  extra?: ReactNode;
  arrow?: boolean;
  onPress?: () => void;
  /** The last row of a card has no line below it. */
  last?: boolean;
}

/** A row that leads somewhere or opens a choice. */
export function ListRow({ title, icon, extra, arrow = true, onPress, last = false }: Props) {
  const Row = onPress ? PlainTouchable : View;
  return (
    <Row style={[styles.row, !last && styles.line]} onPress={onPress}>
      {icon}
      <Text style={styles.title}>{title}</Text>
      <View style={styles.extra}>
        {typeof extra === 'string' || typeof extra === 'number' ? (
          <Text style={styles.value} numberOfLines={2}>
            {extra}
          </Text>
        ) : (
          extra
        )}
      </View>
      {arrow && <Icon icon={caretRightIcon} size={16} color={palette.info} />}
    </Row>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    marginLeft: 16,
    paddingRight: 16,
    paddingVertical: 8,
  },
  line: { borderBottomWidth: 1, borderColor: palette.border },
  title: { fontSize: 16, lineHeight: 22 },
  extra: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  value: { flexShrink: 1, fontSize: 14, lineHeight: 20, textAlign: 'right', color: palette.info },
});
