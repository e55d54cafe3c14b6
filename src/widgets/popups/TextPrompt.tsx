import { useState } from 'react';
import { StyleSheet, View, type KeyboardTypeOptions } from 'react-native';
import { palette } from '@/shell/palette';
import { Text, TextInput } from '@/shell/text';
import { PillButton } from '../buttons/PillButton';
import { CommonStyles } from '../styles/CommonStyles';
import { BottomSheet } from './BottomSheet';
import { CenterModal } from './CenterModal';

interface Props {
  visible: boolean;
  close: () => void;
  title: string;
  /** The text that every opening starts with. */
  value?: string;
  label?: string;
  placeholder?: string;
  /** More than one makes a text area. */
  lines?: number;
  keyboardType?: KeyboardTypeOptions;
  button?: string;
  color?: string;
  /** At the bottom edge with one wide button, instead of in the middle with "取消" beside it. */
  sheet?: boolean;
  /** Shown instead of "取消". */
  other?: { text: string; onPress: () => void };
  /** Gets the text as typed. The caller closes the prompt, or leaves it open to refuse the text. */
  onSubmit: (text: string) => void;
}

const LINE = 22;

/** Asks for one text. */
export function TextPrompt({
  visible,
  close,
  title,
  value = '',
  label,
  placeholder = '请输入',
  lines = 1,
  keyboardType,
  button = '确定',
  color = palette.primary,
  sheet = false,
  other = { text: '取消', onPress: close },
  onSubmit,
}: Props) {
  const [typed, setTyped] = useState(value);
  const [shown, setShown] = useState(visible);
  if (visible !== shown) {
    setShown(visible);
    if (visible) setTyped(value);
  }

  const submit = () => onSubmit(typed);
  const Frame = sheet ? BottomSheet : CenterModal;
  return (
    <Frame visible={visible} close={close}>
      <Text style={CommonStyles.modalTitle}>{title}</Text>
      <View style={styles.field}>
        {!!label && <Text style={styles.label}>{label}</Text>}
        <TextInput
          style={[styles.input, lines > 1 && styles.area, { height: (lines + 1) * LINE }]}
          aria-label={label ?? title}
          placeholder={placeholder}
          keyboardType={keyboardType}
          multiline={lines > 1}
          value={typed}
          onChangeText={setTyped}
          onSubmitEditing={lines > 1 ? undefined : submit}
          autoFocus
          // A number is replaced, not continued: a "5" typed beside an existing "3" would make 35.
          selectTextOnFocus={keyboardType === 'numeric'}
        />
      </View>
      <View style={styles.buttons}>
        {!sheet && <PillButton {...other} size="large" style={styles.button} />}
        <PillButton text={button} size="large" filled color={color} style={styles.button} onPress={submit} />
      </View>
    </Frame>
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  label: { fontSize: 16 },
  input: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: 12,
    paddingVertical: 0,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: 6,
    fontSize: 16,
    backgroundColor: palette.bgColor,
  },
  area: { paddingVertical: 10, lineHeight: LINE, textAlignVertical: 'top' },
  buttons: { flexDirection: 'row', gap: 12, padding: 16 },
  button: { flex: 1 },
});
