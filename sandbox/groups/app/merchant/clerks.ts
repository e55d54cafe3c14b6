/*
 * Lists a shop's clerks and lets its owner add, remove or appoint them to customer service. The
 * list works from the current shop, while changes go through `ownShop`.
 */
import { staff } from '@/shell/api/app/staff';
import { answer, paged } from '../../../endpoints';
import { findUser } from '../../../world/account/accounts';
import { addClerk, clerksOf, currentShop, findClerk, ownShop, removeClerk } from '../../../world/merchant/centre/staff';

export const merchantClerks = answer(staff, {
  getShopUserRolePage({ phone, nickname: term = '', ...page }, { user }) {
    const rows = clerksOf(currentShop(user).id).flatMap(({ id, userId, isCustomService, createdAt }) => {
      // Every clerk must have an account: a missing one would make this line throw.
      const { username, nickname = '', avatar } = findUser(userId)!;
      // A phone must equal the whole username and switches off the nickname search, which matches
      // parts.
      const wanted = phone ? username === phone : nickname.includes(term);
      return wanted ? { id, nickname, avatar, isCustomService, createdAt } : [];
    });
    return paged(rows, page);
  },
  addClerk({ hashId }, { user }) {
    addClerk(ownShop(user), hashId);
    return null;
  },
  removeClerk({ id }, { user }) {
    removeClerk(findClerk(ownShop(user), id));
    return null;
  },
  toggleCustomService({ userRoleId, status }, { user }) {
    // Just the text '1' turns customer service on; any other status turns it off.
    findClerk(ownShop(user), userRoleId).isCustomService = status === '1';
    return null;
  },
});
