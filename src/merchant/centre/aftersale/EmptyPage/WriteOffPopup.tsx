import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlert } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { useSubmit } from '@/widgets/hooks';
import { CenterModal } from '@/widgets/popups/CenterModal';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

export const toHome = () => NavigationService.navigate('Home');

interface Props {
  title?: string;
  /** Shown left of the status. */
  subject?: string;
  used: boolean;
  writeOff: () => Promise<void>;
  children: ReactNode;
}

/** Asks whether to write off what a code stands for. Both answers end on the home tab. */
export function WriteOffPopup({ title, subject, used, writeOff, children }: Props) {
  const navigation = useNavigation();
  const [confirm] = useSubmit(async () => {
    if (used) return showAlert('此商品已核销，请不要重复核销');
    await writeOff();
    if (navigation.isFocused()) toHome();
    showAlert('核销成功');
  }, '');
  return (
    <CenterModal visible close={toHome} style={styles.box}>
      <View style={styles.body}>
        <Text style={styles.title} numberOfLines={2}>
          {title}
        </Text>
        <View style={CommonStyles.between}>
          <Text style={styles.subject} numberOfLines={1}>
            {subject}
          </Text>
          <Text style={[styles.status, used && CommonStyles.inactive]}>{used ? '已核销' : '未核销'}</Text>
        </View>
        {children}
      </View>
      <View style={CommonStyles.modalBtnWrap}>
        <PlainTouchable style={styles.button} onPress={toHome}>
          <Text style={styles.buttonText}>取消</Text>
        </PlainTouchable>
        <PlainTouchable style={[styles.button, styles.second]} onPress={confirm}>
          <Text style={[styles.buttonText, CommonStyles.primaryColor]}>确认核销</Text>
        </PlainTouchable>
      </View>
    </CenterModal>
  );
}

const styles = StyleSheet.create({
  box: { width: '84%', maxHeight: '90%', borderRadius: 10 },
  body: { gap: 12, padding: 16 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: '600', textAlign: 'center' },
  subject: { width: 200, flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '500' },
  status: { fontSize: 14, lineHeight: 20, color: palette.primary },
  button: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
  second: { borderLeftWidth: 1, borderColor: palette.border },
  buttonText: { fontSize: 16 },
});
