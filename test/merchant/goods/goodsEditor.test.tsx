import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { isInvalid } from '@/checkout/cart/cart';
import type { SpuEditRequest } from '@/shell/api/app/merchant';
import { NavigationService } from '@/shell/navigation/service';
import { handles } from '../../../sandbox/handles';
import { cartOf } from '../../../sandbox/world/checkout/cart';
import { findProduct, findSku, findSpu, takeStock } from '../../../sandbox/world/catalogue/goods';
import { lineOf } from '../../../sandbox/world/checkout/orders/orderRecord';
import { productToChange } from '../../../sandbox/world/merchant/goods/shelf';
import {
  enter,
  fill,
  goBack,
  hold,
  lastSent,
  openApp,
  OWNER,
  press,
  pressLabelled,
  sent,
  signIn,
  waitForRoute,
} from '../../app';

beforeEach(() => signIn(OWNER));

const request = () => lastSent<SpuEditRequest>('editSpuAndSku')!;
const lineInCart = () => cartOf(1).find(({ sku }) => sku.id === 101)!;
const SUMMARY = '规格:5斤装,10斤装,';
async function save() {
  await press('编辑商品');
  await screen.findByText('编辑商品成功');
}

test('a new title and freight template change nothing else, and the checkout follows', async () => {
  const before = structuredClone(findProduct(1)!);
  await openApp('GoodsEdit', { id: 1 });
  await screen.findByText(SUMMARY);
  await fill('商品标题', '新苹果');
  await press('运费模版');
  await press('全国包邮');
  await press('确定');
  await save();

  const { spu, skus, attributes } = findProduct(1)!;
  expect(spu).toEqual({ ...before.spu, name: '新苹果', freightId: 1, feature: spu.feature });
  expect(JSON.parse(spu.feature!)).toEqual(JSON.parse(before.spu.feature!));
  expect(skus).toMatchObject(before.skus.map((sku) => ({ ...sku, name: '新苹果' })));
  expect(attributes).toEqual(before.attributes);
  expect(isInvalid(lineInCart())).toBe(false);
  expect(lineOf({ ...lineInCart().sku, skuId: 101, count: 1 }).freight.id).toBe(1);
});

test('what is sold while the editor is open stays sold, unless the merchant has set that stock', async () => {
  await openApp('GoodsEdit', { id: 3 });
  await fill('现货库存', '7');
  for (const skuId of [301, 302]) takeStock(skuId, 2);
  const left = findSku(301)!.stock;
  await save();
  expect([findSku(301)!.stock, findSku(302)!.stock]).toEqual([left, 7]);
});

test.each([5, 203])('a save undoes nothing that others have changed since product %i was loaded', async (id) => {
  await openApp('GoodsEdit', { id });
  await fill('商品标题', '新标题');
  const product = productToChange(id);
  const { spu, skus } = product;
  const changed = { price: 99.9, costPrice: 60.5, hidden: 1 };
  Object.assign(skus[0]!, changed);
  const renewed = { hidden: 1, imageList: 'new.png', description: '新到' };
  Object.assign(spu, renewed);
  const attributes = product.attributes.map(([name]): [string, string] => [name, '新']);
  product.attributes = attributes;
  await save();
  expect(skus[0]).toMatchObject({ ...changed, name: '新标题' });
  expect(spu).toMatchObject({ ...renewed, name: '新标题' });
  expect(product.attributes).toEqual(attributes);
});

test('what a save has changed can be put back, though its reply was lost', async () => {
  const product = productToChange(3);
  const { spu, skus } = product;
  const before = { name: spu.name, price: skus[0]!.price };
  await openApp('GoodsEdit', { id: 3 });
  async function enterAll({ name, price }: typeof before) {
    await fill('商品标题', name);
    fireEvent.change((await screen.findAllByLabelText('售卖价'))[0]!, { target: { value: String(price) } });
  }
  const changed = { name: '新标题', price: before.price + 10 };
  await enterAll(changed);
  handles.next({ endpoint: 'editSpuAndSku', status: 502, body: '' });
  await press('编辑商品');
  await screen.findByText('服务器走神了');
  spu.name = changed.name;
  skus[0]!.price = changed.price;
  await press('确定');
  await enterAll(before);
  await save();
  expect({ name: spu.name, price: skus[0]!.price }).toEqual(before);
});

test('the picker rebuilds the rows only when it is confirmed; the cart keeps the old line as no longer sold', async () => {
  await openApp('GoodsEdit', { id: 1 });
  await press(SUMMARY);
  await pressLabelled('规格 添加规格值');
  for (const _ of [1, 2]) {
    await press('自定义');
    await fill('自定义规格值', '5@2');
    await press('确定');
  }
  await screen.findByText('此选项已经存在，请不要重复添加');
  await press('确定');
  await press('取消');
  fireEvent.click(screen.getByText('5＠2', { selector: '[role=checkbox] *' }));
  await press('完成');
  await goBack();
  await screen.findByText('规格:5＠2,');
  expect(screen.getAllByLabelText('售卖价')).toHaveLength(4);

  await press('规格:5＠2,');
  await press('完成并设置价格库存');
  await press('编辑商品');
  await screen.findByText('商品规格参数不能为空');
  await press('确认');
  await press('批量设置');
  await press('全选');
  await press('批量设置');
  for (const label of ['售卖价', '划线价', '现货库存', '重量(千克)']) await fill(label, '20');
  await press('批量设置');
  await press('自动计算供货价');
  await screen.findByText('已自动计算');
  await save();

  expect(request()).toMatchObject({
    isSkuChange: true,
    skuList: [{ specValues: '5＠2@80-85mm', costPrice: '18' }, { specValues: '5＠2@85mm以上' }],
  });
  expect(isInvalid(lineInCart())).toBe(true);
  expect(findSpu(1)).toMatchObject({ minPrice: 20, maxPrice: 20 });
});

test('a sold-out exchange product can be saved with its rows as they are', async () => {
  await openApp('GoodsEdit', { id: 217 });
  await fill('商品标题', '牛排');
  expect(screen.getAllByLabelText<HTMLInputElement>('现货库存')[0]).toMatchObject({ readOnly: true, value: '0' });
  expect(screen.queryByText('批量设置')).toBeNull();
  await save();
  expect(request().skuList[0]).toMatchObject({ id: 21701, stock: 0 });
});

test('what the platform has taken off the shelf stays off', async () => {
  await openApp('GoodsEdit', { id: 221 });
  await pressLabelled('上架状态');
  await press('编辑商品');
  await screen.findByText('该商品已被平台下架，请联系平台');
  await press('确定');
  await pressLabelled('上架状态');
  await save();
  expect(findSpu(221)!.hidden).toBe(2);
});

test('nothing is saved without the product and the service rate, and nothing twice', async () => {
  handles.next({ endpoint: 'getSpuEditDetail', code: '000001', message: '忙' });
  const shop = hold('getShop');
  await openApp('GoodsEdit', { id: 4 });
  await press('确定');
  await shop.asked();
  expect(screen.queryByLabelText('商品标题')).toBeNull();
  await press('加载失败，点击重试');
  await fill('供货价', '45');
  await press('编辑商品');
  await screen.findByText('第1行商品供货价异常');
  await press('确认');

  await fill('供货价', '40');
  const saving = hold('editSpuAndSku');
  await press('编辑商品');
  await press('编辑商品');
  await saving.asked();
  await act(async () => NavigationService.navigate('Help'));
  await saving.release();
  expect(sent('editSpuAndSku')).toHaveLength(1);
  await waitForRoute('Help');
  await act(async () => NavigationService.goBack());
  expect(NavigationService.current()).not.toMatch(/Help|GoodsEdit/);
});

test('the category sheet walks the levels, and the attributes are those of the last choice', async () => {
  const asked = (query: object) => waitFor(() => expect(lastSent('getCategoryPage')).toEqual(query));
  const page = { type: 1, pageNo: 1, pageSize: 10 };
  await openApp('GoodsEdit');
  await press('商品类目');
  await asked({ ...page, level: 0 });
  await press('水果蔬菜');
  await screen.findByText('热带水果');
  await enter('商品名称/关键词', '时令');
  await asked({ ...page, level: 1, pid: 21, title: '时令' });
  await press('时令水果');
  const late = hold('getCategoryInfo');
  await press('苹果桃梨');
  await late.asked();
  await press('水果蔬菜/时令水果/苹果桃梨');
  await asked({ ...page, level: 2, pid: 101 });
  await press('草莓葡萄');
  await late.release();

  await press('商品属性');
  await press('丹东草莓');
  await screen.findByText('品名:丹东草莓');
  await press('丹东草莓');
  await screen.findByText('品名:');
  expect(within(screen.getByLabelText('品名')).queryByText('秋月梨')).toBeNull();
  await press('完成');

  await press('水果蔬菜/时令水果/草莓葡萄');
  await press('水果蔬菜');
  await asked({ ...page, level: 0 });
  expect(screen.queryByText('商品规格')).toBeNull();
});

test("the picker never offers the previous category's specifications", async () => {
  await openApp('GoodsEdit');
  for (const text of ['商品类目', '水果蔬菜', '时令水果', '苹果桃梨', '商品规格']) await press(text);
  await screen.findByText('果径');
  await goBack();
  await press('水果蔬菜/时令水果/苹果桃梨');
  const late = hold('getCategoryInfo');
  await press('草莓葡萄');
  await late.asked();
  await press('商品规格');
  await late.release();
  await screen.findByText('完成并设置价格库存');
  expect(screen.queryByText('果径')).toBeNull();
});
