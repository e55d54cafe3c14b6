import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { InvoiceAccount } from '@/shell/api/app/invoice';
import { confirmed, showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { AppActions, dispatch, store } from '@/shell/store';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { InvoiceTypeList, TitleTypeList } from '@/widgets/enums';
import { RoundCheckBox } from '@/widgets/forms/RoundCheckBox';
import { useLoad, useRefreshFlag, useSubmit } from '@/widgets/hooks';
import { SwipeRow } from '@/widgets/lists/SwipeRow';
import { Pending } from '@/widgets/loading/Pending';
import { leave } from '@/widgets/navigation/leave';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { AddressFormStyles } from '../address/AddressFormStyles';
import { DarkBar } from './controls';

/** The user's invoice accounts. For an application, a tap picks one and leads back there. */
export function InvoiceAccountList({ route, navigation }: ScreenProps<'InvoiceAccountList'>) {
  const { id, isSelect } = route.params;
  const { value, ...state } = useLoad(() => api.getInvoiceAccountList(), []);
  useRefreshFlag(state.reload);

  const pick = (account: InvoiceAccount) => {
    dispatch(AppActions.updateSelectInvoice(account));
    leave(navigation);
  };
  const [remove] = useSubmit(async (account: InvoiceAccount) => {
    await api.deleteInvoiceAccount({ id: account.id });
    if (store.getState().app.selectInvoice.id === account.id) dispatch(AppActions.updateSelectInvoice({}));
    showToast({ title: '删除成功', icon: 'success' });
    await state.reload();
  }, '');
  const askToRemove = async (account: InvoiceAccount) => (await confirmed('确认删除吗')) && remove(account);

  const accounts = value ?? [];
  return (
    <View style={CommonStyles.page}>
      <ScrollView contentContainerStyle={styles.list}>
        {accounts.map((account) => (
          <View key={account.id} style={AddressFormStyles.itemWrap}>
            <SwipeRow actions={[{ text: '删除', onPress: () => askToRemove(account) }]}>
              <AccountRow
                account={account}
                check={account.id === Number(id)}
                onPick={String(isSelect) === 'true' ? () => pick(account) : undefined}
              />
            </SwipeRow>
          </View>
        ))}
        {accounts.length === 0 && <Pending {...state} />}
      </ScrollView>
      <DarkBar text="新增开票账号" onPress={() => NavigationService.navigate('InvoiceAccountEdit')} />
    </View>
  );
}

function AccountRow({ account, check, onPick }: { account: InvoiceAccount; check: boolean; onPick?: () => void }) {
  const { id, title, invoiceType, titleType } = account;
  return (
    <View style={styles.row}>
      {onPick && <RoundCheckBox size={24} check={check} aria-label={`选择${title}`} onPress={onPick} />}
      <PlainTouchable style={styles.texts} disabled={!onPick} onPress={onPick}>
        <Text style={styles.title} numberOfLines={2}>
          {title}
        </Text>
        <Text style={styles.kind}>
          {InvoiceTypeList[invoiceType]} | {TitleTypeList[titleType]}
        </Text>
      </PlainTouchable>
      <PlainTouchable
        aria-label={`编辑${title}`}
        onPress={() => NavigationService.navigate('InvoiceAccountEdit', { id })}
      >
        <Text style={styles.edit}>编辑</Text>
      </PlainTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { padding: 12, gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 16 },
  texts: { flex: 1, gap: 4, paddingVertical: 16 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '500' },
  kind: { fontSize: 12, lineHeight: 18, color: palette.textLight },
  edit: { paddingLeft: 8, paddingRight: 16, fontSize: 14, lineHeight: 40, color: palette.info },
});
