import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { InvoiceApplication } from '@/shell/api/app/invoice';
import { showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { AppActions, dispatch, useStore } from '@/shell/store';
import { Text } from '@/shell/text';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { useLoad, useSubmit } from '@/widgets/hooks';
import { ListRow } from '@/widgets/lists/ListRow';
import { Pending } from '@/widgets/loading/Pending';
import { tellAndLeave } from '@/widgets/navigation/leave';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { AddressFormStyles } from '../address/AddressFormStyles';
import { AccountData } from './AccountData';
import { DarkBar, PickerRow } from './controls';
import { useInvoiceFile } from './useInvoiceFile';

type Props = ScreenProps<'InvoiceApply'>;

const contents = ['商品明细', '商品类别'];
const PROMPT = '请选择开票账号';

/** Asks for the invoice of an order, and shows what has become of that. */
export function InvoiceApply(props: Props) {
  const { orderId } = props.route.params;
  const { value, ...state } = useLoad(
    async () => (orderId ? { orderId, ...(await api.getInvoiceApplyDetail({ orderId })) } : undefined),
    [orderId],
  );
  const stored = value?.invoiceAccount;
  useEffect(() => {
    if (stored) dispatch(AppActions.updateSelectInvoice(stored));
  }, [stored]);
  // The next application starts without an account.
  // oxlint-disable-next-line react/exhaustive-deps -- also when this screen is given another order
  useEffect(() => () => dispatch(AppActions.updateSelectInvoice({})), [orderId]);

  // An empty form would send a second application.
  if (!value) return <Pending {...state} emptyText="暂无订单信息" />;
  return <ApplicationForm key={value.orderId} {...props} application={value.invoiceApply ?? undefined} />;
}

function ApplicationForm({ route, navigation, application }: Props & { application?: InvoiceApplication }) {
  const { orderId, tradeNo = application?.tradeNo } = route.params;
  const account = useStore((state) => state.app.selectInvoice);
  const [contentType, setContentType] = useState(application?.contentType ?? 0);
  const { openFile, previewer } = useInvoiceFile();

  const chooseAccount = () => NavigationService.navigate('InvoiceAccountList', { id: account.id, isSelect: true });
  const [submit] = useSubmit(async () => {
    if (!account.id) return showToast({ title: PROMPT, icon: 'fail' });
    await api.editInvoiceApply({
      id: application?.id ?? null,
      orderId,
      contentType,
      tradeNo,
      invoiceAccountId: account.id,
    });
    tellAndLeave(navigation, '开票申请提交成功，请等待客服处理');
  }, '');

  return (
    <View style={CommonStyles.page}>
      {!!application?.id && (
        <View style={[CommonStyles.between, styles.notice]}>
          <Text style={styles.status}>{application.status ? '已处理' : '待处理'}</Text>
          {!!application.fileUrl && (
            <PlainTouchable onPress={() => openFile(application.fileUrl)}>
              <Text style={[styles.status, styles.link]}>查看发票文件</Text>
            </PlainTouchable>
          )}
        </View>
      )}
      <ScrollView contentContainerStyle={styles.page}>
        <View style={AddressFormStyles.itemWrap}>
          <ListRow title="订单编号" extra={tradeNo} arrow={false} />
          <PickerRow title="发票内容" labels={contents} value={contentType} onChange={setContentType} />
          <ListRow last title="开票账号" extra={account.id ? account.title : PROMPT} onPress={chooseAccount} />
        </View>
        <Text style={styles.heading}>开票信息</Text>
        <View style={AddressFormStyles.itemWrap}>
          {account.id ? <AccountData account={account} /> : <ListRow last title={PROMPT} onPress={chooseAccount} />}
        </View>
      </ScrollView>
      {!application?.status && <DarkBar text={application?.id ? '修改' : '确定'} onPress={submit} />}
      {previewer}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { paddingHorizontal: 28, backgroundColor: '#FFF1F0' },
  status: { fontSize: 14, lineHeight: 40, color: palette.primaryText },
  link: { textDecorationLine: 'underline' },
  page: { padding: 12, gap: 12 },
  heading: { marginTop: 4, marginLeft: 16, fontSize: 14, lineHeight: 20, fontWeight: '600' },
});
