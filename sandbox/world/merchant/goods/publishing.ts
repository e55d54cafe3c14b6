import type { CategoryInfo, MerchantSku, SentSku, SpuEditDetail, SpuEditRequest } from '@/shell/api/app/merchant';
import { splitList } from '@/widgets/data/records';
import { AuditStatusEnum, DeletedEnum, HiddenEnum, ShopTypeEnum, SpuTypeEnum } from '@/widgets/enums';
import { Refusal } from '../../../endpoints';
import { clock, makeAllState, newId, lazyState } from '../../../state';
import { products, skusById } from '../../catalogue/goods';
import type { Product } from '../../catalogue/productRecord';
import { findShop } from '../../catalogue/shops/shops';
import { openBookings } from '../store/bookingSettings';
import { backPath, frontPath } from './backCategories';
import {
  align,
  checkCents,
  productToChange,
  readAmount,
  readPrices,
  readStock,
  setShelfAsMerchant,
  storedSku,
  storedSkus,
} from './shelf';

const unique = <Value>(values: Value[]) => [...new Set(values)];

/** The id of an attribute is its place here, counted from 1. */
const attributeNames = lazyState(() =>
  unique([...products().values()].flatMap(({ attributes }) => attributes.map(([name]) => name))),
);
const attributeId = (name: string) => attributeNames().indexOf(name) + 1;

const offered = (pairs: (readonly [name: string, value: string])[]) =>
  unique(pairs.map(([name]) => name)).map((name) => ({
    name,
    options: JSON.stringify(unique(pairs.filter(([other]) => other === name).map(([, value]) => value))),
  }));

const specPairs = ({ specNames, specValues }: MerchantSku) =>
  splitList(specNames, '@').map((name, index) => [name, splitList(specValues, '@')[index] ?? ''] as const);

/** A category offers what the goods in it have, or had. Each store is a brand. */
export function categoryInfo(categoryId: number): CategoryInfo {
  const goods = [...products().values()].filter(({ spu }) => spu.categoryId === categoryId);
  const attributes = offered(goods.flatMap((product) => product.attributes));
  return {
    attributeList: attributes.map((attribute) => ({ id: attributeId(attribute.name), ...attribute })),
    brandList: unique(goods.flatMap(({ spu }) => spu.brandId ?? [])).map((id) => ({
      id,
      name: findShop(id)?.shopName ?? '',
    })),
    specList: offered(goods.flatMap(({ skus }) => skus.flatMap(specPairs))),
  };
}

export const units = () => unique([...products().values()].flatMap(({ spu }) => spu.unit ?? []));

export const editDetail = (product: Product): SpuEditDetail => ({
  spu: product.spu,
  categoryList: backPath(product.spu.categoryId),
  spuAttributeList: product.attributes.map(([name, attributeValue]) => ({
    attributeId: attributeId(name),
    attributeValue,
  })),
  skuList: storedSkus(product),
});

function readSpu({ spu: sent }: SpuEditRequest) {
  const { name, description, advertise, feature, tagList, unit, isVirtual, freightId, categoryId } = sent;
  const { mainImage, imageList, content } = sent;
  if (!name?.trim()) throw new Refusal('请填写商品标题');
  if (backPath(categoryId).length < 3) throw new Refusal('请选择商品类目');
  const originalPrice = readAmount(sent.originalPrice, '划线价');
  checkCents(originalPrice, '商品划线价');
  return {
    name,
    description,
    feature,
    tagList,
    unit,
    isVirtual,
    freightId,
    categoryId,
    mainImage,
    imageList,
    content,
    advertise: advertise || null,
    video: sent.video || null,
    brandId: sent.brandId ?? null,
    originalPrice,
    anchorProportion: readAmount(sent.anchorProportion, '主播佣金比例'),
  };
}

function readSku(sent: SentSku, index: number, tenantId: number) {
  const { specNames, specValues, stockUnit, unit, hidden, length, width, height, sorts } = sent;
  return {
    specNames,
    specValues,
    stockUnit,
    unit,
    hidden,
    length,
    width,
    height,
    sorts,
    ...readPrices(sent, index, tenantId),
    image: sent.image || null,
    stock: readStock(sent.stock),
    weight: readAmount(sent.weight, '重量'),
  };
}

/** Above the ids of the demo's variants, which are their product's with two more digits. */
const FIRST_NEW_SKU = 100_000;

/** The old variants stay, as deleted: carts and orders still name them. */
function replaceSkus({ spu, skus }: Product, rows: ReturnType<typeof readSku>[]) {
  for (const sku of skus) sku.deleted = DeletedEnum.DELETE;
  const { id: spuId, tenantId, name, type, mainImage } = spu;
  const made = rows.map((row, index) => ({
    ...row,
    spuId,
    tenantId,
    name,
    type,
    mainImage,
    id: FIRST_NEW_SKU + newId(),
    isDefault: index === 0 ? 1 : 0,
    deleted: DeletedEnum.BEING,
  }));
  skus.unshift(...made);
  for (const sku of made) skusById().set(sku.id, sku);
}

function publish({ spu: sent }: SpuEditRequest, fields: ReturnType<typeof readSpu>, tenantId: number): Product {
  makeAllState();
  const type = sent.type ?? SpuTypeEnum.ORDINARY;
  const spu = {
    ...fields,
    id: newId(),
    tenantId,
    type,
    sales: 0,
    minPrice: 0,
    maxPrice: 0,
    sorts: 0,
    commentTotal: 0,
    commentGood: 0,
    ...(type === SpuTypeEnum.SHOP && { shopSpuType: ShopTypeEnum.GOODS }),
    hidden: sent.hidden ? HiddenEnum.MERCHANTS : HiddenEnum.SHELVES,
    deleted: DeletedEnum.BEING,
    auditStatus: AuditStatusEnum.PASS,
  };
  const product = { spu, skus: [], frontCategories: [], attributes: [], publishedAt: clock.now() };
  products().set(spu.id, product);
  if (type === SpuTypeEnum.SHOP) openBookings(spu.id, tenantId);
  return product;
}

/** Everything is read before anything is stored: a refused save changes nothing. */
export function saveProduct(request: SpuEditRequest, tenantId: number) {
  const { spu: sent, skuList, spuAttributeList, isSkuChange } = request;
  const fields = readSpu(request);
  if (!skuList?.length) throw new Refusal('请设置商品规格');
  const rows = skuList.map((row, index) => readSku(row, index, tenantId));
  const stored = sent.id ? productToChange(sent.id, tenantId) : undefined;
  const kept = stored && !isSkuChange ? skuList.map(({ id }) => storedSku(stored, id)) : undefined;

  if (stored) setShelfAsMerchant(stored, sent.hidden ?? HiddenEnum.SHELVES);
  const product = stored ?? publish(request, fields, tenantId);
  Object.assign(product.spu, fields);
  if (kept) kept.forEach((sku, index) => Object.assign(sku, rows[index]));
  else replaceSkus(product, rows);
  product.frontCategories = frontPath(fields.categoryId);
  product.attributes = spuAttributeList.flatMap(({ attributeId: id, attributeValue }): Product['attributes'] => {
    const name = attributeNames()[id - 1];
    return name && attributeValue ? [[name, attributeValue]] : [];
  });
  align(product);
}
