import { StyleSheet, View } from 'react-native';
import type { InvoiceAccount } from '@/shell/api/app/invoice';
import { InvoiceTypeList, TitleTypeList } from '@/widgets/enums';
import { LabelRow } from '@/widgets/lists/LabelRow';
import { registration, titleCaption } from './account';

const optional = [['taxNumber', '单位税号'], ...registration, ['email', '邮箱']] as const;

/** To whom an invoice is made out. */
export const AccountData = ({ account }: { account: Partial<InvoiceAccount> }) => (
  <View style={styles.rows}>
    <LabelRow label="发票类型" value={InvoiceTypeList[account.invoiceType ?? -1]} />
    <LabelRow label="抬头类型" value={TitleTypeList[account.titleType ?? -1]} />
    <LabelRow label={titleCaption(account)} value={account.title} />
    {optional.map(
      ([field, label]) => !!account[field] && <LabelRow key={field} label={label} value={account[field]} />,
    )}
  </View>
);

const styles = StyleSheet.create({ rows: { paddingHorizontal: 16, paddingVertical: 8 } });
