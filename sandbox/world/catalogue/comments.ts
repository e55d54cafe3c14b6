/*
 * Makes up, stores and counts the reviews of products. commentsOf builds a product's list on first
 * use from its commentTotal and keeps it; from then on the list leads, and recount writes the
 * totals back to the product after a change. The lists stay sorted newest first, which addComment
 * relies on to find its place.
 */
import type { CommentStatistics, ProductComment } from '@/shell/api/app/product';
import { pictureUrl } from '../../origin';
import { clock, HOUR, lazyState, timeText } from '../../state';
import { demoReview, nicknames } from './demoReviews';
import { findProduct } from './goods';

interface Comment extends ProductComment {
  /** Given by the platform for a buyer who stayed silent. */
  silent?: boolean;
}

const written = lazyState(() => new Map<number, Comment[]>());

/** The reviews of a product, the newest first. Made when somebody asks: there are thousands. */
export function commentsOf(spuId: number): Comment[] {
  const known = written().get(spuId);
  if (known) return known;
  const { spu, skus } = findProduct(spuId) ?? {};
  const pictures = spu?.imageList.split(',') ?? [];
  // From one review to the next 17 hours are added while the varying part drops by at most 8, so
  // the list is newest first without sorting. A product that is unknown or has no reviews gives an
  // empty list, and skus is then not touched.
  const comments = Array.from({ length: spu?.commentTotal ?? 0 }, (_, index): Comment => {
    const turn = spuId + index;
    // Pictures go with the second of every three reviews, leaving out the product's first one:
    // turn 6 gives slice(1, 4), three pictures.
    return {
      // Apart from the ids of reviews that are written here.
      id: 1_000_000 + spuId * 1000 + index,
      avatar: pictureUrl(`avatar/${(turn % 12) + 1}.png`),
      nickname: nicknames[(turn * 7) % nicknames.length]!,
      ...demoReview(spuId, index),
      imageList: index % 3 === 1 ? pictures.slice(1, 2 + (turn % 4)).join() : '',
      specValues: skus![turn % skus!.length]!.specValues,
      updatedAt: timeText(clock.now() - (index * 17 + (turn % 9) + 0.3) * HOUR),
    };
  });
  written().set(spuId, comments);
  return comments;
}

function recount(spuId: number) {
  const comments = commentsOf(spuId);
  const { spu } = findProduct(spuId) ?? {};
  if (!spu) return;
  spu.commentTotal = comments.length;
  spu.commentGood = comments.filter(({ star }) => star > 3).length;
}

export function addComment(spuId: number, comment: Comment) {
  const comments = commentsOf(spuId);
  // Compares the times as text, so they must share one format that sorts by date. With equal times
  // the new review goes in front.
  const newer = comments.filter(({ updatedAt }) => updatedAt > comment.updatedAt);
  comments.splice(newer.length, 0, comment);
  recount(spuId);
}

export function dropComment(spuId: number, id: number) {
  written().set(
    spuId,
    commentsOf(spuId).filter((comment) => comment.id !== id),
  );
  recount(spuId);
}

/** By the code of the filter: all, good, middle, bad, with pictures. */
export const commentFilters: ((comment: Comment) => boolean)[] = [
  () => true,
  ({ star }) => star > 3,
  ({ star }) => star === 3,
  ({ star }) => star < 3,
  ({ imageList }) => !!imageList,
];

export function commentStatistics(spuId: number): CommentStatistics {
  const comments = commentsOf(spuId);
  const count = (matches: (comment: Comment) => boolean) => comments.filter(matches).length;
  const withStars = (stars: number) => count(({ star }) => star === stars);
  return {
    total: comments.length,
    five: withStars(5),
    four: withStars(4),
    three: withStars(3),
    two: withStars(2),
    one: withStars(1),
    hasImage: count(commentFilters[4]!),
    defaultFive: count(({ silent }) => !!silent),
  };
}
