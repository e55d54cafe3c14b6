import type { ShopApply } from '@/shell/api/app/user/shopApplication';
import { splitList } from '@/widgets/data/records';
import { ValidationPatterns, type Check } from '@/widgets/data/validation';
import type { Kind } from '../application/kinds';

export const UNCHOSEN = '请选择';
export const LAST_STEP = 4;

const pictureFields = [
  'frontImage',
  'environmentImage',
  'licenseImage',
  'permitImage',
  'idCardPositive',
  'idCardBack',
] as const;
type PictureName = (typeof pictureFields)[number];

/** The application while it is filled in. Fields of the server that the form doesn't know travel along. */
export type Draft = Omit<ShopApply, PictureName> & Record<PictureName, string[]>;

const eachPicture = <Value>(valueOf: (field: PictureName) => Value) =>
  Object.fromEntries(pictureFields.map((field) => [field, valueOf(field)])) as Record<PictureName, Value>;

export const draftOf = (apply: ShopApply): Draft => ({
  id: null,
  typeId: null,
  industryFirstId: null,
  industrySecondId: null,
  isRead: 0,
  mergerName: UNCHOSEN,
  typeName: UNCHOSEN,
  ...apply,
  areaValue: [apply.province, apply.city, apply.area],
  ...eachPicture((field) => splitList(apply[field])),
});

export const requestOf = (draft: Draft, { shopType }: Kind, step: number): ShopApply => ({
  ...draft,
  ...(step === LAST_STEP && { isRead: 1 }),
  bank: (draft.bank ?? '').replaceAll(' ', ''),
  ...eachPicture((field) => draft[field].join()),
  shopType,
});

/** What a step asks for, in the order in which the applicant is told. */
export function checksOf(step: number, draft: Draft, kind: Kind): Check[] {
  const { mobile, isBankCard, isNormalEncode } = ValidationPatterns;
  const bank = draft.bank ?? '';
  switch (step) {
    case 1:
      return [
        [draft.name, '联系人不能为空'],
        [draft.phone, '电话不能为空'],
        [mobile.test(draft.phone ?? ''), '电话号码错误'],
        [draft.tenantName, `${kind.word}名称为空`],
        [`${draft.industryFirstId ?? ''}`, '行业分类为空'],
        [`${draft.typeId ?? ''}`, '经营品类为空'],
        [draft.frontImage.length, `请上传${kind.frontImage}`],
        [draft.account, '银行卡号为空'],
        [isBankCard.test(draft.account ?? ''), '请填写真实卡号'],
        [bank, '银行名称为空'],
        [isNormalEncode.test(bank) && bank.length >= 4, '请填写正确的银行名称'],
        [draft.openBank, '开户银行为空'],
        [draft.openName, '开户名称为空'],
        [draft.environmentImage.length, `请上传${kind.environmentImage}`],
      ];
    case 2:
      return [
        [draft.licenseImage.length, '请上传营业执照'],
        [draft.permitImage.length, '请上传许可证照'],
        [draft.location, `${kind.word}地址为空`],
        [draft.address, '请点击定位获取定位信息'],
      ];
    case 3:
      return [
        [draft.idCardPositive.length, '请上传正面照'],
        [draft.idCardBack.length, '请上传背面照'],
      ];
    default:
      return [];
  }
}
