import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { BottomSheet } from '@/widgets/popups/BottomSheet';

interface Props {
  visible: boolean;
  close: () => void;
  title?: string;
  /** Unlike those of `chooseAction` they leave the sheet open: the caller closes it when they have led somewhere. */
  options: { text: string; onPress: () => void }[];
}

export function OptionSheet({ visible, close, title, options }: Props) {
  const button = (text: string, onPress: () => void) => (
    <PlainTouchable key={text} style={styles.option} onPress={onPress}>
      <Text style={styles.text}>{text}</Text>
    </PlainTouchable>
  );
  return (
    <BottomSheet visible={visible} close={close} swipeAnywhere>
      {!!title && (
        <Text style={styles.title} numberOfLines={2}>
          {title}
        </Text>
      )}
      {options.map(({ text, onPress }) => button(text, onPress))}
      <View style={styles.gap} />
      {button('取消', close)}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { margin: 20, fontSize: 14, lineHeight: 20, textAlign: 'center', color: palette.textLight },
  option: {
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderColor: palette.bgColor,
  },
  text: { fontSize: 16 },
  gap: { height: 8, backgroundColor: palette.bgColor },
});
