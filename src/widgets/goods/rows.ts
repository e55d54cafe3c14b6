import type { Spu } from '@/shell/api/app/product';
import { picture } from '@/shell/config';
import { humanizedNum } from '@/shell/format';
import { DecimalMath } from '@/shell/money';
import { parseJson, soldCount, splitList } from '../data';
import { SpuTypeEnum } from '../enums';

const tagPictures: Record<number, string> = {
  [SpuTypeEnum.NORMAL]: 'resource/kivo/home-free-tag.png',
  [SpuTypeEnum.EXCHANGE]: 'resource/kivo/home-exchange-tag.png',
  [SpuTypeEnum.COMMISSION]: 'resource/kivo/home-commission-tag.png',
};
/** The picture, 32 by 16, that marks goods of the malls. */
export const typeTag = (type: number | undefined) => {
  const path = tagPictures[type ?? -1];
  return path && picture(path);
};

/** For the recommended goods: what it has sold, even if nothing, and the slogan that the platform wants shown. */
export function feedRow<Row extends Pick<Spu, 'sales' | 'feature'>>(row: Row) {
  return {
    ...row,
    sales: String(humanizedNum(soldCount(row))),
    advertise: parseJson<{ advertise?: string }>(row.feature, {}).advertise ?? '',
  };
}

export type FeedRow = ReturnType<typeof feedRow<Spu>>;

/** The share of good reviews as a percentage; "0" without any. */
export function goodRate(good: number | undefined, total: number | undefined): string {
  if (!good || !total) return '0';
  return `${DecimalMath.mul(DecimalMath.format(DecimalMath.div(good, total), 2), 100)}%`;
}

/** For lists: tags as a list, and what buyers think. */
export const ratedRow = (spu: Spu) => ({
  ...spu,
  tagList: splitList(spu.tagList),
  commentTotalLabel: humanizedNum(spu.commentTotal ?? 0),
  commentGoodRate: goodRate(spu.commentGood, spu.commentTotal),
});
export type RatedRow = ReturnType<typeof ratedRow>;

export const commentLine = ({ commentTotal, commentTotalLabel, commentGoodRate }: RatedRow) =>
  commentTotal ? `${commentTotalLabel}条评价 ${commentGoodRate}好评` : '暂无评价';
