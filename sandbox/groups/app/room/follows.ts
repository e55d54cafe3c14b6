/*
 * Passes the signed-in user and the anchor's numeric id to switchFollow, then answers null.
 */
import { room } from '@/shell/api/app/room';
import { answer } from '../../../endpoints';
import { switchFollow } from '../../../world/social/follows';

export const follows = answer(room, {
  attentionAnchor({ anchorUserId }, { user }) {
    switchFollow(user.id, Number(anchorUserId));
    return null;
  },
});
