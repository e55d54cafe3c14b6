import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { api } from '@/shell/api';
import type { OrderItem } from '@/shell/api/app/order';
import type { ProductDetailReply, ProductQuery, Sku } from '@/shell/api/app/product';
import { showAlert, showNotice, showToast } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { AppActions, dispatch } from '@/shell/store';
import { useTapShield } from '@/shell/TapShield';
import { needsBooking } from '@/widgets/data/localServices';
import { ActivityEnum } from '@/widgets/enums';
import { useSubmit } from '@/widgets/hooks';
import { toBooking, toCheckout } from '@/widgets/navigation/checkout';
import { isIdle } from './rules';

interface Intent {
  toCart: boolean;
  /** Buys with the activity that the page was opened with. */
  useActivity: boolean;
}
const withoutActivity = { activityType: null, activityId: null };

export type Purchase = ReturnType<typeof usePurchase>;

/** From the buy buttons to the cart, the checkout or a bargain; in between the sheet has a variant chosen. */
export function usePurchase({ spu, activity }: ProductDetailReply, query: ProductQuery) {
  const navigation = useNavigation();
  const intent = useRef<Intent>({ toCart: false, useActivity: true });
  const [visible, setVisible] = useState(false);
  const [offer, setOffer] = useState({ turn: 0, skuList: [] as Sku[], salePrices: false });
  // The second tap of a double tap must not buy at the prices that have just taken their place.
  useTapShield(offer.salePrices);
  const bargains =
    String(query.activityType) === ActivityEnum.BARGAIN && activity?.activityType === ActivityEnum.BARGAIN;

  /** Asked at each tap: an activity may have begun or ended since the page opened. */
  function mustBook({ useActivity }: Intent) {
    const running = useActivity && String(query.activityType) === activity?.activityType && !isIdle(activity);
    return needsBooking(spu.type, running ? activity.activityType : null);
  }

  /** With a new `turn` the sheet starts afresh; with the same it keeps choice and count. */
  async function load(turn: number) {
    const dropped = !intent.current.useActivity || (!bargains && isIdle(activity));
    const skuList = await api.getSkuList({ ...query, ...(dropped && withoutActivity) });
    if (!navigation.isFocused()) return;
    setVisible(!!skuList?.length);
    if (!skuList?.length) return showNotice('该商品已下架');
    setOffer({ turn, skuList, salePrices: !dropped && activity?.activityType === ActivityEnum.FLASH_SALE });
  }

  const [open] = useSubmit(async (change: Partial<Intent>) => {
    if (mustBook({ ...intent.current, ...change })) return toBooking(spu.id);
    Object.assign(intent.current, change);
    await load(offer.turn + 1);
  }, '');

  const [buy] = useSubmit(async (sku: Sku, count: number) => {
    if (mustBook(intent.current)) {
      setVisible(false);
      toBooking(spu.id);
      return showToast({ title: '活动已结束' });
    }
    if (offer.salePrices && isIdle(activity)) {
      await load(offer.turn);
      return showToast({ title: '活动已结束' });
    }
    if (!(sku.stock >= count)) return showAlert('提示', '库存不足');
    const { toCart, useActivity } = intent.current;
    const item: OrderItem = {
      skuId: sku.id,
      spuId: sku.spuId,
      count,
      activityType: query.activityType ? String(query.activityType) : undefined,
      activityId: query.activityId,
      tenantId: sku.tenantId,
      ...((!useActivity || isIdle(activity)) && withoutActivity),
    };
    if (toCart) {
      await api.addToShoppingCart(item);
      dispatch(AppActions.updateShoppingCartRefresh(true));
      showToast({ title: '添加成功', icon: 'success', duration: 1 });
      return setVisible(false);
    }
    setVisible(false);
    if (useActivity && bargains) {
      const record = await api.getBargainRecordBySkuId(item);
      // Its day begins with the creation: none is created for a buyer who has left.
      if (!navigation.isFocused()) return;
      const id = record?.id ?? (await api.createBargainRecord(item));
      if (navigation.isFocused()) NavigationService.navigate('BargainHome', { id });
      return;
    }
    toCheckout([item]);
  }, '');

  return { open, buy, visible, close: () => setVisible(false), offer };
}
