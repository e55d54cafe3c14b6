/*
 * Holds the posts, both published and draft, in one list with the newest first. `published` hides
 * the drafts, and lookup and search both go through it. `told` converts a kept post for one
 * viewer, adding author, tags, goods and the viewer's own marks. `savePost` replaces the user's
 * draft or adds a post at the front.
 */
import type { BlogEdit, BlogPost, BlogQuery } from '@/shell/api/app/blog';
import { BrowseStatusEnum } from '@/widgets/enums';
import { Refusal } from '../../../endpoints';
import { clock, HOUR, newId, lazyState, timeText } from '../../../state';
import { findUser } from '../../account/accounts';
import { CAPTAIN } from '../../account/crowd';
import { findSpu } from '../../catalogue/goods';
import { isFollowing } from '../../social/follows';
import { writerId } from './authors';
import { commentsOn } from './comments';
import { demoPosts } from './demoPosts';
import { marks, markCount, type Marks } from './marks';
import { findTag } from './tags';

export interface KeptPost extends BlogEdit {
  id: number;
  userId: number;
  createdAt: string;
  likes: Marks;
  collections: Marks;
}

/** The demo users have written some of the posts, so that their home pages have something to show. */
const authorOf = (index: number) =>
  [20, 28, 42, 43, 47, 56].includes(index)
    ? CAPTAIN
    : ({ 3: 1, 4: 1, 9: 2, 12: 2 }[index % 14] ?? writerId(index % 11));

/** The newest first, drafts among them. */
const posts = lazyState(() =>
  demoPosts().map((post, index): KeptPost => {
    // Mixes three sizes of popularity: index 1 gets 12731 likes, index 2 gets 758 and index 3 gets
    // 83. The last formula would turn negative beyond index 86.
    const likes = index % 9 === 1 ? 12_000 + index * 731 : index % 3 ? (index * 379) % 2400 : 86 - index;
    return {
      ...post,
      id: index + 1,
      userId: authorOf(index),
      createdAt: timeText(clock.now() - (index * 7 + 30) * HOUR),
      likes: marks(likes, index % 5 === 3 ? [1, 2, CAPTAIN] : index > 14 ? [CAPTAIN] : []),
      collections: marks(Math.floor(likes / 4), index % 7 === 5 ? [1, 2] : []),
    };
  }),
);

const isDraft = ({ auditStatus }: BlogEdit) => auditStatus === BrowseStatusEnum.DRAFT;
export const published = () => posts().filter((post) => !isDraft(post));
export const draftOf = (userId: number) => posts().find((post) => post.userId === userId && isDraft(post));

/**
 * A draft counts as missing here, even for its own author.
 */
export function findPost(id: number | string) {
  const post = published().find((one) => one.id === Number(id));
  if (!post) throw new Refusal('内容不存在或已删除');
  return post;
}

/** A post as a viewer gets it. */
export function told({ likes, collections, spuIds, auditStatus: _, ...post }: KeptPost, viewerId = 0): BlogPost {
  const { nickname, avatar } = findUser(post.userId) ?? {};
  // The sets of users and the audit status were taken out of `post` above, so the spread does not
  // send them. Product ids that the catalogue does not know are dropped, and `commentNum` includes
  // replies.
  return {
    ...post,
    firstTagTitle: findTag(post.firstTagId)?.title,
    secondTagTitle: findTag(post.secondTagId)?.title,
    spuList: spuIds
      .flatMap((id) => findSpu(id) ?? [])
      .map(({ id, name, mainImage, minPrice }) => ({ id, name, mainImage, minPrice })),
    nickname,
    avatar,
    isAttention: isFollowing(viewerId, post.userId),
    goods: markCount(likes),
    isGood: likes.users.has(viewerId),
    collectNum: markCount(collections),
    isCollect: collections.users.has(viewerId),
    commentNum: commentsOn(post).length,
  };
}

export function searchPosts({ title = '', type, userId, firstTagId, secondTagId, id, time }: Partial<BlogQuery>) {
  const found = published().filter(
    (post) =>
      `${post.title} ${post.content ?? ''} ${findTag(post.secondTagId)?.title ?? ''}`.includes(title.trim()) &&
      (type === undefined || post.type === Number(type)) &&
      (!userId || post.userId === Number(userId)),
  );
  // Without `time` this is a plain list, filtered by first tag. With it, the tags only rank the
  // result.
  if (!time) return found.filter((post) => !firstTagId || post.firstTagId === Number(firstTagId));
  const likeness = (post: KeptPost) =>
    Number(post.firstTagId === Number(firstTagId)) + Number(post.secondTagId === Number(secondTagId));
  // Times are compared as text. The sort is stable, so posts of equal likeness stay newest first;
  // one sharing both tags scores 2 and precedes those with 1. The filter's new array keeps the
  // sort away from the stored list.
  return found
    .filter((post) => post.createdAt <= time && post.id !== Number(id))
    .sort((a, b) => likeness(b) - likeness(a));
}

/** Whatever a user sends takes the place of their draft. What is handed in is approved at once. */
export function savePost(userId: number, edit: BlogEdit) {
  const draft = draftOf(userId);
  // The only id accepted is that of the user's current draft, so a published post cannot be edited
  // this way.
  if (edit.id && edit.id !== draft?.id) throw new Refusal('草稿不存在或已发布');
  // A draft may be incomplete; anything else needs a title and pictures or a video. Both refusals
  // come before the draft is removed, so a failed save loses nothing.
  if (!isDraft(edit) && !(edit.title && (edit.imageList || edit.video))) throw new Refusal('内容不完整');
  if (draft) posts().splice(posts().indexOf(draft), 1);
  const id = draft?.id ?? newId();
  // The id of the draft lives on, but the time and the marks start afresh.
  posts().unshift({ ...edit, id, userId, createdAt: timeText(), likes: marks(), collections: marks() });
}
