import { get, post, type Id, type Page, type PageQuery } from '../endpoint';
import type { Spu } from './product';

/** A category of posts, or a tag within one. */
export interface BlogTag {
  id: number;
  /** The category of a tag; absent or 0 for a category, as is `level`. */
  pid?: number | null;
  level?: number | null;
  title: string;
  image?: string | null;
  hots?: number | null;
  /** Of categories: the higher, the earlier. */
  sorts?: number | null;
}

export type LinkedProduct = Pick<Spu, 'id' | 'name' | 'mainImage' | 'minPrice'>;

export interface BlogFeature {
  /** Of the cover, or else of the video, in per cent of its width. */
  height?: number;
  /** Of the video, in seconds. */
  duration?: number;
  cityName?: string;
}

/** What the author decides about a post. */
interface BlogContent {
  /** Code of `BlogTypeEnum`. */
  type: number;
  title?: string;
  content?: string;
  coverImage?: string;
  /** Joined by commas. */
  imageList?: string;
  video?: string;
  /** JSON text of a `BlogFeature`. */
  feature?: string;
  /** The category and the tag; 0 without one. */
  firstTagId: number;
  secondTagId: number;
  /** The name of the place. */
  mergerName?: string;
  address?: string;
  longitude?: number;
  latitude?: number;
}
export interface BlogEdit extends BlogContent {
  /** Of the draft that this replaces. */
  id?: number;
  /** Code of `BrowseStatusEnum`. */
  auditStatus: number;
  spuIds: number[];
}
export interface BlogPost extends BlogContent {
  id: number;
  firstTagTitle?: string;
  secondTagTitle?: string;
  spuList?: LinkedProduct[] | null;
  /** The author, and whether the viewer follows them. */
  userId?: number;
  nickname?: string;
  avatar?: string;
  isAttention?: boolean;
  /** The likes, and whether one of them is the viewer's. */
  goods?: number;
  isGood?: boolean;
  collectNum?: number;
  isCollect?: boolean;
  commentNum?: number;
  createdAt: string;
}

export interface BlogQuery extends PageQuery {
  /** Words to search for. */
  title?: string;
  name?: string;
  type?: number;
  userId?: Id;
  firstTagId?: Id;
  secondTagId?: Id;
  /** Asks for what follows an opened post: its id and its time. */
  id?: Id;
  time?: string;
}

export interface CommentEdit {
  /** The post. */
  relateId: Id;
  content: string;
  /** The top comment of its thread; 0 for a top comment. */
  rid: number;
  /** The reply that it answers, else 0. */
  pid: number;
  /** With a `pid`: JSON text of a `CommentFeature`. */
  feature?: string;
}
export interface CommentFeature {
  toName?: string;
  toContent?: string;
}
export interface BlogComment extends CommentEdit {
  id: number;
  userNickname?: string;
  avatar?: string;
  createdAt: string;
  goodCount?: number;
  isGoods?: boolean;
  /** Of a top comment: how many replies its thread has, and one of them. */
  commentCount?: number;
  firstComment?: BlogComment | null;
}

export const blog = {
  getAllTagCategoryList: get<undefined, BlogTag[] | null>('/blog/getAllTagCategoryList'),
  /** A toggle, like `editCommonCommentGoods` and `editBlogCollect`. */
  editBlogGoods: get<{ id: Id }, null>('/blog/editBlogGoods'),
  getBlogDetail: get<{ id: Id }, BlogPost | null>('/blog/getBlogDetail'),
  editCommonCommentGoods: get<{ id: Id }, null>('/blog/editCommonCommentGoods'),
  getTagCategoryList: get('/blog/getTagCategoryList'),
  getBlogDraft: get<undefined, BlogPost | null>('/blog/getBlogDraft'),
  editBlogCollect: get<{ id: Id }, null>('/blog/editBlogCollect'),
  getBlogPage: post<BlogQuery, Page<BlogPost>>('/blog/getBlogPage'),
  getCommonCommentPage: post<PageQuery & { relateId: Id; rid: number; pid?: number }, Page<BlogComment>>(
    '/blog/getCommonCommentPage',
  ),
  /** Returns the id of the new comment. */
  editCommonComment: post<CommentEdit, number>('/blog/editCommonComment'),
  editBlog: post<BlogEdit, null>('/blog/editBlog'),
  /** What the user of `userId` has collected, and what they like. */
  getCollectBlogPage: post<BlogQuery, Page<BlogPost>>('/blog/getCollectBlogPage'),
  getGoodsBlogPage: post<BlogQuery, Page<BlogPost>>('/blog/getGoodsBlogPage'),
};
