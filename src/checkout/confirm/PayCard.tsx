import { StyleSheet, View } from 'react-native';
import { colors } from '@/shell/colors';
import { Text } from '@/shell/text';
import { PayTypeEnum } from '@/widgets/enums';
import { handHeartFillIcon } from '@/widgets/icons/hand-heart-fill';
import { Icon, type IconShape } from '@/widgets/icons/Icon';
import { walletFillIcon } from '@/widgets/icons/wallet-fill';
import { wechatLogoFillIcon } from '@/widgets/icons/wechat-logo-fill';
import { Card } from '@/widgets/layout/Card';
import { cards } from './cards';
import { CheckRow } from './CheckRow';
import type { Checkout } from './useCheckout';

const { ANOTHER_APY, APP_WECHAT, VIP_CARD } = PayTypeEnum;
const ways: { type: number; label: string; icon: IconShape; color: string }[] = [
  { type: ANOTHER_APY, label: '请好友代付', icon: handHeartFillIcon, color: '#FF9F40' },
  { type: APP_WECHAT, label: '微信支付', icon: wechatLogoFillIcon, color: '#07C160' },
  { type: VIP_CARD, label: '兑换余额支付', icon: walletFillIcon, color: '#FB6D6D' },
];

export function PayCard({ checkout }: { checkout: Checkout }) {
  const { payType, setPayType, exchangeOnly, cardPoint } = checkout;
  return (
    <Card style={styles.card}>
      {ways.map(({ type, label, icon, color }) => (
        <CheckRow
          key={type}
          label={label}
          check={payType === type}
          disabled={exchangeOnly !== (type === VIP_CARD)}
          onPress={() => setPayType(type)}
        >
          <View style={[styles.icon, { backgroundColor: color }]}>
            <Icon icon={icon} size={18} color={colors.inverse} />
          </View>
          <Text style={cards.label}>{label}</Text>
          {type === VIP_CARD && <Text style={cards.hint}>{`余额：${cardPoint}元`}</Text>}
        </CheckRow>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 4 },
  icon: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
});
