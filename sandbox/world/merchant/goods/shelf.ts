import type { MerchantSku, MerchantSpuRow, SentSku, SkuPriceChange } from '@/shell/api/app/merchant';
import type { Id } from '@/shell/api/endpoint';
import { DecimalMath, type Amount } from '@/shell/money';
import { isInCents } from '@/widgets/data/validation';
import { AuditStatusEnum, DeletedEnum, HiddenEnum, SpuTypeEnum } from '@/widgets/enums';
import { Refusal } from '../../../endpoints';
import { lazyState, makeAllState } from '../../../state';
import { findProduct, products } from '../../catalogue/goods';
import type { Product } from '../../catalogue/productRecord';
import { findShop } from '../../catalogue/shops/shops';

/** With `tenantId`, only a product of that shop. */
export function storedProduct(id: Id | undefined, tenantId?: number): Product {
  const product = findProduct(id ?? 0);
  if (!product || product.spu.deleted) throw new Refusal('商品不存在');
  if (tenantId !== undefined && product.spu.tenantId !== tenantId) throw new Refusal('无权操作其他店铺的商品');
  return product;
}

/** Every change begins here: demo orders and activities are made from the goods as they were at first. */
export function productToChange(id: Id | undefined, tenantId?: number): Product {
  makeAllState();
  return storedProduct(id, tenantId);
}

export const storedSkus = ({ skus }: Product) => skus.filter(({ deleted }) => !deleted);

export function storedSku(product: Product, id: Id | undefined): MerchantSku {
  const sku = storedSkus(product).find((one) => one.id === Number(id));
  if (!sku) throw new Refusal('商品规格已变更，请刷新后重试');
  return sku;
}

/** What merchants and operators list, on the shelf or not; what was published here comes first. */
export function shelfRows(query: { tenantId?: Id; type?: Id; name?: string }): MerchantSpuRow[] {
  const is = (wanted: Id | undefined, value: number) => wanted == null || Number(wanted) === value;
  const name = (query.name ?? '').trim().toLowerCase();
  return [...products().values()]
    .filter(({ spu }) => !spu.deleted && is(query.tenantId, spu.tenantId) && is(query.type, spu.type))
    .filter(({ spu }) => spu.name.toLowerCase().includes(name))
    .sort((a, b) => (b.publishedAt ?? 0) - (a.publishedAt ?? 0))
    .map((product) => ({ ...product.spu, totalStock: storedSkus(product).reduce((sum, sku) => sum + sku.stock, 0) }));
}

/** What the platform has taken off, or not yet passed, isn't the merchant's to move. */
export function setShelfAsMerchant({ spu }: Product, hidden: number) {
  if (spu.hidden === hidden) return;
  if (spu.hidden === HiddenEnum.PLATFORM) throw new Refusal('该商品已被平台下架，请联系平台');
  if (spu.hidden === HiddenEnum.PENDING) throw new Refusal('该商品正在审核中');
  spu.hidden = hidden ? HiddenEnum.MERCHANTS : HiddenEnum.SHELVES;
}

export function deleteProduct({ spu, skus }: Product) {
  for (const record of [spu, ...skus]) record.deleted = DeletedEnum.DELETE;
}

export function readAmount(typed: Amount, name: string): number {
  const amount = String(typed ?? '').trim() ? Number(typed) : NaN;
  if (!Number.isFinite(amount) || amount < 0) throw new Refusal(`请填写正确的${name}`);
  return amount;
}

/** Of what buyers see and pay. Supply prices stay unrounded. */
export function checkCents(amount: Amount, name: string) {
  if (!isInCents(amount)) throw new Refusal(`${name}最多两位小数`);
}

export function readStock(typed: Amount): number {
  const stock = readAmount(typed, '库存');
  if (!Number.isInteger(stock)) throw new Refusal('请填写正确的库存');
  return stock;
}

function readSupplyPrice(typed: Amount, price: number, tenantId: number): number {
  const amount = readAmount(typed, '供货价');
  if (amount > DecimalMath.mul(price, DecimalMath.sub(1, findShop(tenantId)?.serviceRate)))
    throw new Refusal('供货价不得大于销售价减去平台服务费');
  return amount;
}

export function readPrices(row: SentSku | SkuPriceChange, index: number, tenantId: number) {
  const price = readAmount(row.price, '销售价');
  // Only local shops give things away, such as a place at an event.
  if (!price && row.type !== SpuTypeEnum.SHOP) throw new Refusal('请填写正确的销售价');
  const originalPrice = readAmount(row.originalPrice, '划线价');
  checkCents(price, `第${index + 1}行商品售卖价`);
  checkCents(originalPrice, `第${index + 1}行商品划线价`);
  return { price, originalPrice, costPrice: readSupplyPrice(row.costPrice, price, tenantId) };
}

/** Brings what product and variants repeat of each other up to date. */
export function align(product: Product) {
  const { spu } = product;
  const skus = storedSkus(product);
  const prices = skus.map(({ price }) => price);
  Object.assign(spu, { minPrice: Math.min(...prices), maxPrice: Math.max(...prices) });
  for (const sku of skus) Object.assign(sku, { name: spu.name, mainImage: spu.mainImage, type: spu.type });
}

/** All rows or none. */
export function setPrices(product: Product, rows: SkuPriceChange[]) {
  const changes = rows.map(
    (row, index) => [storedSku(product, row.id), readPrices(row, index, product.spu.tenantId)] as const,
  );
  for (const [sku, prices] of changes) Object.assign(sku, prices);
  align(product);
}

export function askForSupplyPrices(product: Product, rows: SkuPriceChange[]) {
  const changes = rows.map(({ id, changePrice }) => {
    const sku = storedSku(product, id);
    return [sku, readSupplyPrice(changePrice, sku.price, sku.tenantId)] as const;
  });
  for (const [sku, changePrice] of changes) sku.changePrice = changePrice;
  Object.assign(product.spu, { auditStatus: AuditStatusEnum.PENDING, auditMessage: null });
}

/** The supply prices that each operator was last shown. Their decision names none. */
const shownPrices = lazyState(() => new Map<string, string>());
const viewOf = ({ spu }: Product, token?: string) => `${spu.id} ${token}`;
const askedPrices = (product: Product) =>
  storedSkus(product)
    .map(({ changePrice }) => changePrice)
    .join();

export function productToAudit(id: Id, token?: string): Product {
  const product = storedProduct(id);
  shownPrices().set(viewOf(product, token), askedPrices(product));
  return product;
}

interface PriceAudit {
  spuId: Id;
  pass: boolean;
  message?: string;
  /** Of the operator who decides. */
  token?: string;
}

/** The platform's decision on the supply prices that a shop has asked for. */
export function auditPrices({ spuId, pass, message, token }: PriceAudit) {
  const product = productToChange(spuId);
  const { spu } = product;
  if (spu.auditStatus !== AuditStatusEnum.PENDING) throw new Refusal('该商品不在待审核状态');
  const asked = askedPrices(product);
  if ((shownPrices().get(viewOf(product, token)) ?? asked) !== asked) throw new Refusal('供货价有变化，请重新审核');
  spu.auditStatus = pass ? AuditStatusEnum.PASS : AuditStatusEnum.REJECT;
  spu.auditMessage = message ?? null;
  if (pass) for (const sku of storedSkus(product)) sku.costPrice = sku.changePrice ?? sku.costPrice;
}

export const shelfHandles = { auditPrices };
