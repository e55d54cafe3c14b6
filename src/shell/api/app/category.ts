import { post, type Id } from '../endpoint';

export interface FrontCategory {
  id: number;
  pid: number;
  /** Code of `CategoryLevelEnum`. */
  level: number;
  title: string;
  image?: string | null;
  /** JSON text, of which `videoUrl` is read. */
  extension?: string | null;
}

export const category = {
  /** All nodes of a level, or all descendants of the node `rid`. */
  findAllFrontCategoryList: post<{ level: number } | { rid: Id }, FrontCategory[]>(
    '/category/findAllFrontCategoryList',
  ),
};
