import type { Id, Page, PageQuery } from './endpoint';

// What travels on the socket of the chat service, as JSON. Ids are those of message users, which are no user ids.

export interface ChatContent {
  type: 'text' | 'image' | 'voice';
  /** The text, or the URL of the file. */
  content: string;
  /** Of a voice message, in milliseconds. */
  duration?: number;
}

/** A message as the app sends it: both parties as the sender knows them. */
export interface OutgoingMessage extends ChatContent {
  friendId: Id;
  /** The shop that the conversation is with. */
  tenantId?: Id;
  headUrl?: string;
  nickname?: string;
  serviceName?: string;
  friendAvatar?: string;
  friendNickname?: string;
  friendServiceName?: string;
}

export interface ChatMessage extends OutgoingMessage {
  id: number;
  /** Both name the sender. */
  msgUserId: Id;
  userId: Id;
  timestamp: number;
  isRead: 0 | 1;
}

/** The other party of a conversation, and its last message. */
export interface ChatConversation extends Partial<ChatContent> {
  /** Both ids, the smaller first: "9001:9002". */
  chatId: string;
  id: number;
  friendId: Id;
  nickname?: string;
  serviceName?: string;
  avatar?: string;
  tenantId?: Id;
  createdAt: number;
  unreadCount: number;
}

export type ChatRequest =
  | (PageQuery & { eventType: 'chatHistory' })
  | (PageQuery & { eventType: 'chatPage'; friendId: Id; endTime: number })
  | (OutgoingMessage & { eventType: 'chat'; isMy: true })
  | { eventType: 'read'; id: number; friendId: Id };

export type ChatFrame =
  | { type: 'CHAT_HISTORY'; data: { value?: Partial<Page<ChatConversation>> | null } }
  /** The newest first. */
  | { type: 'CHAT_MESSAGES'; data: { value?: Partial<Page<ChatMessage> & { pageNo: number }> | null } }
  | { type: 'MESSAGE'; data: ChatMessage }
  /** That user has seen what was written to them. */
  | { type: 'FRIEND_OPEN_CHAT' | 'READ'; data: Id }
  /** The JSON text of a `LiveComment`, for an anchor to hand on. */
  | { type: 'LIVE'; data: string };

export const chatIdOf = (one: Id, other: Id) => [Number(one), Number(other)].sort((a, b) => a - b).join(':');
