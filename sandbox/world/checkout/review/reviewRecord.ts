/*
 * Stores a review in its order and mirrors it as a comment on the product's page. The order keeps
 * the full record, while the page shows a comment only for a review with normal status.
 * `addReview` is for new reviews; after a change to an existing one, `publish` has to be called
 * again.
 */
import type { OrderComment, OrderCommentRequest } from '@/shell/api/app/afterPurchase';
import type { OrderSku } from '@/shell/api/app/order';
import { CommentStatusEnum } from '@/widgets/enums';
import { pictureUrl } from '../../../origin';
import { newId, timeText } from '../../../state';
import { findUser } from '../../account/accounts';
import { addComment, dropComment } from '../../catalogue/comments';
import type { KeptOrder } from '../orders/orderRecord';

export type ReviewFields = Omit<OrderCommentRequest, 'id' | 'orderId' | 'orderSkuId'>;

export const allStars = (star: number) => ({ star, serviceStar: star, environmentStar: star, valueStar: star });

/** Brings the product's page in step with a review. */
export function publish(order: KeptOrder, line: OrderSku, review: OrderComment, updatedAt = timeText()) {
  // Dropping first lets one function serve new, edited and closed reviews: an edit doesn't leave a
  // duplicate, and a closed review simply isn't added back.
  dropComment(line.spuId, review.id);
  if (review.status !== CommentStatusEnum.NORMAL) return;
  // Anonymity affects the page alone; the review still sits in its buyer's order.
  const { avatar = '', nickname = '' } = review.anonymous
    ? { avatar: pictureUrl('resource/default-avatar.png'), nickname: '匿名用户' }
    : findUser(order.userId)!;
  const { id, star, content, imageList, video } = review;
  const { specValues } = line;
  addComment(line.spuId, {
    id,
    avatar,
    nickname,
    star,
    content: content ?? '',
    imageList,
    video,
    specValues,
    updatedAt,
  });
}

/** Writes a review into its order and links the line to it. */
export function addReview(
  order: KeptOrder,
  line: OrderSku,
  fields: ReviewFields & Partial<Pick<OrderComment, 'status' | 'reply'>>,
  time?: string,
) {
  // `fields` comes last so that a given `status` replaces the normal one, as the demo review
  // closed by the platform needs.
  const review = { id: newId(), orderId: order.id, orderSkuId: line.id, status: CommentStatusEnum.NORMAL, ...fields };
  (order.reviews ??= []).push(review);
  // This link marks the line as reviewed; `writeReview` refuses a second review by it.
  line.commentId = review.id;
  publish(order, line, review, time);
}
