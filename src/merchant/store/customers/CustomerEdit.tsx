import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { CustomerRemark } from '@/shell/api/app/staff';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { GradientButton } from '@/widgets/buttons/GradientButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { withPresent } from '@/widgets/data/records';
import { rememberTry } from '@/widgets/data/rememberTry';
import { passes, ValidationPatterns } from '@/widgets/data/validation';
import { ClassificationList } from '@/widgets/enums';
import { FormPage } from '@/widgets/forms/FormPage';
import { fieldTexts, InputCard, LABEL_WIDTH } from '@/widgets/forms/InputCard';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { useDraft } from '@/widgets/hooks/useDraft';
import { Pending } from '@/widgets/loading/Pending';
import { leaveSaved } from '@/widgets/navigation/leave';

const { isNormal, mobile, num } = ValidationPatterns;

const fields = [
  { name: 'name', label: '姓名：', placeholder: '请输入姓名' },
  { name: 'phone', label: '手机号：', placeholder: '收货人手机号', type: 'number' },
  { name: 'consumptionAmount', label: '消费金额：', placeholder: '请输入消费金额', type: 'number' },
  { name: 'yearConsumptionAmount', label: '年消费金额：', placeholder: '请输入年消费金额', type: 'number' },
  { name: 'monthConsumptionAmount', label: '月消费金额：', placeholder: '请输入月消费金额', type: 'number' },
] as const;

const isAmount = (text: string, what: string) =>
  passes([text, `${what}不能为空`], [num.test(text), `请输入正确的${what}`]);

type Props = ScreenProps<'CustomerEdit'>;

/** One entry of the shop's customer book. Without `id`, a new one. */
export function CustomerEdit({ route: { params }, navigation }: Props) {
  const id = params?.id;
  const { value, ...state } = useLoad<Partial<CustomerRemark> | null>(
    async () => (id ? api.getCustomerRemarkDetail({ id }) : {}),
    [id],
  );
  // A blank form in the place of a stored customer would make a second one.
  if (!value) return <Pending {...state} />;
  return <CustomerForm key={value.id} stored={value} navigation={navigation} />;
}

const entered = (stored: Partial<CustomerRemark>) => ({
  ...fieldTexts(fields, stored),
  type: Number(stored.type) || 0,
});

function CustomerForm({ stored, navigation }: { stored: Partial<CustomerRemark> } & Pick<Props, 'navigation'>) {
  const { id } = stored;
  const [form, edit] = useDraft(() => entered(stored));
  const known = useRef([form]);

  const [save] = useSubmit(async () => {
    const { name, phone } = form;
    const sound =
      passes(
        [name, '姓名不能为空'],
        [isNormal.test(name), '请输入正确的姓名'],
        [phone, '手机号不能为空'],
        [mobile.test(phone), '请填写正确的手机号'],
      ) &&
      isAmount(form.consumptionAmount, '消费金额') &&
      isAmount(form.yearConsumptionAmount, '年消费金额') &&
      isAmount(form.monthConsumptionAmount, '月消费金额');
    if (!sound) return;
    const present = (id && (await api.getCustomerRemarkDetail({ id }))) || stored;
    const sent = withPresent(form, known.current, entered(present));
    await api.editCustomerRemark({ ...sent, id }).catch(rememberTry(known.current, form));
    leaveSaved(navigation);
  }, '');

  return (
    <FormPage>
      <InputCard fields={fields} form={form} onChange={edit}>
        <View role="radiogroup" aria-label="分类" style={styles.classes}>
          <Text style={styles.label}>分类：</Text>
          {ClassificationList.map((label, index) => (
            <PlainTouchable
              key={label}
              role="radio"
              aria-checked={index === form.type}
              style={styles.radio}
              onPress={() => edit({ type: index })}
            >
              <View style={[styles.ring, index === form.type && styles.on]} />
              <Text style={styles.radioText}>{label}</Text>
            </PlainTouchable>
          ))}
        </View>
      </InputCard>
      <GradientButton text="保存" style={styles.save} onPress={save} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  classes: {
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: 16,
    paddingRight: 8,
    borderBottomWidth: 1,
    borderColor: palette.border,
  },
  label: { width: LABEL_WIDTH, flexShrink: 1, fontSize: 16 },
  radio: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 4, minWidth: 45, height: 52 },
  ring: { width: 16, height: 16, borderWidth: 1, borderColor: '#C0C4CC', borderRadius: 8 },
  on: { borderWidth: 5, borderColor: palette.primary },
  radioText: { fontSize: 14 },
  save: { height: 44, marginHorizontal: 12, marginVertical: 24, borderRadius: 22 },
});
