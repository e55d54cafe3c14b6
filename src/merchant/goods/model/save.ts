import type { SpuEditDetail, SpuEditRequest } from '@/shell/api/app/merchant';
import type { SpuFeature } from '@/shell/api/app/product';
import { parseJson, withPresent } from '@/widgets/data/records';
import { isInCents } from '@/widgets/data/validation';
import { HiddenEnum, ServicesList } from '@/widgets/enums';
import { attributeOf, clampRatio, loadDraft, type Draft } from './draft';
import { hasBadSupplyPrice, hasEmptyFigure, sentSku, type SkuRow } from './matrix';
import { priceRange } from './prices';

/** What the form shows in red after a save that was refused. */
export type Flag = keyof Draft | 'matrix' | 'figures';
export interface Fault {
  flag?: Flag;
  message: string;
}

/** In the order of the checks; the merchant is told the last. */
export function faultsOf(draft: Draft, rows: SkuRow[], serviceRate: number): Fault[] {
  const unfilled = (name: string) => `请检查${name}是否填写`;
  type Check = [fails: boolean, message: string, flag?: Flag];
  const checks: Check[] = [
    [!draft.name, unfilled('商品标题'), 'name'],
    [!draft.description, unfilled('商品详情'), 'description'],
    [!draft.originalPrice, unfilled('划线价'), 'originalPrice'],
    [!isInCents(draft.originalPrice), '商品划线价最多两位小数'],
    [Number.isNaN(parseFloat(draft.anchorProportion)), unfilled('主播佣金比例'), 'anchorProportion'],
    [!draft.unit, unfilled('单位'), 'unit'],
    [!draft.freightId, unfilled('运费模版'), 'freightId'],
    [!rows.length, '请设置商品规格', 'matrix'],
    ...rows.flatMap((row, index): Check[] => [
      [!draft.locked && hasEmptyFigure(row), '商品规格参数不能为空', 'figures'],
      [!draft.locked && !isInCents(row.price), `第${index + 1}行商品售卖价最多两位小数`],
      [!draft.locked && !isInCents(row.originalPrice), `第${index + 1}行商品划线价最多两位小数`],
      [hasBadSupplyPrice(row, serviceRate), `第${index + 1}行商品供货价异常`],
    ]),
    [draft.categories.length < 3, '请选择商品类目', 'categories'],
    [!draft.mainImage, '请上传商品主图', 'mainImage'],
    [!draft.imageList.length, '请上传商品轮播图', 'imageList'],
    [!draft.content.length, '请上传商品详情图', 'content'],
  ];
  return checks.filter(([fails]) => fails).map(([, message, flag]) => ({ message, flag }));
}

/** The guarantees that are on, in the order of their table. */
export const servicesOf = ({ services }: Draft) => [...ServicesList.keys()].filter((one) => services.includes(one));

/** What else the platform has written there stays. */
function featureOf(draft: Draft): string {
  const { services: _, advertise: __, ...others } = parseJson<SpuFeature>(draft.stored?.spu.feature, {});
  return JSON.stringify({ services: servicesOf(draft), advertise: draft.advertise, ...others });
}

/** An untouched switch doesn't turn "taken off by the platform" into the merchant's own choice. */
function hiddenOf({ onShelf, stored }: Draft): number {
  return onShelf ? HiddenEnum.SHELVES : stored?.spu.hidden || HiddenEnum.MERCHANTS;
}

/** Since the product was loaded it may have been taken off the shelf, or a colleague has uploaded other pictures. */
export function withPresentFields(draft: Draft, tried: Draft[], present?: SpuEditDetail | null): Draft {
  const { stored, offer } = draft;
  if (!stored || !present?.spu) return draft;
  const attributes = offer?.attributes.map((one) => {
    const isChanged =
      one.chosen !== attributeOf(stored, one.id) ||
      tried.some((sent) => sent.offer?.attributes.some(({ id, chosen }) => id === one.id && chosen !== one.chosen));
    return isChanged ? one : { ...one, chosen: attributeOf(present, one.id) };
  });
  return {
    ...withPresent(draft, [loadDraft(stored), ...tried], loadDraft(present)),
    offer: offer && { ...offer, attributes: attributes ?? [] },
  };
}

/** The form doesn't show a slogan that stands only on the product, so nobody has meant to clear it. */
function sloganOf({ advertise, stored }: Draft): string {
  if (advertise || !stored || loadDraft(stored).advertise) return advertise;
  return stored.spu.advertise ?? '';
}

/** On phones a tap on the button doesn't leave the field, so what was typed may not be clamped yet. */
function ratioOf({ anchorProportion: typed, stored }: Draft): number {
  return Number(typed === String(stored?.spu.anchorProportion) ? typed : clampRatio(typed));
}

/** Without the category's list the stored values go back as they came. */
const attributesOf = ({ offer, stored }: Draft) =>
  offer?.attributes.length
    ? offer.attributes.map(({ id, chosen }) => ({ attributeId: id, attributeValue: chosen }))
    : (stored?.spuAttributeList ?? []);

/** For a draft without faults. */
export function requestOf(draft: Draft, rows: SkuRow[]): SpuEditRequest {
  return {
    spu: {
      id: draft.stored?.spu.id,
      name: draft.name,
      advertise: sloganOf(draft),
      description: draft.description,
      originalPrice: draft.originalPrice,
      anchorProportion: ratioOf(draft),
      unit: draft.unit,
      tagList: draft.tags.join(),
      type: draft.type,
      isVirtual: draft.isVirtual ? 1 : 0,
      hidden: hiddenOf(draft),
      freightId: draft.freightId,
      brandId: draft.brandId,
      categoryId: draft.categories[2]!.id,
      mainImage: draft.mainImage,
      video: draft.video,
      imageList: draft.imageList.join(),
      content: draft.content.join(),
      ...priceRange(rows),
      feature: featureOf(draft),
    },
    skuList: rows.map((row) => sentSku(row, draft)),
    spuAttributeList: attributesOf(draft),
    isSkuChange: draft.isSkuChange,
  };
}
