import { useRef } from 'react';
import type { UserAddress } from '@/shell/api/app/order';
import type { Id } from '@/shell/api/endpoint';
import { NavigationService } from '@/shell/navigation/service';
import { dispatch, OrderActions, store } from '@/shell/store';
import { useRefocus } from './useRefocus';

/**
 * Lets the user pick a delivery address in the address list; the returned function opens it, with the current address.
 * `onKeep` is for coming back without a choice: the list may have changed or deleted that address.
 */
export function usePickedAddress(onPick: (address: UserAddress) => void, onKeep?: () => void) {
  const picking = useRef(false);

  // The list leaves its choice in the store. Whatever came of it, the next picker must not find it there.
  const empty = (creating: boolean) => {
    dispatch(OrderActions.updateSelectAddress({}));
    dispatch(OrderActions.updateIsCreateFirstAddress(creating));
  };
  useRefocus(() => {
    if (!picking.current) return;
    picking.current = false;
    const { selectAddress } = store.getState().order;
    empty(false);
    if (selectAddress.id) onPick(selectAddress as UserAddress);
    else onKeep?.();
  });
  return (currentId?: Id) => {
    picking.current = true;
    empty(!currentId);
    NavigationService.navigate('AddressList', { id: currentId ?? '' });
  };
}
