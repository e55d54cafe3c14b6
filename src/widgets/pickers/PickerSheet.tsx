import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '../buttons/PlainTouchable';
import { BottomSheet } from '../popups/BottomSheet';

interface Props {
  visible: boolean;
  title: string;
  close: () => void;
  onDone: () => void;
  /** The choice counts as it is turned, so there is nothing to cancel. */
  live?: boolean;
  children: ReactNode;
}

/** The sheet around the wheels of every picker. */
export function PickerSheet({ visible, title, close, onDone, live = false, children }: Props) {
  return (
    <BottomSheet visible={visible} close={close}>
      <View style={styles.head}>
        <View style={styles.side}>
          {!live && (
            <PlainTouchable style={styles.button} onPress={close}>
              <Text style={styles.cancel}>取消</Text>
            </PlainTouchable>
          )}
        </View>
        <Text style={styles.title} numberOfLines={1}>
          {title}
        </Text>
        <PlainTouchable style={styles.button} onPress={onDone}>
          <Text style={styles.done}>确定</Text>
        </PlainTouchable>
      </View>
      {children}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', height: 52, borderBottomWidth: 1, borderColor: palette.border },
  side: { minWidth: 64 },
  button: { height: 52, paddingHorizontal: 16, justifyContent: 'center' },
  title: { flex: 1, fontSize: 16, fontWeight: '600', textAlign: 'center' },
  cancel: { fontSize: 16, color: palette.info },
  done: { fontSize: 16, color: palette.primaryText },
});
