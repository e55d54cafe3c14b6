import type { ChatMessage } from '../api/chat';
import type { Action, ChatFriend, Heartbeat } from './actions';

const defaults = {
  /** Received while the conversation list wasn't shown; the list applies and empties them. */
  receiveMessageList: [] as ChatMessage[],
  friend: {} as ChatFriend,
  websocket: undefined as WebSocket | undefined,
  timeoutObj: undefined as Heartbeat['timeoutObj'] | undefined,
  serverTimeoutObj: undefined as Heartbeat['serverTimeoutObj'] | undefined,
};
export type WsState = typeof defaults;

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
