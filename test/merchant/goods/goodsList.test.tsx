import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { isInvalid } from '@/checkout/cart/cart';
import { api } from '@/shell/api';
import { NavigationService } from '@/shell/navigation/service';
import { handles } from '../../../sandbox/handles';
import { cartOf } from '../../../sandbox/world/checkout/cart';
import { dealProducts } from '../../../sandbox/world/catalogue/activities';
import { findSku, findSpu, isOnSale } from '../../../sandbox/world/catalogue/goods';
import { productToChange } from '../../../sandbox/world/merchant/goods/shelf';
import {
  enter,
  fill,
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

const asked = (query: object) =>
  waitFor(() => expect(lastSent('getMerchantSpuPage')).toEqual({ pageNo: 1, pageSize: 10, ...query }));

test('a text that is typed but not submitted waits for the next load from page 1', async () => {
  await openApp('GoodsManagement', { type: 3 });
  await screen.findByText(findSpu(1)!.name);
  await fill('搜索商品名称', '苹果');
  await press('加载更多');
  await asked({ type: 3, pageNo: 2 });
  await pressLabelled('商品状态');
  await press('审核拒绝 0');
  await asked({ type: 3, name: '苹果', auditStatus: 2 });

  await act(async () => NavigationService.navigate('GoodsManagement', { type: 0 }));
  await screen.findByText('免单商品');
  await asked({ type: 0 });
});

test('the sheet follows the shelf state, buyers do too, and a deleted product is gone', async () => {
  await openApp('GoodsManagement');
  await enter('搜索商品名称', '阿克苏');
  await asked({ name: '阿克苏' });
  await pressLabelled('更多操作');
  await press('下架');
  await waitFor(() => expect(screen.getAllByText('上架')).toHaveLength(2));
  expect([isOnSale(1), isInvalid(cartOf(1)[0]!)]).toEqual([false, true]);
  await press('上架');
  await waitFor(() => expect(isOnSale(1)).toBe(true));

  await press('删除');
  await screen.findByText('删除后将无法恢复，确认删除');
  await press('删除');
  await screen.findByText('删除成功');
  await waitFor(() => expect(screen.queryByText('编辑')).toBeNull());
});

test('what a colleague has taken off the shelf is not put back by a second tap', async () => {
  await openApp('GoodsManagement');
  await enter('搜索商品名称', '阿克苏');
  await asked({ name: '阿克苏' });
  await screen.findByText('下架');
  productToChange(1).spu.hidden = 1;
  await press('下架');
  await screen.findByText('上架');
  expect([findSpu(1)!.hidden, dealProducts([1, 3], {}).length]).toEqual([1, 1]);
});

test('the list shows what the editor has saved', async () => {
  await openApp('GoodsManagement');
  await enter('搜索商品名称', '阿克苏');
  await asked({ name: '阿克苏' });
  await press('编辑');
  await pressLabelled('上架状态');
  await press('编辑商品');
  await screen.findByText('上架');
});

test('a price typed before the service rate is known is checked against it', async () => {
  const shop = hold('getShop');
  await openApp('ModifyPrice', { id: 3 });
  await shop.asked();
  await fill('销售价', '200');
  await press('确认');
  await screen.findByText('4斤礼盒供货价异常');
  await fill('供货价', '180.01');
  await screen.findByText('供货价不得大于销售价减去平台服务费');
  await fill('销售价', '50');
  await press('确认');
  await screen.findByText('修改成功');
  expect(findSku(302)).toMatchObject({ price: 50, costPrice: 45 });
  expect(findSpu(3)).toMatchObject({ minPrice: 50, maxPrice: 69.9 });
});

test('each save of a price leaves those that others have changed meanwhile', async () => {
  await openApp('ModifyPrice', { id: 3 });
  for (const [now, typed] of [
    [201, '49.9'],
    [202, '48.8'],
  ] as const) {
    const field = (await screen.findAllByLabelText('销售价'))[0]!;
    productToChange(3).skus[1]!.price = now;
    fireEvent.change(field, { target: { value: typed } });
    await press('确认');
    await waitFor(() => expect(findSku(301)!.price).toBe(Number(typed)));
    expect(findSku(302)!.price).toBe(now);
  }
});

test('a price can be put back after a save whose reply was lost', async () => {
  const sku = findSku(301)!;
  Object.assign(sku, { price: 50, costPrice: 45 });
  await openApp('ModifyPrice', { id: 3 });
  const type = async (value: string) =>
    fireEvent.change((await screen.findAllByLabelText('销售价'))[0]!, { target: { value } });
  await type('60');
  handles.next({ endpoint: 'editSkuPrice', status: 502, body: '' });
  await press('确认');
  await screen.findByText('服务器走神了');
  Object.assign(sku, { price: 60, costPrice: 54 });
  await press('确定');
  await type('50');
  await press('确认');
  await screen.findByText('修改成功');
  expect(sku).toMatchObject({ price: 50, costPrice: 45 });
});

test('a supply price of a mall product is asked for, refused, asked for again and passed', async () => {
  async function askFor(price: string) {
    await press('供货价');
    await fill('修改供货价', price);
    await press('确认');
    await waitForRoute('GoodsManagement');
  }
  await openApp('GoodsManagement', { type: 2 });
  await screen.findByText(findSpu(217)!.name);
  const { costPrice } = findSku(21703)!;
  await askFor('130');
  await waitFor(() => expect(sent('getMerchantSpuPage')).toHaveLength(2));
  handles.auditPrices({ spuId: 217, pass: false, message: '太贵' });
  expect(findSku(21703)!.costPrice).toBe(costPrice);
  await press('供货价');
  await screen.findByText('太贵');
  await askFor('110');
  handles.auditPrices({ spuId: 217, pass: true });
  expect(findSku(21703)!.costPrice).toBe(110);
});

test('stock is saved for one variant, and shown only when the server has taken it', async () => {
  await openApp('ModifyInventory', { id: 1 });
  await fill('修改库存', '1.5');
  await press('确认');
  await screen.findByText('请填写正确的库存');
  await press('确定');
  await fill('修改库存', '7');
  await press('确认');
  await screen.findByText('7');
  expect([findSku(103)!.stock, findSku(104)!.stock]).toEqual([215, 7]);
});

test('a media editor saves only after it has loaded, and only its own field', async () => {
  const { imageList, content } = findSpu(1)!;
  handles.next({ endpoint: 'getSpu', code: '000001', message: '忙' });
  await openApp('PosterUpload', { id: 1 });
  await press('确定');
  expect(screen.queryByText('立即提交')).toBeNull();
  await press('加载失败，点击重试');
  await pressLabelled('删除第1张图片');
  await press('立即提交');
  await waitForRoute('Home');

  await act(async () => NavigationService.navigate('ProductVideoUpload', { id: 1 }));
  fireEvent.click(await screen.findByText('删除视频'));
  await press('立即提交');
  await waitFor(() => expect(lastSent('editSpuField')).toEqual({ field: 'video', spuId: 1 }));
  expect(findSpu(1)).toMatchObject({ imageList: imageList.split(',').slice(1).join(), content, video: '' });
});

test("another shop's goods are refused", async () => {
  await openApp();
  await expect(api.editProductHidden({ id: 50 })).rejects.toThrow('无权操作其他店铺的商品');
});
