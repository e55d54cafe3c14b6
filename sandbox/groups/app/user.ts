/*
 * Answers for the user's own account: profile, identity, favourites, footprints, followed shops,
 * addresses and search history. The signed-in user comes with the call, and profile changes are
 * written straight onto that object. Favourites, footprints and follows share keep and drop, told
 * apart by the name of their list.
 */
import { config } from '@/shell/config';
import { user as endpoints } from '@/shell/api/app/user';
import { answer, paged, Refusal } from '../../endpoints';
import { qrPicture } from '../../pictures/qrCode';
import { closeAccount, refuseTaken, userDetail } from '../../world/accounts';
import { addressesOf, deleteAddress, findAddress, saveAddress } from '../../world/addresses';
import { spendCode } from '../../world/codes';
import { drop, favouritesOf, followedShopsOf, footprintsOf, keep, newStaffCode } from '../../world/personal';
import { rememberSearch, searches } from '../../world/searches';
import { mineStatistics } from '../../world/statistics';

export const user = answer(endpoints, {
  getUserDetail: (_, call) => userDetail(call.user),
  // Name and id card lie in secrets and are sent by this request on their own.
  getUserInfo(_, { user }) {
    const { realName, idCard } = user.secrets;
    return { realName, idCard };
  },
  getInviteQrcode: (_, { user }) => qrPicture(`${config.url}/pages/home/index?inviteCode=${user.inviteCode}`),
  updateUserNickname({ nickname }, { user }) {
    user.nickname = nickname;
    return null;
  },
  updateUserPhone({ phone, code }, { user }) {
    // The order matters: a number already taken is refused before the code is spent, and the
    // username changes only once both checks have passed.
    refuseTaken(phone);
    spendCode(phone, 'UPDATE_PHONE', code);
    user.username = phone;
    return null;
  },
  updateUserIdCardAndRealName({ realName, idCard }, { user }) {
    // Can be filled in once. After an id card is stored, any further change is refused.
    if (user.secrets.idCard) throw new Refusal('实名信息已填写，如需修改请联系客服');
    Object.assign(user.secrets, { realName, idCard });
    return null;
  },
  closeUser(_, { user }) {
    closeAccount(user);
    return null;
  },
  updateAvatar({ avatar }, { user }) {
    if (!avatar) throw new Refusal('请选择头像');
    user.avatar = avatar;
    return null;
  },
  getMineStatistics: (_, { user }) => mineStatistics(user),

  getCollectionPage: (page, { user }) => paged(favouritesOf(user.id), page),
  // Answers with the id of the kept row, which is what deleteCollection expects, not the product's
  // id.
  createCollection: ({ spuId }, { user }) => ({ id: keep(user.id, 'favourites', Number(spuId)).id }),
  deleteCollection({ id }, { user }) {
    drop(user.id, 'favourites', (row) => row.id === Number(id));
    return null;
  },
  getTracksPage: (page, { user }) => paged(footprintsOf(user.id), page),
  deleteTracks({ id }, { user }) {
    drop(user.id, 'footprints', (row) => row.id === Number(id));
    return null;
  },
  getShopCollectionPage: ({ name, ...page }, { user }) => paged(followedShopsOf(user.id, name), page),
  addShopCollection({ shopId }, { user }) {
    keep(user.id, 'follows', Number(shopId));
    return null;
  },
  deleteShopCollection({ shopId }, { user }) {
    // Follows are dropped by the shop's id in target, unlike favourites and footprints, which go
    // by the row's own id.
    drop(user.id, 'follows', (row) => row.target === Number(shopId));
    return null;
  },
  getUserAddressList: (_, { user }) => addressesOf(user.id),
  // Null tells that no address is marked as main; no other one is chosen in its place.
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

  // A user who hasn't searched yet has no entry in the map and gets an empty list.
  getSearchHistory: (_, { user }) => (searches().get(user.id) ?? []).map((content) => ({ content })),
  createSearchHistory({ content }, { user }) {
    rememberSearch(user.id, content);
    return null;
  },
  clearSearchHistory(_, { user }) {
    // Removes the user's whole entry, so the next read falls back to the empty list.
    searches().delete(user.id);
    return null;
  },

  getStaffCode: (_, { user }) => newStaffCode(user.id),
});
