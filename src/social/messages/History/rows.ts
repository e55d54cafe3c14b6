import { chatIdOf, type ChatConversation, type ChatMessage } from '@/shell/api/chat';
import type { Id } from '@/shell/api/endpoint';

/** Puts a message's conversation first. What belongs to `partnerId`, whose chat was open, counts as read. */
export function withLastMessage(rows: ChatConversation[], message: ChatMessage, me: Id, partnerId?: Id) {
  const { id, type, content, tenantId, timestamp } = message;
  const { friendId, friendAvatar, friendNickname, friendServiceName, userId, headUrl, nickname, serviceName } = message;
  const other =
    Number(message.msgUserId) === Number(me)
      ? { friendId, avatar: friendAvatar, nickname: friendNickname, serviceName: friendServiceName }
      : { friendId: userId, avatar: headUrl, nickname, serviceName };
  const chatId = chatIdOf(me, other.friendId);
  const read = !!partnerId && chatId === chatIdOf(me, partnerId);
  const unreadCount = read ? 0 : (Number(rows.find((row) => row.chatId === chatId)?.unreadCount) || 0) + 1;
  const first: ChatConversation = { ...other, chatId, id, type, content, tenantId, createdAt: timestamp, unreadCount };
  return [first, ...rows.filter((row) => row.chatId !== chatId)];
}

/** A conversation that is already listed keeps its row. */
export const withPage = (rows: ChatConversation[], page: ChatConversation[]) =>
  page.reduce((all, row) => (!row || all.some(({ chatId }) => chatId === row.chatId) ? all : [...all, row]), rows);
