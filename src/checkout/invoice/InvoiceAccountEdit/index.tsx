import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { InvoiceAccount } from '@/shell/api/app/invoice';
import { showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { AppActions, dispatch, store } from '@/shell/store';
import { Text } from '@/shell/text';
import { InvoiceTypeList, TitleTypeList } from '@/widgets/enums';
import { FormPage } from '@/widgets/forms/FormPage';
import { InputRow } from '@/widgets/forms/InputRow';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { useDraft } from '@/widgets/hooks/useDraft';
import { Pending } from '@/widgets/loading/Pending';
import { leaveSaved } from '@/widgets/navigation/leave';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { AddressFormStyles } from '../../address/AddressFormStyles';
import { faultOf, isOrganisation, isSpecialVat, registration, titleCaption } from '../account';
import { DarkBar, PickerRow } from '../controls';
import { ConsentRow } from './ConsentRow';

type Props = ScreenProps<'InvoiceAccountEdit'>;
type Form = Omit<InvoiceAccount, 'id'> & { id?: number };
type TextField = Exclude<keyof Form, 'id' | 'invoiceType' | 'titleType'>;

const blank: Form = { invoiceType: 0, titleType: 0, title: '' };

/** Creates an invoice account, or changes the one with the `id`. */
export function InvoiceAccountEdit({ route, navigation }: Props) {
  const { id } = route.params;
  const { value, ...state } = useLoad<Form | null>(
    async () => (id ? api.getInvoiceAccountDetail({ id }) : blank),
    [id],
  );
  // An empty form would save the account as another one.
  if (!value) return <Pending {...state} emptyText="暂无开票账号" />;
  return <AccountForm key={value.id} stored={value} navigation={navigation} />;
}

function AccountForm({ stored, navigation }: Pick<Props, 'navigation'> & { stored: Form }) {
  const [form, edit] = useDraft({ ...blank, ...stored });
  const [consent, setConsent] = useState(false);
  const input = (field: TextField) => ({
    clearable: true,
    value: form[field] ?? '',
    onChange: (text: string) => edit({ [field]: text }),
  });

  const [save] = useSubmit(async () => {
    const fault = faultOf(form, consent);
    if (fault) return showToast({ title: fault, icon: 'fail' });
    await api.editInvoiceAccount(form);
    // An open application must show what its invoice will say.
    if (form.id && store.getState().app.selectInvoice.id === form.id) dispatch(AppActions.updateSelectInvoice(form));
    leaveSaved(navigation);
  }, '');

  const [organisation, special] = [isOrganisation(form), isSpecialVat(form)];
  return (
    <View style={CommonStyles.page}>
      <FormPage contentContainerStyle={styles.page}>
        <Text style={[AddressFormStyles.itemWrap, styles.note]}>
          电子发票最快5分钟开好，根据国家相关法律规定，电子发票的法律效力、用途与纸质发票一致
        </Text>
        <View style={AddressFormStyles.itemWrap}>
          <PickerRow
            title="抬头类型"
            labels={TitleTypeList}
            value={form.titleType}
            onChange={(titleType) => edit({ titleType })}
          />
          <PickerRow
            title="发票类型"
            labels={InvoiceTypeList}
            value={form.invoiceType}
            onChange={(invoiceType) => edit({ invoiceType })}
          />
          <InputRow label={titleCaption(form)} last={!organisation} {...input('title')} />
          {organisation && (
            <>
              <InputRow label="单位税号" placeholder="请输入单位税号" {...input('taxNumber')} />
              {registration.map(([field, label]) => (
                <InputRow
                  key={field}
                  label={label}
                  placeholder={special ? '（必填）' : '（非必填）'}
                  last={field === 'bankAccount' && !special}
                  {...input(field)}
                />
              ))}
              {special && <ConsentRow given={consent} onChange={setConsent} />}
            </>
          )}
        </View>
      </FormPage>
      <DarkBar text={form.id ? '修改' : '确定'} onPress={save} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: 12, gap: 12 },
  note: { paddingHorizontal: 16, paddingVertical: 12, fontSize: 12, lineHeight: 18, color: palette.info },
});
