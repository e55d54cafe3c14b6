import type { PostMaterial } from '@/shell/api/app/web';
import { OnePostTypeEnum } from '@/widgets/enums';

/** The product that a material's poster and card lead to; none for a general post. */
export const productOf = ({ type, spuId }: Pick<PostMaterial, 'type' | 'spuId'>) =>
  (type === OnePostTypeEnum.PRODUCT && spuId) || undefined;

/** The page of the mini-program that a material's card opens. */
export function sharePath(material: Pick<PostMaterial, 'type' | 'spuId'>, inviteCode?: string | null) {
  const spuId = productOf(material);
  if (spuId) return `/pages/home/productDetail?spuId=${spuId}${inviteCode ? `&inviteCode=${inviteCode}` : ''}`;
  return inviteCode ? `/pages/home/index?inviteCode=${inviteCode}` : 'pages/home/index';
}
