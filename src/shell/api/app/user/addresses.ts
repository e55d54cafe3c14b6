/*
 * Declares the calls that list, read, save and delete the user's addresses.
 */
import { get, post, type Id } from '../../endpoint';
import type { AddressFeature, UserAddress } from '../order';

/**
 * The list and the main address may be null, so callers need a case for a user who has none.
 */
export const addresses = {
  getUserAddressList: get<undefined, UserAddress[] | null>('/user/getUserAddressList'),
  getMainUserAddress: get<undefined, UserAddress | null>('/user/getMainUserAddress'),
  getUserAddress: get<{ id: Id }, UserAddress>('/user/getUserAddress'),
  editUserAddress: post<Omit<UserAddress, 'id'> & AddressFeature & { id?: number }, null>('/user/editUserAddress'),
  deleteUserAddress: get<{ id: Id }, null>('/user/deleteUserAddress'),
};
