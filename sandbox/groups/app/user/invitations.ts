import { config } from '@/shell/config';
import { invitations } from '@/shell/api/app/user/invitations';
import { answer } from '../../../endpoints';
import { qrPicture } from '../../../pictures/qrCode';

export const userInvitations = answer(invitations, {
  getInviteQrcode: (_, { user }) => qrPicture(`${config.url}/pages/home/index?inviteCode=${user.inviteCode}`),
});
