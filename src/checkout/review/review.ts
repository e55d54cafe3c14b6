import type { OrderComment, Ratings } from '@/shell/api/app/afterPurchase';
import { splitList } from '@/widgets/data/records';
import { failedCheck } from '@/widgets/data/validation';

export const MOST_CHARACTERS = 500;

/** What the buyer fills in. A rating of 0 has not been given. */
export interface ReviewForm extends Ratings {
  content: string;
  pictures: string[];
  video: string;
  anonymous: boolean;
}

export const formOf = (review?: Partial<OrderComment>): ReviewForm => ({
  content: review?.content ?? '',
  pictures: splitList(review?.imageList),
  video: review?.video ?? '',
  anonymous: !!review?.anonymous,
  star: review?.star ?? 0,
  serviceStar: review?.serviceStar ?? 0,
  environmentStar: review?.environmentStar ?? 0,
  valueStar: review?.valueStar ?? 0,
});

export const captionsOf = (localShop: boolean): [keyof Ratings, string][] => [
  ['star', localShop ? '综合评价' : '商品评分'],
  ['serviceStar', '服务评价'],
  ['environmentStar', localShop ? '环境评价' : '物流评价'],
  ['valueStar', '品质评价'],
];

/** What keeps a review from being sent. */
export const faultOf = (form: ReviewForm) =>
  failedCheck(
    [
      [form.content.length <= MOST_CHARACTERS, '内容不得超过500个字'],
      [form.star, '请进行商品评分'],
      [form.serviceStar, '请进行服务态度评分评分'],
      [form.environmentStar, '请进行服务技术评分'],
      [form.valueStar, '请进行性价比评分'],
      [form.content || form.pictures.length, '评价内容或图片，不可以都为空哦~'],
    ],
    'last',
  );
