import { CommentStatusEnum, OrderStatusEnum } from '@/widgets/enums';
import type { KeptOrder } from '../orders/orderRecord';
import { addReview, allStars } from './reviewRecord';

const reviews = [
  {
    ...allStars(5),
    content: '豆香很足，汤色清亮，泡了三道还有回甘。罐子也精致，送长辈很合适。',
    reply: '感谢您的喜欢！建议用85℃左右的水冲泡，口感更鲜爽。',
  },
  { ...allStars(3), content: '还算新鲜。想要更便宜的可以私下找我拼单。', status: CommentStatusEnum.OFFICE_CLOSE },
];

/** Reviews the first line of finished orders with two: a fully reviewed order no longer offers its reviews. */
export function reviewSome(orders: KeptOrder[]) {
  const finished = orders.filter((one) => one.status === OrderStatusEnum.DONE && one.orderSkuList.length > 1);
  reviews.forEach((review, index) => {
    const order = finished[index]!;
    const line = order.orderSkuList[0]!;
    addReview(order, line, { ...review, imageList: line.image, anonymous: 0 }, order.completeTime!);
  });
}
