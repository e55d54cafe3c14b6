/*
 * Draws the QR codes that carry a user's invite code, one for the home page and one for the boss
 * invitation, and reads and saves name cards.
 */
import { config } from '@/shell/config';
import { invitations } from '@/shell/api/app/user/invitations';
import { ApplyShopType } from '@/widgets/enums';
import { answer } from '../../../endpoints';
import { qrPicture } from '../../../pictures/qrCode';
import { nameCardOf, saveNameCard } from '../../../world/membership/nameCards';

export const userInvitations = answer(invitations, {
  getInviteQrcode: (_, { user }) => qrPicture(`${config.url}/pages/home/index?inviteCode=${user.inviteCode}`),
  getBossInviteQrcode: (_, { user }) =>
    qrPicture(`${config.url}/bossInvite?type=${ApplyShopType.PRODUCER}&inviteCode=${user.inviteCode}`),
  // A missing, zero or non-numeric userId means the caller's own card; call.user is read only in
  // that case.
  getMyBusinessCard: ({ userId }, call) => nameCardOf(Number(userId) || call.user.id),
  editBusinessCard(card, { user }) {
    saveNameCard(user.id, card);
    return null;
  },
});
