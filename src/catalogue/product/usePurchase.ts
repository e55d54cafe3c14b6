import { useState } from 'react';
import { api } from '@/shell/api';
import type { OrderItem } from '@/shell/api/app/order';
import type { ProductDetailReply, ProductQuery, Sku } from '@/shell/api/app/product';
import { showAlert, showModal, showToast } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { AppActions, dispatch, OrderActions } from '@/shell/store';
import { ActivityEnum } from '@/widgets/enums';
import { useSubmit } from '@/widgets/hooks';
import { isIdle } from './rules';
import { findChosen, preselected, valuesOf } from './specs';

interface Intent {
  toCart: boolean;
  /** Buys with the activity that the page was opened with. */
  useActivity: boolean;
}
const withoutActivity = { activityType: null, activityId: null };

export type Purchase = ReturnType<typeof usePurchase>;

/** From the buy buttons through the choice of a variant to the cart, the checkout or a bargain. */
export function usePurchase({ activity }: ProductDetailReply, query: ProductQuery) {
  const [intent, setIntent] = useState<Intent>({ toCart: false, useActivity: true });
  const [visible, setVisible] = useState(false);
  const [skuList, setSkuList] = useState<Sku[]>([]);
  const [chosen, setChosen] = useState<string[]>([]);
  const [count, setCount] = useState(1);
  const sku = findChosen(skuList, chosen);
  const bargains =
    String(query.activityType) === ActivityEnum.BARGAIN && activity?.activityType === ActivityEnum.BARGAIN;

  const [open] = useSubmit(async (change: Partial<Intent>) => {
    const next = { ...intent, ...change };
    setIntent(next);
    const dropped = !next.useActivity || (!bargains && isIdle(activity));
    const list = await api.getSkuList({ ...query, ...(dropped && withoutActivity) });
    const first = preselected(list ?? []);
    if (!first) return showModal({ title: '温馨提示', content: '该商品已下架', showCancel: false });
    setSkuList(list!);
    setChosen(valuesOf(first));
    setCount(1);
    setVisible(true);
  }, '');

  const [confirm] = useSubmit(async () => {
    if (!sku || !(sku.stock >= count)) return showAlert('提示', '库存不足');
    const { activityType, activityId } = query;
    const item: OrderItem = {
      skuId: sku.id,
      spuId: sku.spuId,
      count,
      activityType: activityType ? String(activityType) : undefined,
      activityId,
      tenantId: sku.tenantId,
      ...((!intent.useActivity || isIdle(activity)) && withoutActivity),
    };
    if (intent.toCart) {
      await api.addToShoppingCart(item);
      dispatch(AppActions.updateShoppingCartRefresh(true));
      showToast({ title: '添加成功', icon: 'success', duration: 1 });
      return setVisible(false);
    }
    setVisible(false);
    if (intent.useActivity && bargains) {
      const record = await api.getBargainRecordBySkuId(item);
      return NavigationService.open('BargainHome', { id: record?.id ?? (await api.createBargainRecord(item)) });
    }
    dispatch(OrderActions.updateOrderItemList([item]));
    NavigationService.navigate('ConfirmOrder');
  });

  return {
    open,
    visible,
    close: () => setVisible(false),
    skuList,
    sku,
    chosen,
    choose: (position: number, value: string) =>
      setChosen(chosen.map((other, at) => (at === position ? value : other))),
    count,
    setCount,
    confirm,
  };
}
