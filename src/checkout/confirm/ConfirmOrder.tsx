import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ConfirmOrderDetail, OrderItem } from '@/shell/api/app/order';
import type { Id } from '@/shell/api/endpoint';
import type { ScreenProps } from '@/shell/navigation/route';
import { NavigationService } from '@/shell/navigation/service';
import { restoreUser } from '@/shell/session';
import { useStore } from '@/shell/store';
import { needsBooking } from '@/widgets/data/localServices';
import { useLoad, useRefocus, useSubmit } from '@/widgets/hooks';
import { Pending } from '@/widgets/loading/Pending';
import { Retry } from '@/widgets/loading/Retry';
import { PasswordPrompt } from '@/widgets/popups/PasswordPrompt';
import { CommonStyles } from '@/widgets/styles/CommonStyles';
import { AddressCard } from './AddressCard';
import { Agreements } from './Agreements';
import { AmountsCard } from './AmountsCard';
import { ConfirmOrderSkeleton } from './ConfirmOrderSkeleton';
import { FriendPaySheet } from './FriendPaySheet';
import { GoodsCard } from './GoodsCard';
import { loadCheckout } from './loadCheckout';
import { PayCard } from './PayCard';
import { SubmitBar } from './SubmitBar';
import { useCheckout } from './useCheckout';
import { usePayment } from './usePayment';

/** The checkout of all goods. It starts afresh when other goods are handed to it, also while it is open. */
export function ConfirmOrder({ route }: ScreenProps<'ConfirmOrder'>) {
  const { unpaidOrderId } = route.params;
  const items = useStore((state) => state.order.orderItemList);
  const { value, loading, failed, reload } = useLoad(
    async () => (items.length ? await loadCheckout(items, unpaidOrderId) : undefined),
    [items, unpaidOrderId],
  );
  // Points and balance come with the user, who may not have loaded at the sign-in.
  useEffect(() => void restoreUser(), []);
  const focused = useIsFocused();
  const [hadGoods] = useState(items.length > 0);
  // A reloaded page or a content link brings no goods. Goods that vanish later went with their user, after a 401.
  useEffect(() => {
    if (items.length || !focused) return;
    if (hadGoods) NavigationService.goBack();
    else NavigationService.navigate('Shop');
  }, [items, focused, hadGoods]);
  // Going back from the sign-in leaves the checkout too: another try would only lead there again.
  useRefocus(() => {
    if (failed && items.length) NavigationService.goBack();
  });
  // An old order or the cart may hand over a local service, and only the reply tells whether its deal still runs.
  const detail = isComplete(value) ? value : undefined;
  const toBook = detail?.skuList.find(({ sku, activity }) => needsBooking(sku.type, activity?.activityType))?.sku.spuId;
  useEffect(() => {
    if (toBook && focused) NavigationService.replace('ShopSpuDetail', { spuId: toBook });
  }, [toBook, focused]);
  if (detail && !toBook) return <Checkout {...{ detail, items, unpaidOrderId, failed, reload }} />;
  const missing = !loading && !detail && items.length > 0;
  return <Pending loading failed={missing} reload={reload} skeleton={<ConfirmOrderSkeleton />} />;
}

/** Nothing is ordered by a reply that lacks what the price depends on. */
const isComplete = (detail?: ConfirmOrderDetail | null): detail is ConfirmOrderDetail =>
  !!detail?.skuList?.length &&
  detail.skuList.every((line) => line?.sku?.price != null && line.count > 0 && line.freight);

interface Props {
  detail: ConfirmOrderDetail;
  items: OrderItem[];
  unpaidOrderId?: Id;
  /** The last reload did, and `detail` may be old. */
  failed: boolean;
  reload: () => Promise<void>;
}

function Checkout({ detail, items, unpaidOrderId, failed, reload }: Props) {
  const checkout = useCheckout(detail, items);
  const payment = usePayment(checkout, reload, unpaidOrderId);
  const [retry] = useSubmit(() => Promise.all([reload(), checkout.renewAddress()]), '');
  // Nobody confirms an old price. What the buyer has chosen and typed waits for the new one.
  if (failed) return <Retry onPress={retry} />;
  return (
    <View style={CommonStyles.page}>
      <ScrollView
        contentContainerStyle={styles.cards}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        <AddressCard address={checkout.address} onPress={checkout.pickAddress} />
        <GoodsCard checkout={checkout} />
        <AmountsCard checkout={checkout} />
        <PayCard checkout={checkout} />
        <Agreements checkout={checkout} />
      </ScrollView>
      <SubmitBar checkout={checkout} onSubmit={payment.submit} busy={payment.paying} />
      <PasswordPrompt {...payment.password} />
      <FriendPaySheet {...payment.friend} />
    </View>
  );
}

const styles = StyleSheet.create({ cards: { paddingBottom: 12 } });
