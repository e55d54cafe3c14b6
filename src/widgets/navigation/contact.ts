import { api } from '@/shell/api';
import type { MsgUser } from '@/shell/api/app/common';
import type { Id } from '@/shell/api/endpoint';
import { showModal } from '@/shell/dialogs';
import { NavigationService } from '@/shell/navigation/service';
import { requireLogin } from '@/shell/session';
import { dispatch, store, WsActions } from '@/shell/store';

type LookUp = (msgUserId: Id | undefined) => Promise<MsgUser | null>;

const offDuty = { content: '当前还没有正在服务中的客服，请稍后再试', showCancel: false };

async function contact(lookUp: LookUp, nobody?: () => void, shown?: Partial<MsgUser>) {
  const from = NavigationService.screen();
  if (!(await requireLogin())) return;
  const { msgUserId } = store.getState().user.detail;
  const partner = await lookUp(msgUserId).catch(() => 'failed' as const);
  // No chat opens for a user who has left the screen meanwhile.
  if (partner === 'failed' || NavigationService.screen() !== from) return;
  if (!partner?.id) return nobody?.();
  dispatch(WsActions.updateFriend({ ...(shown ?? partner), id: partner.id, msgUserId }));
  NavigationService.navigate('Chat');
}

/** Opens the chat with a shop's service. `nobody` stands in for the dialog when no one is on duty. */
export const contactStore = (tenantId: Id, nobody = () => showModal({ title: '温馨提示', ...offDuty })) =>
  contact((msgUserId) => api.getStoreMsgUser({ tenantId, msgUserId }), nobody);

export const contactPlatform = () =>
  contact(
    (msgUserId) => api.getPlatformMsgUser({ msgUserId }),
    () => showModal({ title: '提示', confirmColor: '#F55622', ...offDuty }),
  );

/** Opens the chat with a user, named as the screen shows them. Does nothing for a user without a chat account. */
export const contactUser = (userId: Id, shown: Partial<MsgUser>) =>
  contact(() => api.getNormalMsgUser({ userId }), undefined, shown);
