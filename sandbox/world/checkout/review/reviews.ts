/*
 * Lets buyers write, change, close and reopen reviews of their order lines. Input is checked
 * before anything is touched, then the review is stored or altered in place and the product's page
 * is brought up to date through `publish`. Reviewing the lines one by one also drives the order's
 * status.
 */
import type { OrderCommentRequest } from '@/shell/api/app/afterPurchase';
import type { Id } from '@/shell/api/endpoint';
import { CommentStatusEnum, OrderStatusEnum } from '@/widgets/enums';
import { Refusal } from '../../../endpoints';
import { timeText } from '../../../state';
import { findLine, findOrder, ordersOf } from '../orders/orders';
import { addReview, allStars, publish, type ReviewFields } from './reviewRecord';

const { CUSTOMER_CLOSE, NORMAL, OFFICE_CLOSE } = CommentStatusEnum;

/**
 * Refuses if the line isn't this user's; a line of theirs without a review gives undefined.
 */
export const reviewOfLine = (userId: number, orderSkuId: Id) =>
  findLine(orderSkuId, userId).order.reviews?.find((review) => review.orderSkuId === Number(orderSkuId));

/** A review that its writer may still change. */
function ownReview(userId: number, id: Id) {
  // Searching only the user's own visible orders is the ownership check, which is why `findLine`
  // below needs no user.
  const review = ordersOf(userId)
    .flatMap((order) => order.reviews ?? [])
    .find((one) => one.id === Number(id));
  if (!review) throw new Refusal('评价不存在');
  if (review.status === OFFICE_CLOSE) throw new Refusal('评价已被平台关闭');
  return { review, ...findLine(review.orderSkuId) };
}

/**
 * Copies named fields only, so a request can't set the status or reply of a review.
 */
function fieldsOf(request: OrderCommentRequest): ReviewFields {
  const { content, imageList, video, anonymous, star, serviceStar, environmentStar, valueStar } = request;
  const ratings = { star, serviceStar, environmentStar, valueStar };
  // A missing rating fails the comparison too, so all four are required.
  if (!Object.values(ratings).every((stars) => stars >= 1 && stars <= 5)) throw new Refusal('请完成评分');
  // Text or pictures will do, but a video alone won't.
  if (!content && !imageList) throw new Refusal('请填写评价内容');
  return { content, imageList, video, anonymous, ...ratings };
}

/** The last reviewed line completes its order. */
export function writeReview(userId: number, request: OrderCommentRequest) {
  const fields = fieldsOf(request);
  if (request.id) {
    const { review, order, line } = ownReview(userId, request.id);
    // The status isn't among the fields, so editing a review that its writer has closed doesn't
    // bring it back to the page.
    return publish(order, line, Object.assign(review, fields));
  }
  const { order, line } = findLine(request.orderSkuId, userId);
  if (line.commentId) throw new Refusal('该商品已评价');
  if (order.status !== OrderStatusEnum.COMMENT && order.status !== OrderStatusEnum.DONE)
    throw new Refusal('订单不能评价');
  addReview(order, line, fields);
  // With two lines, the first review stops here and leaves the status alone; the second completes
  // the order.
  if (!order.orderSkuList.every(({ commentId }) => commentId)) return;
  order.status = OrderStatusEnum.DONE;
  order.commentId = line.commentId;
  // An order that was already done keeps its earlier completion time.
  order.completeTime ??= timeText();
}

export function toggleReview(userId: number, id: Id) {
  const { review, order, line } = ownReview(userId, id);
  // Only the writer's own closing can be undone here, as `ownReview` has already refused reviews
  // closed by the platform.
  review.status = review.status === NORMAL ? CUSTOMER_CLOSE : NORMAL;
  publish(order, line, review);
}

export const reviewHandles = {
  /** The buyer reviews what is left to review of an order that has arrived. */
  review({ orderId, star = 5, content = '很满意，会再来' }: { orderId: number; star?: number; content?: string }) {
    const { userId, orderSkuList } = findOrder(orderId);
    for (const { id, commentId } of orderSkuList) {
      // Lines already reviewed are skipped, since `writeReview` would refuse them and break off
      // the loop.
      if (!commentId) writeReview(userId, { orderId, orderSkuId: id, content, anonymous: 0, ...allStars(star) });
    }
  },
};
