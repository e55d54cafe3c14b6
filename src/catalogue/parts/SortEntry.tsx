import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Image } from '@/platform/Image';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Icon } from '@/widgets/icons/Icon';
import { SortIcons } from '@/widgets/icons/SortIcons';

interface Props {
  label: string;
  selected: boolean;
  selectedColor: string;
  /** Of an entry that sorts both ways. */
  direction?: keyof typeof SortIcons;
  icon?: ComponentProps<typeof Icon>['icon'];
  onPress: () => void;
}

/** One entry of a sort bar; the entries share their row equally. */
export function SortEntry({ label, selected, selectedColor, direction, icon, onPress }: Props) {
  const color = selected ? selectedColor : palette.text;
  return (
    <PlainTouchable style={styles.entry} aria-selected={selected} onPress={onPress}>
      <Text style={[styles.label, { color }]}>{label}</Text>
      {direction && <Image source={SortIcons[direction]} style={styles.direction} />}
      {icon && <Icon icon={icon} size={14} color={color} />}
    </PlainTouchable>
  );
}

const styles = StyleSheet.create({
  entry: { flex: 1, height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  label: { fontSize: 14 },
  direction: { width: 14, height: 14 },
});
