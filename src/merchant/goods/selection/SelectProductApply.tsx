import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { SelectionApply } from '@/shell/api/app/selection';
import { confirmed } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { passes, ValidationPatterns } from '@/widgets/data/validation';
import { ProductApplyEnum } from '@/widgets/enums';
import { FormPage } from '@/widgets/forms/FormPage';
import { fieldTexts, InputCard } from '@/widgets/forms/InputCard';
import { markChanged, useLoad, useSubmit } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { Pending } from '@/widgets/loading/Pending';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { blueButton, look, selectionColors } from './look';

const { PENDING, PASS, REJECT } = ProductApplyEnum;
const { isNormal, mobile } = ValidationPatterns;

const fields = [
  { name: 'shopName', label: '店铺名称', placeholder: '请输入店铺名称' },
  { name: 'company', label: '公司名称', placeholder: '请输入公司名称' },
  { name: 'name', label: '对接人姓名', placeholder: '请输入对接人姓名' },
  { name: 'phone', label: '对接人电话', placeholder: '请输入对接人电话', type: 'number' },
  { name: 'returnAddress', label: '回寄地址', placeholder: '请输入回寄地址' },
] as const;

type Props = ScreenProps<'SelectProductApply'>;

/** The user's current application for the platform's selection, or the form for their first one. */
export function SelectProductApply({ navigation }: Props) {
  const { value, ...state } = useLoad(() => api.getSelectionApplyDetail(), []);
  if (state.loading || state.failed) return <Pending {...state} />;
  return <Application stored={value || {}} navigation={navigation} />;
}

function Application({ stored, navigation }: { stored: Partial<SelectionApply> } & Pick<Props, 'navigation'>) {
  const { id, auditStatus, remark } = stored;
  const [form, setForm] = useState(() => fieldTexts(fields, stored));

  const [file] = useSubmit(async () => {
    const { company, name, phone, returnAddress } = form;
    const sound = passes(
      [company, '公司不能为空'],
      [name, '姓名不能为空'],
      [isNormal.test(name), '请输入正确的姓名'],
      [phone, '手机号不能为空'],
      [mobile.test(phone), '请填写正确的手机号'],
      [returnAddress, '请填写回寄地址'],
      [isNormal.test(returnAddress), '请输入正确的回寄地址'],
    );
    if (!sound) return;
    await api.editSelectionApply({ ...form, id, remark, auditStatus: PENDING });
    const goOn = await confirmed('现在去添加选品吗?', { title: '已提交申请', confirmColor: selectionColors.action });
    markChanged();
    if (goOn) NavigationService.replaceOrNavigate(navigation, 'ProductApplyList');
  }, '');

  return (
    <FormPage contentContainerStyle={look.page}>
      <InputCard fields={fields} form={form} onChange={setForm} />
      {!!remark && (
        <Card>
          <View style={CommonStyles.between}>
            <Text style={look.heading}>审核回复</Text>
            {auditStatus === PASS && <Text style={[styles.verdict, { color: selectionColors.good }]}>已通过</Text>}
            {auditStatus === REJECT && <Text style={[styles.verdict, { color: selectionColors.bad }]}>已拒绝</Text>}
          </View>
          <Text style={styles.remark}>{remark}</Text>
        </Card>
      )}
      {auditStatus === PENDING && (
        <View style={[CommonStyles.button, look.button, styles.waiting]}>
          <Text style={CommonStyles.buttonText}>资料已提交，正在审核中...</Text>
        </View>
      )}
      {auditStatus !== PENDING && auditStatus !== PASS && (
        <GradientButton
          {...blueButton}
          text={auditStatus === REJECT ? '重新提交申请' : '提交申请'}
          style={look.button}
          onPress={file}
        />
      )}
      {!!id && (
        <GradientButton
          {...blueButton}
          text="发布商品"
          style={look.button}
          onPress={() => NavigationService.navigate('ProductApplyList', { id })}
        />
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  verdict: { fontSize: 14 },
  remark: { marginTop: 12, fontSize: 14, lineHeight: 20, fontWeight: 'bold' },
  waiting: { backgroundColor: '#c2c3c2' },
});
