/*
 * Keeps all chat messages in one list and derives conversations, unread counts and read marks from
 * it. The list must stay oldest first: the demo talks are sorted once, new messages are appended,
 * and readers that want the newest first reverse a copy.
 */
import { chatIdOf, type ChatConversation, type ChatMessage, type OutgoingMessage } from '@/shell/api/chat';
import { lazyState } from '../../../state';
import { demoTalks, type DemoTalk } from './demoMessages';
import { findMsgUser } from './people';

const MINUTE = 60_000;

function spoken({ pair, tenantId, minutesAgo, unread = 0, lines }: DemoTalk): Omit<ChatMessage, 'id'>[] {
  const said = lines.flatMap((line, at) => (line ? [{ line, from: pair[at % 2]!, to: pair[1 - (at % 2)]! }] : []));
  return said.map(({ line, from, to }, at) => {
    // Counts the lines that follow. With 5 after it, a line is 605 minutes older than the last: 5
    // of its own and one pause of 600.
    const after = said.length - 1 - at;
    return {
      ...(typeof line === 'string' ? { type: 'text', content: line } : line),
      msgUserId: from,
      userId: from,
      friendId: to,
      tenantId,
      // A long talk has pauses.
      timestamp: Date.now() - (minutesAgo + after + Math.floor(after / 4) * 600) * MINUTE,
      isRead: after < unread ? 0 : 1,
    };
  });
}

/** The oldest first. Their times don't follow the sandbox's clock: the app pages them by its own. */
const messages = lazyState((): ChatMessage[] =>
  demoTalks()
    .flatMap(spoken)
    .sort((a, b) => a.timestamp - b.timestamp)
    .map((message, at) => ({ ...message, id: at + 1 })),
);

export function keepMessage(from: number, sent: OutgoingMessage): ChatMessage {
  // The length gives a free id only as long as messages are not removed. These fields are spread
  // after the request's, so they win over it.
  const own = { id: messages().length + 1, msgUserId: from, userId: from, friendId: Number(sent.friendId) };
  const message: ChatMessage = { ...sent, ...own, timestamp: Date.now(), isRead: 0 };
  messages().push(message);
  return message;
}

/** The newest first. */
export const messagesBetween = (one: number, other: number) =>
  messages()
    .filter(({ userId, friendId }) => chatIdOf(userId, friendId) === chatIdOf(one, other))
    .reverse();

/**
 * Without a sender, the unread messages from everybody are returned. They are the stored objects,
 * which markRead changes in place.
 */
export const unreadOf = (reader?: number, from?: number) =>
  messages().filter(({ userId, friendId, isRead }) => !isRead && friendId === reader && (!from || userId === from));

export function markRead(reader: number, from: number, upToId = Infinity) {
  for (const message of unreadOf(reader, from)) if (message.id <= upToId) message.isRead = 1;
}

/** Somebody as they are known in their conversation with another. */
export const knownTo = (other: number, id: number) =>
  findMsgUser(id, Number(messagesBetween(id, other).find(({ tenantId }) => tenantId)?.tenantId));

/** The one with the newest message first. */
export function conversationsOf(me: number): ChatConversation[] {
  const last = new Map<number, ChatMessage>();
  // Going from newest to oldest, the first message met for each partner is the latest. The map
  // keeps insertion order, which gives the result its order.
  for (const message of messages().toReversed()) {
    const { userId, friendId } = message;
    const other = Number(userId === me ? friendId : userId);
    if ((userId === me || friendId === me) && !last.has(other)) last.set(other, message);
  }
  return [...last].map(([friendId, { id, type, content, timestamp }]) => ({
    ...knownTo(me, friendId),
    id,
    chatId: chatIdOf(me, friendId),
    friendId,
    type,
    content,
    createdAt: timestamp,
    unreadCount: unreadOf(me, friendId).length,
  }));
}
