import { storage, WEEK } from '../storage';
import type { Action, Heartbeat } from './actions';
import type { AppState } from './app';
import type { UserState } from './user';
import type { WsState } from './ws';

const PING_AFTER = 30_000;
const CLOSE_AFTER = 600_000;

/** Both timers act on this socket, even if the slice holds another one by then. */
function heartbeat(socket: WebSocket | undefined): Heartbeat {
  const whileOpen = (name: string, act: () => void) => () => {
    console.debug('chat socket:', name);
    if (socket?.readyState === 1) act();
  };
  return {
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

/** Side effects before the reducer: clears and starts the heartbeat's timers. */
export function before(action: Action, { ws }: { ws: WsState }): Action {
  if (action.type === 'CLEAR_TIMER') {
    clearTimeout(ws.timeoutObj);
    clearTimeout(ws.serverTimeoutObj);
  }
  return action.type === 'SET_TIMER' ? { ...action, payload: heartbeat(ws.websocket) } : action;
}

/** Side effects after the reducer: saves what must survive a restart. */
export function after({ type }: Action, { user, app }: { user: UserState; app: AppState }) {
  if (type === 'UPDATE_USER_DETAIL' || type === 'UPDATE_SHOP_ID' || type === 'FORGET_USER')
    void storage.save({ key: 'userDetail', data: user.detail, expires: WEEK });
  if (type === 'ADD_SEARCH_HISTORY')
    void storage.save({ key: 'searchHistory', data: app.searchHistory, expires: 2 * WEEK });
}
