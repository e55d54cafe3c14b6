import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { IconButton } from '@/widgets/buttons/IconButton';
import { xIcon } from '@/widgets/icons/x';
import { BottomSheet } from '@/widgets/popups/BottomSheet';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { GreenButton } from './GreenButton';

export const SheetHead = ({ title, close }: { title: string; close: () => void }) => (
  <View>
    <Text style={CommonStyles.modalTitle}>{title}</Text>
    <IconButton icon={xIcon} color={palette.info} style={styles.close} aria-label="关闭" onPress={close} />
  </View>
);

interface Props {
  visible: boolean;
  title: string;
  close: () => void;
  /** Of "完成", where that does more than to close. */
  done?: Omit<ComponentProps<typeof GreenButton>, 'text'>;
  children: ReactNode;
}

export function FormSheet({ visible, title, close, done = { onPress: close }, children }: Props) {
  return (
    <BottomSheet visible={visible} close={close}>
      <SheetHead title={title} close={close} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      <View style={styles.foot}>
        <GreenButton text="完成" {...done} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  close: { position: 'absolute', top: 8, right: 8 },
  content: { minHeight: 200, paddingHorizontal: 16 },
  foot: { flexDirection: 'row', padding: 16 },
});
