import { useRef } from 'react';
import { api, type ApiError } from '@/shell/api';
import { ResponseCode } from '@/shell/config';
import { showToast } from '@/shell/dialogs';
import { isSignedIn } from '@/shell/session';
import { AppActions, dispatch, store, useStore } from '@/shell/store';
import { useLoad, useRefocus } from '@/widgets/hooks';
import { changeLine, openCart, toggleLine, toggleStore, type Line, type Store } from './cart';

/** The displayed cart is older than a change: the next visit asks again, unless that would only lead to the sign-in. */
function askAgain(error: ApiError): never {
  if (error.code !== ResponseCode.UNAUTHORIZED) dispatch(AppActions.updateShoppingCartRefresh(true));
  throw error;
}

/** The signed-in user's cart. What is chosen, and how many of it, is known only here, until the next load. */
export function useCart() {
  const deletions = useRef<Promise<unknown>>(Promise.resolve());
  const userId = useStore(({ user }) => user.detail.id);

  const { value, loading, failed, reload, change } = useLoad(async () => {
    dispatch(AppActions.updateShoppingCartRefresh(false));
    // Else a line that is being deleted would be back in the reply.
    await deletions.current;
    const reply = (await isSignedIn()) ? await api.getShoppingCartSkuInfo().catch(askAgain) : undefined;
    return openCart(reply?.orderSkuItemVOList);
  }, [userId]);
  useRefocus(() => {
    if (store.getState().app.shoppingCartRefresh) void reload();
  });
  const cart = value ?? openCart([]);

  async function remove(line: Line) {
    // The server deletes by variant, and a load under way may still bring what it deletes.
    const outdated = loading || cart.lines.some(({ key, sku }) => key !== line.key && sku.id === line.sku.id);
    change((now) => changeLine(now, line, { leaving: true }));
    const deletion = api.deleteShoppingCart({ skuId: line.sku.id }).then(
      () => true,
      () => false,
    );
    deletions.current = Promise.all([deletions.current, deletion]);
    if (!(await deletion)) return change((now) => changeLine(now, line, { leaving: false }));
    showToast({ title: '删除成功', icon: 'success' });
    if (outdated) await reload();
  }

  return {
    cart,
    loading,
    failed,
    reload,
    remove,
    toggleLine: (line: Line) => change((now) => toggleLine(now, line)),
    toggleStore: (shop: Store) => change((now) => toggleStore(now, shop)),
    setCount: (line: Line, count: number) => change((now) => changeLine(now, line, { count })),
  };
}
