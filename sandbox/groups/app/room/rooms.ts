/*
 * Answers for live rooms: who is on air, what a room shows and sells, its messages, and the
 * opening of a new one. A room is found by its id through roomOf, and its anchorUserId decides who
 * may broadcast. Messages gather in the room's comments, which getRoomDetail reads back.
 */
import { anchor } from '@/shell/api/app/anchor';
import { room as endpoints } from '@/shell/api/app/room';
import { RtcRole } from '@/widgets/enums';
import { answer, paged, Refusal } from '../../../endpoints';
import { newId } from '../../../state';
import type { User } from '../../../world/account/accountRecord';
import { findUser } from '../../../world/account/accounts';
import { identityOf } from '../../../world/account/people';
import { DEMO_STORE } from '../../../world/catalogue/shops/shops';
import { findCurrentShop } from '../../../world/merchant/centre/staff';
import { pushFrame } from '../../../world/social/chat/service';
import { isFollowing } from '../../../world/social/follows';
import { liveToken } from '../../../world/social/live/channels';
import { anchorRank, goodsOf, openRoom, roomOf, roomRow, roomsOnAir } from '../../../world/social/live/rooms';

/**
 * Anyone but the room's own anchor counts as a guest here, whatever their level.
 */
function refuseGuest(user: User, roomId: string) {
  if (roomOf(roomId).anchorUserId !== user.id) throw new Refusal('您不是该直播间的主播');
}

export const rooms = answer(
  { ...endpoints, ...anchor },
  {
    getRoomPage: (page) => paged(roomsOnAir().map(roomRow), page),
    getRoomDetail({ id }, { visitor }) {
      const room = roomOf(id);
      // If the anchor isn't found, avatar and msgUserId stay undefined and the room is still
      // shown.
      const { avatar, msgUserId } = findUser(room.anchorUserId) ?? {};
      const commentList = room.comments.map((content) => ({ content }));
      const isAttention = isFollowing(visitor?.id, room.anchorUserId);
      return { avatar, msgUserId, isAttention, commentList, room: roomRow(room) };
    },
    getRoomSpuList: ({ roomId, title = '' }) =>
      goodsOf(roomOf(roomId)).filter(({ spu }) => spu.name.includes(title.trim())),
    getAnchorRank: ({ type }) => anchorRank(type),
    getLiveToken({ roomId, role }, call) {
      // The role comes from the request, so asking to publish is checked against the room's
      // anchor. Viewers skip the check, and call.user isn't read for them.
      const broadcaster = Number(role) === RtcRole.Role_Publisher;
      if (broadcaster) refuseGuest(call.user, roomId);
      return liveToken(roomOf(roomId).id, broadcaster);
    },
    startRecord({ roomId }, { user }) {
      refuseGuest(user, roomId);
      return null;
    },
    sendRoomMessage({ roomId, message }, { user: _signedIn }) {
      const room = roomOf(roomId);
      room.comments.push(message);
      // The anchor must be a known user with a msgUserId, because the message is delivered under
      // that id.
      pushFrame(findUser(room.anchorUserId)!.msgUserId!, { type: 'LIVE', data: message });
      return null;
    },
    editRoom({ name, coverImg }, { user }) {
      // The right to sell is checked before the title, and both before a room exists.
      if (!identityOf(user).anchorLevel) throw new Refusal('请先开通带货权限');
      if (!name?.trim()) throw new Refusal('请输入直播间标题');
      const id = newId();
      // An anchor who has no current shop opens the room for the demo store.
      const tenantId = findCurrentShop(user)?.id ?? DEMO_STORE;
      openRoom({ id, name, coverImg, anchorUserId: user.id, goods: 0, tenantId, comments: [] });
      // The id is sent back because the room is addressed by it from now on.
      return id;
    },
  },
);
