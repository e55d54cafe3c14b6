import { StyleSheet, View } from 'react-native';
import { copyText } from '@/platform/clipboard';
import type { Contact } from '@/shell/api/admin/order';
import type { OrderAddress } from '@/shell/api/app/order';
import type { Id } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import { palette } from '@/shell/palette';
import { Text } from '@/shell/text';
import { PillButton } from '@/widgets/buttons/PillButton';
import { PlainTouchable } from '@/widgets/buttons/PlainTouchable';
import { Card } from '@/widgets/layout/Card';
import { OrderRows, type OrderRow } from '@/widgets/orders/OrderRows';
import { MerchantAfterSaleDetailStyles as look } from '@/widgets/styles/MerchantAfterSaleDetailStyles';
import { openShopCard } from '../navigation';

interface ReceiverProps {
  place?: Partial<Pick<OrderAddress, 'mergerName' | 'address'>> | null;
  contact?: Contact | null;
}

/** Where an order goes, and whom to call. The buyer's account stands in for a missing contact. */
export function Receiver({ place, contact }: ReceiverProps) {
  const address = (place?.mergerName ?? '') + (place?.address ?? '');
  const name = contact?.name || contact?.userNickname || '';
  const phone = contact?.phone || contact?.username || '';
  return (
    <Card style={styles.receiver}>
      <View style={styles.texts}>
        <Text style={styles.title}>订单信息</Text>
        {!!address && <Text style={styles.address}>{address}</Text>}
        <Text style={styles.contact}>{`${name} ${phone}`}</Text>
      </View>
      <PillButton size="small" text="复制" color={colors.office} onPress={() => copyText(address + name + phone)} />
    </Card>
  );
}

export const Facts = ({ rows }: { rows: (OrderRow | false)[] }) => (
  <Card style={look.rows}>
    <OrderRows rows={rows} />
  </Card>
);

/** The look of a wide button; what takes the tap goes around it. */
export const RedBar = ({ text }: { text: string }) => (
  <View style={styles.bar}>
    <Text style={styles.barText}>{text}</Text>
  </View>
);

export const ContactShop = ({ shopId }: { shopId?: Id }) => (
  <PlainTouchable disabled={!shopId} onPress={() => openShopCard(shopId)}>
    <RedBar text="联系商铺" />
  </PlainTouchable>
);

export const DetailStyles = StyleSheet.create({
  head: { minHeight: 56, paddingHorizontal: 12 },
  headline: { fontSize: 18, lineHeight: 24, fontWeight: '600' },
  buttons: { gap: 12, marginHorizontal: 12, marginTop: 20, marginBottom: 40 },
});

const styles = StyleSheet.create({
  receiver: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  texts: { flex: 1, gap: 4 },
  title: { marginBottom: 4, fontSize: 14, lineHeight: 20, fontWeight: '600' },
  address: { fontSize: 14, lineHeight: 20, color: palette.info },
  contact: { fontSize: 14, lineHeight: 20 },
  bar: { height: 44, borderRadius: 22, justifyContent: 'center', backgroundColor: palette.primaryText },
  barText: { fontSize: 16, textAlign: 'center', color: colors.inverse },
});
