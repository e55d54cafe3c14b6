import { StyleSheet } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { Icon } from '../icons/Icon';
import { magnifyingGlassIcon } from '../icons/magnifying-glass';
import { ControlStyles } from '../styles/ControlStyles';

interface Props {
  placeholder: string;
  /** The keyword of the displayed search. */
  value?: string;
  onPress: () => void;
}

/** Looks like a search field, but leads to the search screen: nothing is typed here. */
export function SearchEntry({ placeholder, value, onPress }: Props) {
  return (
    <PlainTouchable style={look.wrapper} aria-label={value ? `搜索 ${value}` : placeholder.trim()} onPress={onPress}>
      <Icon icon={magnifyingGlassIcon} size={18} color={palette.info} />
      <Text style={[styles.text, !value && styles.placeholder]} numberOfLines={1}>
        {value || placeholder}
      </Text>
    </PlainTouchable>
  );
}

const look = ControlStyles.searchPageBarStyle5;
const styles = StyleSheet.create({
  text: { flex: 1, paddingHorizontal: 8, fontSize: 16, lineHeight: 22 },
  placeholder: { color: '#929395' },
});
