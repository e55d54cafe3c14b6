import type { ChatMessage } from '@/shell/api/chat';
import type { Id } from '@/shell/api/endpoint';
import { dealChatTime } from '../dealChatTime';

export interface ShownMessage extends ChatMessage {
  /** Its time label, or empty. */
  time: string;
}

export interface Thread {
  /** The oldest first. */
  messages: ShownMessage[];
  /** How many of the last ones have come singly on the present socket. */
  arrived: number;
}

export const emptyThread: Thread = { messages: [], arrived: 0 };

export const sameId = (one?: Id, other?: Id) => Number(one) === Number(other);

export const isWith = ({ friendId, userId }: ChatMessage, partnerId: Id) =>
  sameId(friendId, partnerId) || sameId(userId, partnerId);

/** One that was read stays the same record, so that its bubble isn't rendered again. */
const asRead = (message: ShownMessage): ShownMessage => (message.isRead ? message : { ...message, isRead: 1 });

function labelled(message: ChatMessage, neighbour?: ChatMessage): ShownMessage {
  const { ifShowTime, timeStr } = dealChatTime(message.timestamp, neighbour?.timestamp ?? 0);
  return { ...message, time: ifShowTime ? timeStr : '' };
}

/**
 * Puts a page, which comes newest first, among the messages. A first page replaces what earlier sockets brought, but
 * for the older ones that it joins without a gap: the user may be reading those.
 */
export function withPage({ messages, arrived }: Thread, page: ChatMessage[], first: boolean): Thread {
  const split = first ? messages.length - arrived : 0;
  const below = messages.slice(split);
  const known = new Set(below.map(({ id }) => id));
  const fresh = page.map((message, at) => labelled(message, page[at - 1])).filter(({ id }) => !known.has(id));
  const oldest = fresh.at(-1);
  const joint = messages.slice(0, split).findIndex(({ id }) => id === oldest?.id);
  const above = messages.slice(0, Math.max(joint, 0));
  return { messages: [...(oldest?.isRead ? above.map(asRead) : above), ...fresh.reverse(), ...below], arrived };
}

export function withMessage(thread: Thread, message: ChatMessage): Thread {
  const { messages, arrived } = thread;
  if (messages.some(({ id }) => id === message.id)) return thread;
  return { messages: [...messages, labelled(message, messages.at(-1))], arrived: arrived + 1 };
}

export const allRead = (thread: Thread): Thread => ({ ...thread, messages: thread.messages.map(asRead) });
