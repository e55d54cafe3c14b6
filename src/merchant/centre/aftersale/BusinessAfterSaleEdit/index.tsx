import { StyleSheet, View } from 'react-native';
import type { AfterSaleRecord } from '@/shell/api/app/afterPurchase';
import { colors } from '@/shell/colors';
import { confirmed, showAlert, showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { useTapShield } from '@/shell/TapShield';
import { Text, TextInput } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { FormPage } from '@/widgets/forms/FormPage';
import { InputRow } from '@/widgets/forms/InputRow';
import { markChanged, useSubmit } from '@/widgets/hooks';
import { useDraft } from '@/widgets/hooks/useDraft';
import { Card } from '@/widgets/layout/Card';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { ListRow } from '@/widgets/lists/ListRow';
import { Pending } from '@/widgets/loading/Pending';
import { CourierPicker } from '@/widgets/pickers/CourierPicker';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { useAfterSale } from '../useAfterSale';
import { emptyForm, nextStep, reject, type Decide, type Decision, type DecisionForm } from './decisions';

/** The shop decides on a request. The screen stays, and follows the request from step to step. */
export function BusinessAfterSaleEdit({ route }: ScreenProps<'BusinessAfterSaleEdit'>) {
  const { value, ...state } = useAfterSale(route.params.id);
  if (!value?.afterSale) return <Pending {...state} emptyText="暂无售后信息" />;
  return <Handling key={value.afterSale.id} request={value.afterSale} reload={state.reload} />;
}

function Handling({ request, reload }: { request: AfterSaleRecord; reload: () => Promise<void> }) {
  const [form, edit] = useDraft(emptyForm);
  const field = (name: keyof DecisionForm) => ({
    value: form[name],
    onChange: (text: string) => edit({ [name]: text }),
  });
  const remark = field('dealRemark');
  const { text, decide, asks } = nextStep(request);

  const [carryOut, sending] = useSubmit(async (send: Decision['send']) => {
    await send().finally(() => {
      // Also after a refusal: the buyer may have been quicker.
      markChanged();
      return reload();
    });
    showToast({ title: '操作成功', icon: 'success' });
  }, '');
  // The next step's button takes the place of the one that was tapped.
  useTapShield(sending);
  const [choose] = useSubmit(async (chosen: Decide) => {
    const { fault, question, send } = chosen(request, form);
    if (fault) showAlert('提示', fault);
    else if (!question || (await confirmed(question, { title: '提示' }))) await carryOut(send);
  });

  return (
    <View style={CommonStyles.page}>
      <FormPage>
        {asks === 'parcel' && (
          <Card style={styles.rows}>
            <CourierPicker {...field('deliveryLogisticsCompany')}>
              {(name) => <ListRow title="换货快递公司名称" extra={name ?? '请选择快递公司'} />}
            </CourierPicker>
            <InputRow
              last
              label="换货快递单号"
              placeholder="请输入快递单号"
              style={styles.input}
              {...field('deliveryLogisticsNumber')}
            />
          </Card>
        )}
        {asks === 'amount' && (
          <Card style={styles.rows}>
            <InputRow
              last
              type="digit"
              label="调整退款金额"
              placeholder="输入金额（元）"
              style={styles.input}
              {...field('refundAmount')}
            />
          </Card>
        )}
        <Card>
          <View style={CommonStyles.between}>
            <Text style={styles.title}>处理理由</Text>
            <Text style={CommonStyles.inactive}>同意时非必填，拒绝时必填</Text>
          </View>
          <TextInput
            multiline
            aria-label="处理理由"
            placeholder="请输入处理理由"
            style={styles.area}
            value={remark.value}
            onChangeText={remark.onChange}
          />
        </Card>
      </FormPage>
      <FooterBar line>
        {!request.deliveryLogisticsNumber && (
          <PillButton size="large" text="拒绝退款" style={styles.reject} onPress={() => choose(reject)} />
        )}
        <PillButton
          filled
          size="large"
          color={colors.office}
          text={text}
          disabled={!decide}
          style={styles.accept}
          onPress={() => decide && choose(decide)}
        />
      </FooterBar>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { padding: 0 },
  input: { textAlign: 'right' },
  title: { fontSize: 16, lineHeight: 22 },
  area: {
    height: 250,
    marginTop: 12,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: palette.textLighter,
    borderRadius: 6,
    fontSize: 14,
    lineHeight: 22,
    textAlignVertical: 'top',
  },
  reject: { flex: 2 },
  accept: { flex: 3 },
});
