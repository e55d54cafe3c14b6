import { ImageBackground, ScrollView, StyleSheet, View } from 'react-native';
import { api } from '@/shell/api';
import type { AfterSaleRecord } from '@/shell/api/app/afterPurchase';
import { colors } from '@/shell/colors';
import { picture } from '@/shell/config';
import { confirmed, showToast } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { AfterSaleStatusEnum, AfterSaleStatusList } from '@/widgets/enums';
import { PriceLabel } from '@/widgets/goods/PriceLabel';
import { markChanged, useSubmit } from '@/widgets/hooks';
import { clockIcon } from '@/widgets/icons/clock';
import { Icon } from '@/widgets/icons/Icon';
import { Card } from '@/widgets/layout/Card';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import type { Bought } from '../../parts/handedLine';
import { openReturnForm } from '../afterSaleActions';
import { refundedOf, statusTime, storedForm } from '../request';
import { RequestCards } from './RequestCards';

const { PROCESSING, CONFIRM } = AfterSaleStatusEnum;

const warning = '确定取消售后吗？取消后不可以再次发起售后，如果还有售后需求，请联系客服处理。';

interface Props extends Bought {
  record: AfterSaleRecord;
  reload: () => Promise<void>;
}

export function StoredRequest({ record, line, address, reload }: Props) {
  const { id, status } = record;
  const refunded = refundedOf(record);
  const [cancel] = useSubmit(async () => {
    await api.cancelAfterSale({ id }).finally(() => {
      // Also after a refusal: the shop may have been quicker.
      markChanged();
      return reload();
    });
    showToast({ title: '取消成功', icon: 'success' });
  }, '');
  const askToCancel = async () => (await confirmed(warning)) && cancel();
  // Pushed: another line's choice may be earlier in the stack, and going back to it would close this page.
  const modify = () => NavigationService.push('AfterSaleSelect', { id });

  return (
    <View style={CommonStyles.page}>
      <ScrollView contentContainerStyle={styles.page}>
        <ImageBackground source={{ uri: picture('resource/v2/order-status.png') }} style={styles.head}>
          <View style={styles.statusRow}>
            <Icon icon={clockIcon} size={24} color={colors.inverse} />
            <Text style={styles.status}>{AfterSaleStatusList[status]}</Text>
          </View>
          <Text style={styles.time}>{statusTime(record)}</Text>
        </ImageBackground>
        {refunded !== null && (
          <Card style={CommonStyles.between}>
            <Text style={styles.title}>已退款金额</Text>
            <PriceLabel size="large" price={refunded} />
          </Card>
        )}
        <RequestCards form={storedForm(record)} line={line} address={address} />
      </ScrollView>
      {(status === PROCESSING || status === CONFIRM) && (
        <FooterBar line>
          <PillButton size="large" text="取消售后" style={styles.button} onPress={askToCancel} />
          <PillButton
            filled
            size="large"
            text={status === PROCESSING ? '修改售后' : '填写退货物流'}
            style={styles.button}
            onPress={status === PROCESSING ? modify : () => openReturnForm(record)}
          />
        </FooterBar>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 12 },
  head: { height: 112, paddingHorizontal: 24, gap: 8, justifyContent: 'center', backgroundColor: palette.primary },
  statusRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  status: { fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: colors.inverse },
  time: { fontSize: 14, lineHeight: 20, color: colors.inverse },
  title: { fontSize: 16, lineHeight: 22 },
  button: { flex: 1 },
});
