import type { Ref } from 'react';
import { StyleSheet, View, type StyleProp, type TextInputProps, type ViewStyle } from 'react-native';
import { palette } from '@/shell/palette';
import { Text, TextInput } from '@/shell/text';
import { IconButton } from '../buttons/IconButton';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { Icon } from '../icons/Icon';
import { magnifyingGlassIcon } from '../icons/magnifying-glass';
import { xCircleFillIcon } from '../icons/x-circle-fill';
import { ControlStyles } from '../styles/ControlStyles';

interface Props extends Pick<TextInputProps, 'autoFocus' | 'onFocus'> {
  value: string;
  onChange: (text: string) => void;
  onSubmit: (text: string) => void;
  /** Shows "取消" beside the field. */
  onCancel?: () => void;
  placeholder: string;
  /** A white field, for a grey page. */
  light?: boolean;
  /** Of the whole row, which has margins of its own. */
  style?: StyleProp<ViewStyle>;
  /** The text field, for moving the keyboard to it. */
  ref?: Ref<{ focus: () => void }>;
}

/** The search field at the top of a list or page. */
export function SearchBox({ value, onChange, onSubmit, onCancel, placeholder, light = false, style, ...input }: Props) {
  const look = light ? ControlStyles.searchBarStyle : ControlStyles.searchPageBarStyle2;
  return (
    <View style={[styles.row, style]}>
      <View style={look.wrapper}>
        <Icon icon={magnifyingGlassIcon} size={18} color={palette.info} />
        <TextInput
          {...input}
          role="searchbox"
          aria-label={placeholder}
          style={look.input}
          value={value}
          onChangeText={onChange}
          onSubmitEditing={() => onSubmit(value)}
          placeholder={placeholder}
          placeholderTextColor="#929395"
          returnKeyType="search"
        />
        {value !== '' && (
          <IconButton icon={xCircleFillIcon} size={18} color="#c8c9cc" aria-label="清空" onPress={() => onChange('')} />
        )}
      </View>
      {onCancel && (
        <PlainTouchable style={styles.cancel} onPress={onCancel}>
          <Text style={look.cancelText}>取消</Text>
        </PlainTouchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, paddingVertical: 8 },
  cancel: { height: 40, paddingLeft: 12, justifyContent: 'center' },
});
