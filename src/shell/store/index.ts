import { useSelector } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import type { Action } from './actions';
import { app } from './app';
import { order } from './order';
import { user } from './user';
import { ws } from './ws';

export type { SearchKeyword } from './app';
export { AppActions, OrderActions, UserActions, WsActions } from './actions';

const rootReducer = combineReducers({ user, app, order, ws });
type RootState = ReturnType<typeof rootReducer>;

/** What screens hand to one another. */
export const store = createStore(rootReducer);

export const dispatch = (action: Action) => store.dispatch(action);

export const useStore = <Value>(select: (state: RootState) => Value): Value => useSelector(select);
