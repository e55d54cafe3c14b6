/*
 * Lists, finds, saves and deletes the addresses of the signed-in user.
 */
import { addresses } from '@/shell/api/app/user/addresses';
import { answer } from '../../../endpoints';
import { addressesOf, deleteAddress, findAddress, saveAddress } from '../../../world/account/addresses';
import { keepPlaces } from '../../../world/checkout/quotes';

export const userAddresses = answer(addresses, {
  getUserAddressList(_, buyer) {
    const known = addressesOf(buyer.user.id);
    // Listing has a side effect: the addresses are also handed to keepPlaces together with the
    // whole call, so this handler isn't a plain read.
    keepPlaces(buyer, known);
    return known;
  },
  // Reads the list without calling keepPlaces.
  getMainUserAddress: (_, { user }) => addressesOf(user.id).find(({ main }) => main) ?? null,
  getUserAddress: ({ id }, { user }) => findAddress(user.id, id),
  editUserAddress(address, { user }) {
    saveAddress(user.id, address);
    return null;
  },
  deleteUserAddress({ id }, { user }) {
    deleteAddress(user.id, id);
    return null;
  },
});
