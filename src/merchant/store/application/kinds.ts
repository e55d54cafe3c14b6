import type { ShopApply } from '@/shell/api/app/user/shopApplication';
import { config } from '@/shell/config';
import { ApplyShopType } from '@/widgets/enums';

const store = {
  shopType: ApplyShopType.BUSINESS as number,
  title: '门店合作',
  /** What the applicant is called. */
  word: '店铺',
  materialLabel: '实体店铺图',
  steps: ['提交资料', '资料审核', '开门营业'],
  formSteps: ['店铺信息', '资质信息', '法人信息', '合作协议签署'],
  frontImage: '门脸图',
  environmentImage: '店内环境图',
  articleId: config.agreementId as number,
};
export type Kind = typeof store;

const producer: Kind = {
  shopType: ApplyShopType.PRODUCER,
  title: '商家合作',
  word: '公司',
  materialLabel: '公司照片',
  steps: ['提交资料', '资料审核', '产品上架'],
  formSteps: ['商家信息', '资质信息', '法人信息', '合作协议签署'],
  frontImage: '公司招牌图',
  environmentImage: '公司环境图',
  articleId: config.producerId,
};

/** The words and the agreement of a kind of applicant. */
export const kindOf = (shopType: unknown) => [store, producer].find((kind) => `${kind.shopType}` === `${shopType}`);

/** Whether each of the form's four steps has been saved. */
export const enteredSteps = ({ name, licenseImage, idCardPositive, isRead }: ShopApply) =>
  [name, licenseImage, idCardPositive, isRead].map(Boolean);

/** A user's first application settles their kind. */
export const isOtherKind = (apply: ShopApply | null | undefined, wanted: Kind) =>
  typeof apply?.shopType === 'number' && apply.shopType !== wanted.shopType;
