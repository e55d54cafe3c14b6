import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/Image';
import { api } from '@/shell/api';
import { art } from '@/shell/config';
import { showToast } from '@/shell/dialogs';
import type { ScreenProps } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { WideButton } from '@/widgets/buttons/WideButton';
import { payOrder } from '@/widgets/data/payment';
import { PayTypeEnum } from '@/widgets/enums';
import { markChanged, useSubmit } from '@/widgets/hooks';
import { Card } from '@/widgets/layout/Card';
import { FooterBar } from '@/widgets/layout/FooterBar';
import { leave } from '@/widgets/navigation/leave';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { ACCENT } from './look';

/** The server wants an address with every payment, also where nothing is delivered. */
const NO_ADDRESS = 330110;

export function MarginPay({ route, navigation }: ScreenProps<'MarginPay'>) {
  function done() {
    route.params.returnData?.(true);
    leave(navigation);
  }
  const [pay, paying] = useSubmit(async () => {
    const prepayment = await api.createAnchorDeposit({ type: PayTypeEnum.APP_WECHAT, userAddressId: NO_ADDRESS });
    if (!navigation.isFocused()) return;
    const paid = await payOrder(prepayment, done, () => showToast({ title: '取消支付', icon: 'fail' }));
    if (paid) markChanged();
  });

  return (
    <>
      <View style={CommonStyles.page}>
        <Card style={styles.sum}>
          <Text style={styles.amount}>1000.00</Text>
          <Text style={styles.quiet}>充值金额</Text>
        </Card>
        <Text style={[styles.quiet, styles.caption]}>选择支付方式.</Text>
        <Card role="radio" aria-checked aria-label="微信支付" style={styles.way}>
          <Image source={art('wepay')} style={styles.logo} />
          <Text style={styles.name}>微信支付</Text>
          <Image source={art('success-filling')} style={styles.check} />
        </Card>
      </View>
      <FooterBar padding={12}>
        <WideButton inRow text="立即充值" color={ACCENT} busy={paying} onPress={pay} />
      </FooterBar>
    </>
  );
}

const styles = StyleSheet.create({
  sum: { alignItems: 'center', gap: 4, paddingVertical: 36 },
  amount: { fontSize: 40, lineHeight: 52, fontWeight: 'bold' },
  quiet: { fontSize: 14, color: palette.info },
  caption: { marginTop: 24, marginHorizontal: 16 },
  way: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  logo: { width: 30, height: 30 },
  name: { flex: 1, fontSize: 16 },
  check: { width: 22, height: 22 },
});
