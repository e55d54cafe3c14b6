import { fireEvent, screen, within } from '@testing-library/react';
import { expect, test } from 'vitest';
import { faultOf, formOf, type ReviewForm } from '@/checkout/review/review';
import { dispatch, OrderActions } from '@/shell/store';
import { CommentStatusEnum, OrderStatusEnum } from '@/widgets/enums';
import { handles } from '../../sandbox/handles';
import { commentsOf } from '../../sandbox/world/catalogue/comments';
import { ordersOf } from '../../sandbox/world/checkout/orders/orders';
import { allStars } from '../../sandbox/world/checkout/review/reviewRecord';
import { fill, lastSent, openApp, press, pressLabelled, signIn, waitForRoute } from '../app';

test.each<[Partial<ReviewForm>, string | undefined]>([
  [{ video: 'a.mp4', star: 0 }, '评价内容或图片，不可以都为空哦~'],
  [{ pictures: ['a.png'] }, undefined],
  [{ content: '好', star: 0, serviceStar: 0 }, '请进行服务态度评分评分'],
  [{ content: '好'.repeat(501) }, '内容不得超过500个字'],
])('review %#', (change, message) => expect(faultOf({ ...formOf(allStars(5)), ...change })).toBe(message));

async function send(button: string) {
  await press(button);
  await screen.findByText('提交成功');
  await press('确认');
  await waitForRoute('OrderDetail');
}

test("a review shows on the product's page while it is open, and the last one completes the order", async () => {
  await signIn();
  const order = ordersOf(1).find((one) => one.status === OrderStatusEnum.COMMENT && one.orderSkuList.length === 2)!;
  const line = order.orderSkuList[1]!;
  const shown = () => commentsOf(line.spuId).filter(({ id }) => id === line.commentId);
  await openApp('OrderDetail', { orderId: order.id });
  await press('去评价');
  for (const caption of ['商品评分', '服务评价', '物流评价', '品质评价'])
    fireEvent.click(within(await screen.findByLabelText(caption)).getByLabelText('4星'));
  await fill('评价内容', '颜色很正');
  await press('匿名发布');
  await send('提交');
  expect(shown()).toMatchObject([{ star: 4, content: '颜色很正', nickname: '匿名用户' }]);

  await press('查看评价');
  await send('关闭评价');
  expect(shown()).toEqual([]);
  await press('查看评价');
  await send('重新打开评价');
  expect([shown().length, order.status]).toEqual([1, OrderStatusEnum.COMMENT]);
  handles.review({ orderId: order.id });
  expect(order).toMatchObject({ status: OrderStatusEnum.DONE, commentId: expect.any(Number) });
});

test('nothing is written before the stored review is known, and a link changes that of its own line', async () => {
  await signIn();
  const review = ordersOf(1)
    .flatMap(({ reviews = [] }) => reviews)
    .find(({ reply }) => reply)!;
  dispatch(OrderActions.updateOrderSku(ordersOf(1)[0]!.orderSkuList[0]!));
  handles.next({ endpoint: 'getOrderCommentDetail', code: '000001', message: '系统繁忙' });
  await openApp('Comment', { id: review.orderSkuId, type: 1 });
  await press('确定');
  expect(screen.queryByText('提交')).toBeNull();
  fireEvent.click(await screen.findByText(/重试/));
  await screen.findByText('环境评价');
  screen.getByText(review.reply!);
  await pressLabelled('删除第1张图片');
  await press('提交修改');
  await screen.findByText('提交成功');
  expect(lastSent('editOrderComment')).toMatchObject({ id: review.id, orderSkuId: review.orderSkuId });
  expect(review.imageList).toBeUndefined();
});

test('a review that the platform has closed offers no button', async () => {
  await signIn();
  const review = ordersOf(1)
    .flatMap(({ reviews = [] }) => reviews)
    .find(({ status }) => status === CommentStatusEnum.OFFICE_CLOSE)!;
  await openApp('Comment', { id: review.orderSkuId });
  await screen.findByDisplayValue(review.content!);
  expect(screen.queryByText(/提交|关闭评价|打开评价/)).toBeNull();
});

test('friend payments name a refund only where there was one', async () => {
  await signIn();
  await openApp('AnotherPayList');
  await screen.findByText('部分退款');
  expect(screen.getAllByText(/^已退款/).map((text) => text.textContent)).toEqual([
    '已退款：￥12.5',
    '已退款：￥139',
    '已退款：￥79',
  ]);
});
