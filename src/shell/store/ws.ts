import type { Action } from './actions';

/** The chat partner, set before the chat opens. */
export interface ChatFriend {
  id?: number | string;
  nickname?: string;
  avatar?: string;
  [field: string]: unknown;
}
type Timer = ReturnType<typeof setTimeout>;

const defaults = {
  /** Received while the conversation list wasn't shown; the list applies and empties them. */
  receiveMessageList: [] as unknown[],
  friend: {} as ChatFriend,
  websocket: undefined as WebSocket | undefined,
  timeoutObj: undefined as Timer | undefined,
  serverTimeoutObj: undefined as Timer | undefined,
};
type WsState = typeof defaults;

const PING_AFTER = 30_000;
const CLOSE_AFTER = 600_000;

export function ws(state: WsState = defaults, action: Action): WsState {
  switch (action.type) {
    case 'UPDATE_FRIEND':
      return { ...state, friend: action.payload };
    case 'RESET_RECEIVE_MESSAGE':
      return { ...state, receiveMessageList: [], friend: {} };
    case 'ADD_RECEIVE_MESSAGE':
      return { ...state, receiveMessageList: [...state.receiveMessageList, action.payload] };
    case 'UPDATE_WEBSOCKET':
      return { ...state, websocket: action.payload };
    case 'SET_TIMER': {
      // Both act on the socket of this moment, whatever the slice holds later.
      const socket = state.websocket;
      const whileOpen = (name: string, act: () => void) => () => {
        console.debug('chat socket:', name);
        if (socket?.readyState === 1) act();
      };
      return {
        ...state,
        serverTimeoutObj: setTimeout(
          whileOpen('close', () => socket?.close()),
          CLOSE_AFTER,
        ),
        timeoutObj: setTimeout(
          whileOpen('ping', () => socket?.send('ping')),
          PING_AFTER,
        ),
      };
    }
    case 'CLEAR_TIMER':
      clearTimeout(state.timeoutObj);
      clearTimeout(state.serverTimeoutObj);
      return state;
    default:
      return state;
  }
}
