import { post, type Page, type PageQuery } from '../endpoint';

export interface PhotoSet {
  id: number;
  title?: string | null;
  photographer?: string | null;
  /** Times as people wrote them. */
  shootingTime?: string | null;
  updatedAt?: string | null;
  /** URLs of the pictures, joined by commas. */
  photoContent: string;
}

export const application = {
  getPhotoPage: post<PageQuery, Page<PhotoSet>>('/app/getPhotoPage'),
};
