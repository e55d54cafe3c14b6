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

function labelled(message: ChatMessage, neighbour?: ChatMessage): ShownMessage {
  const { ifShowTime, timeStr } = dealChatTime(message.timestamp, neighbour?.timestamp ?? 0);
  return { ...message, time: ifShowTime ? timeStr : '' };
}

/** Puts a page, which comes newest first, above the messages. The first page replaces what earlier sockets brought. */
export function withPage({ messages, arrived }: Thread, page: ChatMessage[], first: boolean): Thread {
  const kept = first ? messages.slice(messages.length - arrived) : messages;
  const known = new Set(kept.map(({ id }) => id));
  const older = page.map((message, at) => labelled(message, page[at - 1])).filter(({ id }) => !known.has(id));
  return { messages: [...older.reverse(), ...kept], arrived };
}

export function withMessage(thread: Thread, message: ChatMessage): Thread {
  const { messages, arrived } = thread;
  if (messages.some(({ id }) => id === message.id)) return thread;
  return { messages: [...messages, labelled(message, messages.at(-1))], arrived: arrived + 1 };
}

/** Those that were read stay the same records, so that their bubbles aren't drawn anew. */
export const allRead = (thread: Thread): Thread => ({
  ...thread,
  messages: thread.messages.map((message) => (message.isRead ? message : { ...message, isRead: 1 })),
});
