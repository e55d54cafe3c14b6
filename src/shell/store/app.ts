import type { InvoiceAccount } from '../api/app/invoice';
import type { Action, NextPath, SearchKeyword, SpuCommentStatistics } from './actions';

const defaults = {
  /** The route that opens after the merchant login. */
  nextPath: { path: 'Store', params: { id: 1 } } as NextPath,
  /** Some data changed: the next screen that regains focus loads again and clears this. */
  refresh: false,
  /** How often that has happened: several open screens may show the changed data. */
  changes: 0,
  selectInvoice: {} as Partial<InvoiceAccount>,
  /** Of the product whose reviews are opened. */
  commentStatistics: {} as SpuCommentStatistics,
  shoppingCartRefresh: false,
  /** Newest first. */
  searchHistory: [] as SearchKeyword[],
  hotSearchList: [] as SearchKeyword[],
  /** Product lists show rows instead of a grid. */
  horizontal: false,
};
export type AppState = typeof defaults;

export function app(state: AppState = defaults, action: Action): AppState {
  switch (action.type) {
    case 'APP_REFRESH':
      return { ...state, refresh: action.payload, changes: state.changes + (action.payload ? 1 : 0) };
    case 'UPDATE_NEXT_PATH':
      return { ...state, nextPath: action.payload };
    case 'UPDATE_SELECT_INVOICE':
      return { ...state, selectInvoice: action.payload };
    case 'UPDATE_COMMENT_STATISTICS':
      return { ...state, commentStatistics: action.payload };
    case 'SHOPPING_CART_REFRESH':
      return { ...state, shoppingCartRefresh: action.payload };
    case 'UPDATE_HOT_SEARCH_LIST':
      return {
        ...state,
        hotSearchList: action.payload ? action.payload.split(',').map((content) => ({ content })) : [],
      };
    case 'ADD_SEARCH_HISTORY': {
      const others = state.searchHistory.filter(({ content }) => content !== action.payload.content);
      const searchHistory = [action.payload, ...others].slice(0, 20);
      return { ...state, searchHistory };
    }
    case 'UPDATE_SEARCH_HISTORY':
      return { ...state, searchHistory: action.payload };
    case 'UPDATE_HORIZONTAL':
      return { ...state, horizontal: !state.horizontal };
    case 'FORGET_USER':
      return { ...state, selectInvoice: {} };
    default:
      return state;
  }
}
