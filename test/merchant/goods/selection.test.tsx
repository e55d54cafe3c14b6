import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { newOffer, storedOffers, storeOffers } from '@/merchant/goods/selection/ProductApplyList/offers';
import { NavigationService } from '@/shell/navigation/service';
import { handles } from '../../../sandbox/handles';
import { applicationsOf, offersOf } from '../../../sandbox/world/merchant/goods/selection';
import { chooseFiles, fill, lastSent, openApp, OWNER, press, sent, signIn, waitForRoute } from '../../app';

const failNext = (endpoint: string) => handles.next({ endpoint, code: '000001', message: '系统繁忙' });

test('a first application is checked and filed; its new pictures join the stored offers', async () => {
  await signIn();
  await storeOffers([{ ...newOffer('old.png'), supplyPrice: '0', stock: '0' }]);
  await openApp('SelectProductApply');
  await press('提交申请');
  await screen.findByText('公司不能为空');
  await fill('公司名称', '晴川农业');
  await fill('对接人姓名', '林小禾');
  await fill('对接人电话', '13800000001');
  await fill('回寄地址', '果园路 1号');
  await press('提交申请');
  await screen.findByText('请输入正确的回寄地址');
  await fill('回寄地址', '果园路1号');
  await press('提交申请');
  await press('确认');
  await waitForRoute('ProductApplyList');
  await screen.findByText('暂无数据');

  await press('添加商品图片');
  await chooseFiles(new File(['x'], 'a.png', { type: 'image/png' }));
  await waitFor(() => expect(screen.getAllByText('未提交')).toHaveLength(2));
  await fill('供货价', '12.5');
  await press('全部提交');
  await screen.findByText('请输入库存');
  await fill('库存', '30');
  await press('全部提交');
  await screen.findByText('提交成功');
  await waitFor(() => expect(screen.getAllByText('待审核')).toHaveLength(2));
  expect(sent('uploadSelection')).toHaveLength(1);
  expect(offersOf(1).map(({ supplyPrice }) => supplyPrice)).toEqual([0, 12.5]);

  handles.auditSelectionProduct({ id: offersOf(1)[1]!.id, status: 3 });
  act(() => NavigationService.navigate('ProductApplyList', { id: applicationsOf(1)[0]!.id }));
  await screen.findByText('审核未通过');
  fireEvent.click(screen.getAllByText('删除')[0]!);
  await press('确认');
  await waitFor(async () => expect(await storedOffers()).toMatchObject([{ stock: '30', status: 3 }]));
});

test('a refused application is filed again only once it has loaded', async () => {
  await signIn(OWNER);
  const { id, remark } = applicationsOf(2)[0]!;
  await openApp('SelectProductList');
  failNext('getSelectionApplyDetail');
  await press('新增选品申请');
  await screen.findByText('系统繁忙');
  await press('确定');
  expect(screen.queryByText('提交申请')).toBeNull();
  await press('加载失败，点击重试');
  await press('重新提交申请');
  await press('取消');
  expect(lastSent('editSelectionApply')).toMatchObject({ id, remark, auditStatus: 0 });

  await waitFor(() => expect(screen.queryByText('已提交申请')).toBeNull());
  act(() => NavigationService.goBack());
  await screen.findByText('待审核');
  fireEvent.click(screen.getAllByText('删除')[0]!);
  await press('确认');
  await screen.findByText('删除成功');
  expect(applicationsOf(2).map((one) => one.id)).not.toContain(id);
});

test('a product is saved with what was not touched, and without its deleted video', async () => {
  await signIn(OWNER);
  const stored = { ...Object.assign(offersOf(2)[0]!, { stock: 0 }) };
  const { id, selectionApplyId, imageList, description, remark } = stored;
  const update = vi.fn();
  await openApp('Help');
  act(() => NavigationService.navigate('ProductApplyDetail', { id, selectionApplyId, update }));
  await press('删除视频');
  await press('提交');
  await press('确认');
  await waitForRoute('Help');
  expect(update).toHaveBeenCalledOnce();
  expect(lastSent('editSelection')).toMatchObject({ id, selectionApplyId, imageList, description, remark, stock: '0' });
  expect(lastSent('editSelection')).not.toHaveProperty('video');
});
