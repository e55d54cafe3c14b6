import { get, post, type Id, type Page, type PageQuery } from '../endpoint';
import type { Spu } from './product';

/** One of the platform's own films. */
export interface ShortVideo {
  id: number;
  title: string;
  description?: string | null;
  mainImage?: string | null;
  views?: number;
  createdAt?: string;
  /** JSON text with the `videoUrl`. */
  feature?: string | null;
  spuList?: Pick<Spu, 'id' | 'name' | 'mainImage' | 'minPrice' | 'originalPrice'>[] | null;
}
export interface VideoQuery extends PageQuery {
  catalog?: string | null;
  title?: string;
}

export const video = {
  deleteVideo: get('/video/deleteVideo'),
  getVideoDetail: get<{ id: Id }, ShortVideo | null>('/video/getVideoDetail'),
  toggleVideoGoods: get('/video/toggleVideoGoods'),
  editVideo: post('/video/editVideo'),
  getVideoPage: post<VideoQuery, Page<ShortVideo>>('/video/getVideoPage'),
};
