import { api, ApiError, isRefusal } from '@/shell/api';
import type { OrderItem } from '@/shell/api/app/order';
import type { Id } from '@/shell/api/endpoint';
import { loadUser } from '@/shell/session';
import { AppActions, dispatch } from '@/shell/store';

/** The cart that led here may still offer what is no longer sold. To load it again also forgets what was ticked there. */
function renewCart(error: unknown): never {
  if (isRefusal(error)) dispatch(AppActions.updateShoppingCartRefresh(true));
  throw error;
}

/** What the checkout starts with. An unpaid order keeps its own address, where the server offers the default one. */
export async function loadCheckout(items: OrderItem[], unpaidOrderId?: Id) {
  const [detail, address, user] = await Promise.all([
    api.getConfirmOrderDetail(items).catch(renewCart),
    unpaidOrderId ? addressOfOrder(unpaidOrderId) : undefined,
    // Points and balance may have been spent elsewhere, or by a friend's payment.
    loadUser(),
  ]);
  // By the old points the order would look cheaper than it is.
  if (!user) throw new ApiError('', '');
  return detail && address ? { ...detail, address } : detail;
}

const compared = ['name', 'phone', 'mergerName', 'address'] as const;

/** An order holds a copy of its address, so its entry of the address book is found by what it says. */
async function addressOfOrder(orderId: Id) {
  const own = (await api.getOrderDetail({ orderId }))?.orderAddress;
  if (!own) return undefined;
  return (await api.getUserAddressList())?.find((entry) => compared.every((field) => entry[field] === own[field]));
}
