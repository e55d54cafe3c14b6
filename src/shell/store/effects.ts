import { storage, WEEK } from '../storage';
import type { Action } from './actions';
import type { RootState } from './index';
import type { Heartbeat } from './ws';

const PING_AFTER = 30_000;
const CLOSE_AFTER = 600_000;

/** Both act on the socket of this moment, whatever the slice holds later. */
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

/** What an action needs from outside the store. */
export function before(action: Action, { ws }: RootState): Action {
  if (action.type === 'CLEAR_TIMER') {
    clearTimeout(ws.timeoutObj);
    clearTimeout(ws.serverTimeoutObj);
  }
  return action.type === 'SET_TIMER' ? { ...action, payload: heartbeat(ws.websocket) } : action;
}

/** What outlives a run of the app. */
export function after({ type }: Action, { user, app }: RootState) {
  if (type === 'UPDATE_USER_DETAIL' || type === 'UPDATE_SHOP_ID' || type === 'FORGET_USER')
    void storage.save({ key: 'userDetail', data: user.detail, expires: WEEK });
  if (type === 'ADD_SEARCH_HISTORY')
    void storage.save({ key: 'searchHistory', data: app.searchHistory, expires: 2 * WEEK });
}
