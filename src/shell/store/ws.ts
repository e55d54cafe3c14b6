import type { ChatMessage } from '../api/chat';
import type { Id } from '../api/endpoint';
import type { Action } from './actions';

/** The chat partner, set before the chat opens. */
export interface ChatFriend {
  /** Their id in the chat service. */
  id?: Id;
  nickname?: string;
  avatar?: string;
  /** Of a shop's service: its label and the shop. */
  serviceName?: string;
  tenantId?: Id;
  /** The signed-in user's own id in the chat service. */
  msgUserId?: Id;
}
type Timer = ReturnType<typeof setTimeout>;
export interface Heartbeat {
  timeoutObj: Timer;
  serverTimeoutObj: Timer;
}

const defaults = {
  /** Received while the conversation list wasn't shown; the list applies and empties them. */
  receiveMessageList: [] as ChatMessage[],
  friend: {} as ChatFriend,
  websocket: undefined as WebSocket | undefined,
  timeoutObj: undefined as Timer | undefined,
  serverTimeoutObj: undefined as Timer | undefined,
};
type WsState = typeof defaults;

export function ws(state: WsState = defaults, action: Action): WsState {
  switch (action.type) {
    case 'UPDATE_FRIEND':
      return { ...state, friend: action.payload };
    case 'RESET_RECEIVE_MESSAGE':
    case 'FORGET_USER':
      return { ...state, receiveMessageList: [], friend: {} };
    case 'ADD_RECEIVE_MESSAGE':
      return { ...state, receiveMessageList: [...state.receiveMessageList, action.payload] };
    case 'UPDATE_WEBSOCKET':
      return { ...state, websocket: action.payload };
    case 'SET_TIMER':
      return { ...state, ...action.payload };
    default:
      return state;
  }
}
