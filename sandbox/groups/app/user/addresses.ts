import { addresses } from '@/shell/api/app/user/addresses';
import { answer } from '../../../endpoints';
import { addressesOf, deleteAddress, findAddress, saveAddress } from '../../../world/account/addresses';

export const userAddresses = answer(addresses, {
  getUserAddressList: (_, { user }) => addressesOf(user.id),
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
