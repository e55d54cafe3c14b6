import { expect, test } from 'vitest';
import { clampRatio, loadDraft, readOffer, type Draft } from '@/merchant/goods/model/draft';
import {
  buildMatrix,
  fillSupplyPrices,
  loadMatrix,
  noFigures,
  setInBatch,
  type SkuRow,
} from '@/merchant/goods/model/matrix';
import { loadPriceRow, typePrice } from '@/merchant/goods/model/prices';
import { faultsOf, requestOf } from '@/merchant/goods/model/save';
import type { MerchantSku, MerchantSpu, SkuPrice } from '@/shell/api/app/merchant';
import { findProduct, products } from '../../../sandbox/world/catalogue/goods';
import { categoryInfo, editDetail, saveProduct } from '../../../sandbox/world/merchant/goods/publishing';
import { findShop } from '../../../sandbox/world/catalogue/shops/shops';

const detail = editDetail(findProduct(1)!);
const draftOf = (spu: Partial<MerchantSpu> = {}) => loadDraft({ ...detail, spu: { ...detail.spu, ...spu } });
const sku = (fields: Partial<MerchantSku>) => ({ ...detail.skuList![0]!, ...fields });
const row = (figures: Partial<SkuRow> = {}): SkuRow => ({
  ...loadMatrix([sku({ price: 100, costPrice: 90 })], false)[0]!,
  ...figures,
});
const spec = (name: string, ...option: string[]) => ({ name, option, options: [] });

test('the first specification varies fastest, and one without values takes no part', () => {
  const rows = buildMatrix([spec('颜色', '红', '蓝'), spec('款式'), spec('2', 'S', 'M', 'L')]);
  const { skuList } = requestOf(draftOf(), rows);
  expect(skuList.map(({ specValues }) => specValues).join()).toBe('红@S,蓝@S,红@M,蓝@M,红@L,蓝@L');
  expect(skuList[0]).toMatchObject({ specNames: '颜色@2', unit: '箱', hidden: 0, height: 1, image: '', sorts: 0 });
  expect(skuList[0]).not.toHaveProperty('id');
});

test('batch setting writes what is filled in into the marked rows', () => {
  const rows = setInBatch([row({ select: true }), row()], { ...noFigures, price: '7' });
  expect(rows).toEqual([row({ select: true, price: '7' }), row()]);
});

test('automatic supply prices are exact, and leave rows without a readable price alone', () => {
  const prices = ['39.99', '0.7', '', '1..2'];
  const rows = fillSupplyPrices(
    prices.map((price) => row({ price })),
    0.1,
  );
  expect(rows.map(({ costPrice }) => costPrice)).toEqual(['35.991', '0.63', '90', '90']);
});

test.each<[string, Partial<Draft>, Partial<SkuRow>[], string | undefined]>([
  ['a supply price at the cap', {}, [{}], undefined],
  ['two above it', {}, [{}, { costPrice: '90.01' }, { costPrice: '91' }], '第3行商品供货价异常'],
  ['a supply price that is no number', {}, [{ costPrice: '9o' }], '第1行商品供货价异常'],
  ['a sale price that is no number', {}, [{ price: '.', costPrice: '0' }], '第1行商品供货价异常'],
  ['a third decimal in a sale price', {}, [{}, { price: '100.001' }], '第2行商品售卖价最多两位小数'],
  ['one in a crossed-out price', {}, [{ originalPrice: '120.999' }], '第1行商品划线价最多两位小数'],
  ["one in the product's crossed-out price", { originalPrice: '9.999' }, [{}], '商品划线价最多两位小数'],
  ['one in a supply price', {}, [{ price: '19.99', costPrice: '17.991' }], undefined],
  ['one that is locked', { locked: true }, [{ price: '100.001' }], undefined],
  ['an empty figure', {}, [{ stock: '' }], '商品规格参数不能为空'],
  ['an empty figure that is locked', { locked: true }, [{ stock: '' }], undefined],
  ['no rows', {}, [], '请设置商品规格'],
  ['three fields', { name: '', unit: '', freightId: undefined }, [{}], '请检查运费模版是否填写'],
  ['a lone point as the ratio', { anchorProportion: '.' }, [{}], '请检查主播佣金比例是否填写'],
  ['no pictures', { imageList: [], content: [] }, [{}], '请上传商品详情图'],
])('a save with %s', (_, fields, rows, told) => {
  expect(faultsOf({ ...draftOf(), ...fields }, rows.map(row), 0.1).at(-1)?.message).toBe(told);
});

test.each<[Partial<Draft>, Partial<SkuRow>, string]>([
  [{}, { price: '100.001' }, '第2行商品售卖价最多两位小数'],
  [{}, { originalPrice: '1e-3' }, '第2行商品划线价最多两位小数'],
  [{ originalPrice: '9.999' }, {}, '商品划线价最多两位小数'],
])('the server refuses a third decimal too: %j %j', (fields, figures, message) => {
  const request = requestOf({ ...draftOf(), ...fields }, [row(), row(figures)]);
  expect(() => saveProduct(request, detail.spu.tenantId)).toThrow(message);
});

test('the ratio is kept between 0 and 0.3', () => {
  expect(['0.5', '-1', '0.12', '', '0.2元'].map(clampRatio)).toEqual(['0.3', '0', '0.12', '0', '0.2']);
});

test('a save compares prices as numbers, and keeps what the editor does not show', () => {
  const draft = draftOf({ hidden: 2, feature: '{"fakeSales":7,"advertise":"甜","services":[3,9,0]}' });
  expect(
    requestOf({ ...draft, offer: readOffer(null, detail) }, [row({ price: '10' }), row({ price: '9' })]),
  ).toMatchObject({
    spu: { minPrice: 9, maxPrice: 10, hidden: 2, feature: '{"services":[0,3],"advertise":"甜","fakeSales":7}' },
    spuAttributeList: detail.spuAttributeList,
  });
});

test('a slogan is cleared, and a ratio clamped, only by the merchant', () => {
  const draft = draftOf({ anchorProportion: 0.4 });
  expect(requestOf({ ...draft, advertise: '' }, []).spu).toMatchObject({ advertise: '', anchorProportion: 0.4 });
  expect(requestOf({ ...draft, anchorProportion: '0.5' }, []).spu.anchorProportion).toBe(0.3);
});

test('every demo product can be saved, and is as it was afterwards', () => {
  for (const product of products().values()) {
    const stored = structuredClone(editDetail(product));
    const { feature, categoryId, tenantId } = stored.spu;
    const draft = { ...loadDraft(stored), offer: readOffer(categoryInfo(categoryId), stored) };
    const rows = loadMatrix(stored.skuList!, draft.locked).map((one) => ({ ...one, stock: one.stock || '0' }));
    expect(faultsOf(draft, rows, Number(findShop(tenantId)!.serviceRate))).toEqual([]);
    saveProduct(requestOf(draft, rows), tenantId);

    // A size of 0 goes out as 1.
    const skuList = stored.skuList!.map(({ length: _, width: __, height: ___, ...rest }) => rest);
    expect(editDetail(product)).toMatchObject({
      ...stored,
      spu: { ...stored.spu, feature: product.spu.feature },
      skuList,
    });
    expect(JSON.parse(product.spu.feature!)).toEqual({ advertise: '', ...JSON.parse(feature!) });
  }
});

test.each<[SkuPrice, string, object | string]>([
  ['costPrice', '90', { costPrice: '90' }],
  ['costPrice', '90.01', 'aboveCap'],
  ['changePrice', '90.01', 'aboveCap'],
  ['price', '50', { price: '50', costPrice: 45 }],
  ['price', '', { price: '', costPrice: '' }],
  ['originalPrice', '12.', { originalPrice: '12.' }],
  ['originalPrice', '12.345', {}],
  ['originalPrice', '100000001', { originalPrice: 100000000 }],
])('typing into %s the text "%s"', (field, text, result) => {
  const before = loadPriceRow(sku({ price: 100, costPrice: 60 }), 'costPrice');
  expect(typePrice(before, field, text, 0.1)).toEqual(typeof result === 'string' ? result : { ...before, ...result });
});

test('a derived supply price can be shortened, but takes no further decimal', () => {
  const derived = loadPriceRow(sku({ price: 19.99, costPrice: 18.7906 }), 'costPrice');
  expect(typePrice(derived, 'costPrice', '18.790', 0.06)).toMatchObject({ costPrice: '18.790' });
  expect(typePrice(derived, 'costPrice', '17.79061', 0.06)).toBe(derived);
});
