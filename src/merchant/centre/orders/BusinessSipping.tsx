import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import type { Id } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import { art } from '@/shell/config';
import { showAlert } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text, TextInput } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { failedCheck, ValidationPatterns } from '@/widgets/data/validation';
import { FormPage } from '@/widgets/forms/FormPage';
import { markRefused, useSubmit } from '@/widgets/hooks';
import { caretDownIcon } from '@/widgets/icons/caret-down';
import { Icon } from '@/widgets/icons/Icon';
import { Card } from '@/widgets/layout/Card';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { leaveSaved } from '@/widgets/navigation/leave';
import { CourierPicker } from '@/widgets/pickers/CourierPicker';
import { CommonStyles } from '@/widgets/styles/CommonStyles';

type Props = ScreenProps<'BusinessSipping'>;

/** Ships an order: the courier and the waybill. */
export function BusinessSipping({ route, navigation }: Props) {
  const { id } = route.params;
  useEffect(() => {
    if (!id) navigation.goBack();
  }, [id, navigation]);
  return id ? <ShipForm key={id} id={id} navigation={navigation} /> : null;
}

function ShipForm({ id, navigation }: Pick<Props, 'navigation'> & { id: Id }) {
  const [logisticsCompany, setCompany] = useState('');
  const [logisticsNumber, setNumber] = useState('');
  const [submit] = useSubmit(async () => {
    const fault = failedCheck([
      [logisticsCompany, '请选择快递公司'],
      [logisticsNumber, '请输入快递单号'],
      [ValidationPatterns.isNumAlpha.test(logisticsNumber), '请填写正确的单号'],
    ]);
    if (fault) return showAlert(fault);
    await api.mEditOrderLogistics({ id, logisticsCompany, logisticsNumber }).catch(markRefused);
    leaveSaved(navigation, '发货成功');
  }, '');

  return (
    <View style={CommonStyles.page}>
      <FormPage>
        <View style={styles.tip}>
          <Image source={art('attention')} style={styles.tipIcon} />
          <Text style={styles.tipText}>请填写准确的物流信息</Text>
        </View>
        <Card tight style={styles.card}>
          <CourierPicker value={logisticsCompany} onChange={setCompany}>
            {(name) => (
              <View style={styles.row}>
                <Text style={styles.text}>请选择发货快递：</Text>
                <View style={[styles.box, CommonStyles.between]}>
                  <Text style={[styles.text, !name && styles.unset]} numberOfLines={1}>
                    {name ?? '请选择快递公司'}
                  </Text>
                  <Icon icon={caretDownIcon} size={14} color={palette.textLight} />
                </View>
              </View>
            )}
          </CourierPicker>
          <View style={styles.row}>
            <Text style={styles.text}>请输入快递单号：</Text>
            <TextInput
              aria-label="快递单号"
              placeholder="请输入快递单号"
              autoCapitalize="characters"
              autoCorrect={false}
              style={[styles.box, styles.text]}
              value={logisticsNumber}
              onChangeText={setNumber}
            />
          </View>
        </Card>
      </FormPage>
      <FooterBar line>
        <PlainTouchable aria-label="确认发货" style={styles.submit} onPress={submit}>
          <Text style={styles.note}>确认发货后将提醒买家发货，平台严禁虚假发货</Text>
          <View style={[CommonStyles.button, styles.button]}>
            <Text style={CommonStyles.buttonText}>确认发货</Text>
          </View>
        </PlainTouchable>
      </FooterBar>
    </View>
  );
}

const styles = StyleSheet.create({
  tip: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12, backgroundColor: palette.bgContent },
  tipIcon: { width: 16, height: 16 },
  tipText: { fontSize: 12, lineHeight: 16, color: '#777777' },
  card: { paddingVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 8 },
  text: { fontSize: 14 },
  unset: { color: '#cccccc' },
  box: {
    flex: 1,
    minWidth: 0,
    height: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.outline,
    borderRadius: 6,
  },
  submit: { flex: 1, gap: 8 },
  note: { fontSize: 12, lineHeight: 18, textAlign: 'center', color: palette.textLight },
  button: { backgroundColor: '#00C781' },
});
