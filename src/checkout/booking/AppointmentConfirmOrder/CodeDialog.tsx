import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import { colors } from '@/shell/colors';
import { showAlert } from '@/shell/dialogs';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { orderCode } from '@/widgets/data';
import { ValidationPatterns } from '@/widgets/data/validation';
import { InputRow } from '@/widgets/forms/InputRow';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { CenterModal } from '@/widgets/popups/CenterModal';
import { QrCode } from '@/widgets/sharing/QrCode';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

/** Shows the code of a paid booking, and asks whom the shop may call. Only its button closes it. */
export const CodeDialog = ({ orderId, onDone }: { orderId?: number; onDone: () => void }) => (
  <CenterModal visible={!!orderId} style={styles.dialog}>
    {!!orderId && <Content orderId={orderId} onDone={onDone} />}
  </CenterModal>
);

function Content({ orderId, onDone }: { orderId: number; onDone: () => void }) {
  const hashId = useLoad(() => api.getOrderDetail({ orderId }), [orderId]).value?.hashId;
  const [name, setName] = useState('');
  const [phone, setPhone] = useState('');
  const [submit] = useSubmit(async () => {
    const contact = { name: name.trim(), phone: phone.trim() };
    if (contact.phone && !ValidationPatterns.mobile.test(contact.phone)) return showAlert('电话格式不正确');
    if (contact.name || contact.phone) await api.updateOrderNameAndPhone({ ...contact, id: orderId });
    onDone();
  }, '');
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <Text role="heading" style={CommonStyles.modalTitle}>
        预约二维码
      </Text>
      <View style={styles.code}>{!!hashId && <QrCode value={orderCode(hashId)} size={200} />}</View>
      <View style={styles.dashes} />
      <Text style={styles.title}>完善预约信息</Text>
      <Text style={styles.hint}>方便商家将服务信息及时通知到您</Text>
      <InputRow label="姓名" placeholder="姓名" value={name} onChange={setName} />
      <InputRow label="手机号" placeholder="手机号" type="phone" value={phone} onChange={setPhone} last />
      <GradientButton text="确定" style={styles.button} onPress={submit} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  dialog: { maxHeight: '90%', borderRadius: 10 },
  code: { height: 200, alignItems: 'center' },
  // Phones dash only a border that goes all round.
  dashes: { margin: 16, marginTop: 24, borderWidth: 0.5, borderStyle: 'dashed', borderColor: colors.outline },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '600', textAlign: 'center' },
  hint: { marginVertical: 4, textAlign: 'center', color: palette.textLight },
  button: { margin: 16, marginTop: 8 },
});
