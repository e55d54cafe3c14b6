/*
 * Reads, writes and toggles the signed-in user's reviews of order lines.
 */
import { order } from '@/shell/api/app/order';
import { answer } from '../../../endpoints';
import { reviewOfLine, toggleReview, writeReview } from '../../../world/checkout/review/reviews';

export const reviews = answer(order, {
  // A line without a review is answered with null, not with a refusal.
  getOrderCommentDetail: ({ orderSkuId }, { user }) => reviewOfLine(user.id, orderSkuId) ?? null,
  editOrderComment(request, { user }) {
    writeReview(user.id, request);
    return null;
  },
  toggleOrderComment({ id }, { user }) {
    toggleReview(user.id, id);
    return null;
  },
});
