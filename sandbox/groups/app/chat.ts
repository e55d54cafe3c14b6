/*
 * Tells the chat whom a user can write to, on the platform, at a store or as a person, and pages
 * the notices for shops. Three endpoint sets are spread into one object so that a single `answer`
 * can draw on them.
 */
import { common } from '@/shell/api/app/common';
import { shop } from '@/shell/api/app/shop';
import { store } from '@/shell/api/app/store';
import { answer, paged } from '../../endpoints';
import { noticesOf } from '../../world/social/chat/notices';
import { asMsgUser, onDuty, PLATFORM } from '../../world/social/chat/people';
import { findCurrentShop } from '../../world/merchant/centre/staff';
import { findUser } from '../../world/account/accounts';

export const chat = answer(
  { ...common, ...shop, ...store },
  {
    getPlatformMsgUser: () => onDuty(PLATFORM),
    getStoreMsgUser: ({ tenantId, msgUserId }) => onDuty(Number(tenantId), Number(msgUserId)),
    // An unknown user id gives null instead of a refusal.
    getNormalMsgUser({ userId }) {
      const person = findUser(Number(userId));
      return person ? asMsgUser(person) : null;
    },
    // A caller without a current shop gets an empty page, not an error.
    getShopAnnouncementPage: (query, { user }) => paged(findCurrentShop(user) ? noticesOf(query.catalog) : [], query),
  },
);
