import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { caretRightIcon } from '../icons/caret-right';
import { Icon } from '../icons/Icon';

interface Props {
  title: string;
  /** Text of the link at the right. */
  link?: string;
  onPress?: () => void;
  /** A grey remark at the right. */
  note?: string;
}

export function SectionTitle({ title, link, onPress, note }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.bar} />
      <Text role="heading" style={styles.title} numberOfLines={1}>
        {title}
      </Text>
      {!!note && <Text style={styles.linkText}>{note}</Text>}
      {!!link && (
        <PlainTouchable style={styles.link} onPress={onPress}>
          <Text style={styles.linkText}>{link}</Text>
          <Icon icon={caretRightIcon} size={12} color={palette.textLight} />
        </PlainTouchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 40 },
  bar: { width: 3, height: 14, marginRight: 8, borderRadius: 2, backgroundColor: palette.primaryText },
  title: { flex: 1, fontSize: 16, fontWeight: '600' },
  link: { flexDirection: 'row', alignItems: 'center', height: 40, paddingLeft: 16, gap: 4 },
  linkText: { fontSize: 12, color: palette.textLight },
});
