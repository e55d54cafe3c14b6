import { useSelector } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import type { Action } from './actions';
import { app } from './app';
import { after, before } from './effects';
import { order } from './order';
import { user } from './user';
import { ws } from './ws';

export { AppActions, OrderActions, UserActions, WsActions, type SearchKeyword } from './actions';

export const rootReducer = combineReducers({ user, app, order, ws });
export type RootState = ReturnType<typeof rootReducer>;

/** What screens hand to one another. */
export const store = createStore(rootReducer);

export function dispatch(action: Action) {
  store.dispatch(before(action, store.getState()));
  after(action, store.getState());
}

export const useStore = <Value>(select: (state: RootState) => Value): Value => useSelector(select);
