/*
 * Declares the calls for the lists a user builds up: favourite products, followed shops,
 * footprints and search history. The interfaces describe the rows of the three typed pages, and
 * their ids feed the calls that add and remove entries.
 */
import { get, post, type Id, type Page, type PageQuery } from '../../endpoint';

/**
 * `deleteCollection` takes an `id`, whereas `createCollection` takes the `spuId` and replies with
 * an `id`.
 */
export interface CollectedProduct {
  /** The favourite, not the product. */
  id: number;
  spuId: number;
  mainImage: string;
  name: string;
  minPrice?: number;
  price?: number;
  originalPrice?: number;
  advertise?: string;
  sales?: number;
}

/**
 * Its `minPrice` is required, where a favourite may come without any price.
 */
export interface FootprintRecord {
  id: number;
  spuId: number;
  /** The product's back-office category. */
  categoryId: number;
  mainImage: string;
  name: string;
  minPrice: number;
  createdAt: string;
}

/**
 * Follow and unfollow calls take `shopId`; the row's `id` isn't part of either request.
 */
export interface FollowedShop {
  id: number;
  /** The tenant id of an online store, or the id of a local shop. */
  shopId: number;
  shopName: string;
  shopAvatar: string;
  /** Code of `NewShopTypeEnum`. */
  shopType: number;
  createdAt: string;
}

/**
 * `index.ts` spreads this object into `user` before `profile` and other themes, so a key repeated
 * in a later one would silently replace the entry here.
 */
export const lists = {
  getCollectionPage: post<PageQuery, Page<CollectedProduct>>('/user/getCollectionPage'),
  getCollection: get('/user/getCollection'),
  createCollection: get<{ spuId: Id }, { id: number }>('/user/createCollection'),
  deleteCollection: get<{ id: Id }, null>('/user/deleteCollection'),
  getUserCollectionPage: post('/user/getUserCollectionPage'),
  createUserCollection: get('/user/createUserCollection'),
  createWantTravel: get('/user/createWantTravel'),
  getShopCollectionPage: post<PageQuery & { name?: string }, Page<FollowedShop>>('/user/getShopCollectionPage'),
  addShopCollection: post<{ shopId: Id }, null>('/user/addShopCollection'),
  deleteShopCollection: get<{ shopId: Id }, null>('/user/deleteShopCollection'),
  getTracksPage: post<PageQuery, Page<FootprintRecord>>('/user/getTracksPage'),
  createTracks: get('/user/createTracks'),
  deleteTracks: get<{ id: Id }, null>('/user/deleteTracks'),
  deleteTrack: get('/user/deleteTrack'),
  getSearchHistory: get<undefined, { content: string }[] | null>('/user/getSearchHistory'),
  createSearchHistory: post<{ content: string }, null>('/user/createSearchHistory'),
  clearSearchHistory: get<undefined, null>('/user/clearSearchHistory'),
};
