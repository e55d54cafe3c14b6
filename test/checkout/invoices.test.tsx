import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { faultOf } from '@/checkout/invoice/account';
import type { InvoiceAccount } from '@/shell/api/app/invoice';
import { NavigationService } from '@/shell/navigation/service';
import { OrderStatusEnum } from '@/widgets/enums';
import { invoiceOfOrder, invoicesOf } from '../../sandbox/world/checkout/invoices';
import { ordersOf } from '../../sandbox/world/checkout/orders/orders';
import { fill, goBack, hold, openApp, press, pressLabelled, sent, signIn, waitForRoute } from '../app';

const company = { invoiceType: 1, titleType: 1, title: '晴川 文化', taxNumber: '91', address: '杭州', phone: '1' };
test.each<[Partial<InvoiceAccount>, boolean, string | undefined]>([
  [{}, false, '请输入发票抬头'],
  [{ title: '林 小禾' }, false, '请输入正确的发票抬头'],
  [{ title: '林小禾（个人）' }, false, undefined],
  [{ titleType: 1 }, false, '请输入单位税号'],
  [{ invoiceType: 1 }, false, '请阅读并同意《增票资质确认书》'],
  [{ invoiceType: 1 }, true, '增值税专用发票抬头类型不可以为个人'],
  [company, true, '必填项都需要填写'],
  [{ ...company, openBank: '杭州银行', bankAccount: '33' }, true, undefined],
])('account %#', (account, consent, message) => expect(faultOf(account, consent)).toBe(message));

test('an invoice is applied for with an account made on the way; the next order starts without one', async () => {
  await signIn();
  const [order, next] = ordersOf(1).filter(({ status }) => status === OrderStatusEnum.PAID);
  const { id: orderId, tradeNo } = order!;
  await openApp('InvoiceApply', { orderId, tradeNo });
  await press('开票账号');
  await press('新增开票账号');
  await fill('发票抬头', '周小满');
  await press('确定');
  await pressLabelled('选择周小满');
  await waitForRoute('InvoiceApply');
  await press('确定');
  await screen.findByText('开票申请提交成功，请等待客服处理');
  expect(sent('editInvoiceApply')).toEqual([
    {
      id: null,
      orderId,
      tradeNo,
      contentType: 0,
      invoiceAccountId: invoiceOfOrder(orderId)!.account.id,
    },
  ]);
  expect(invoiceOfOrder(orderId)!.account.title).toBe('周小满');

  act(() => NavigationService.navigate('InvoiceApply', { orderId: next!.id }));
  await screen.findAllByText('请选择开票账号');
});

test('an open application follows its account when that is changed or deleted', async () => {
  await signIn();
  const { orderId, account } = invoicesOf(1)[0]!;
  await openApp('InvoiceApply', { orderId });
  await screen.findByText('待处理');
  await press('开票账号');
  await pressLabelled(`编辑${account.title}`);
  await fill('发票抬头', '林大禾');
  await press('修改');
  await waitForRoute('InvoiceAccountList');
  goBack();
  await waitFor(() => expect(screen.queryAllByText(account.title)).toEqual([]));

  await press('开票账号');
  fireEvent.click((await screen.findAllByText('删除'))[0]!);
  await press('确认');
  await screen.findByText('删除成功');
  goBack();
  await screen.findAllByText('请选择开票账号');
  await press('修改');
  expect(sent('editInvoiceApply')).toEqual([]);
});

test('a tab finds its applications behind a page without any, and takes no late rows of another tab', async () => {
  await signIn();
  const all = invoicesOf(1);
  for (const one of all.slice(0, 10)) Object.assign(one, { status: 1, fileUrl: null });
  const purchases = hold('getOrderPage');
  await openApp('MyInvoice');
  await press('未开发票');
  await screen.findAllByText('开票中');
  await purchases.release();
  expect(screen.queryByText(/再次购买|查看发票/)).toBeNull();

  all[1]!.fileUrl = 'https://files.example/1.JPG';
  await press('已开发票');
  const [withoutFile, withPicture] = await screen.findAllByText('查看发票');
  fireEvent.click(withoutFile!);
  await screen.findByText('暂无发票文件');
  fireEvent.click(withPicture!);
  await waitFor(() => expect(document.querySelector('img[src$="1.JPG"]')).toBeTruthy());
});
