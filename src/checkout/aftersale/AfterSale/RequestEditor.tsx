import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import { showToast } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { PillButton } from '@/widgets/buttons/PillButton';
import { FormPage } from '@/widgets/forms/FormPage';
import { markChanged, markRefused, useSubmit } from '@/widgets/hooks';
import { useDraft } from '@/widgets/hooks/useDraft';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import type { Subject } from '../afterSaleActions';
import { faultOf, freshForm, requestOf } from '../request';
import { RequestCards } from './RequestCards';

/** The way back from the list must pass neither the sent form nor the choice that led to it. */
function leaveForList() {
  NavigationService.goBack();
  if (NavigationService.current() === 'AfterSaleSelect') NavigationService.goBack();
  NavigationService.navigate('AfterSaleList');
}

/** A new request, or with a `record` the one that takes its place. */
export function RequestEditor({ type, record, line, address }: Subject & { type: number }) {
  const navigation = useNavigation();
  const [form, edit] = useDraft(() => freshForm(type, line, record));

  const [submit] = useSubmit(async () => {
    const fault = faultOf(form, line);
    if (fault) return showToast({ title: fault, icon: 'fail' });
    await api.editAfterSale({ id: record?.id, ...requestOf(form, line) }).catch(markRefused);
    showToast({ title: '提交成功', icon: 'success' });
    markChanged();
    if (navigation.isFocused()) leaveForList();
  }, '');

  return (
    <View style={CommonStyles.page}>
      <FormPage contentContainerStyle={styles.page}>
        <RequestCards form={form} line={line} address={address} edit={edit} />
      </FormPage>
      <FooterBar line>
        <PillButton filled size="large" text="提交" style={styles.button} onPress={submit} />
      </FooterBar>
    </View>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: 12 }, button: { flex: 1 } });
