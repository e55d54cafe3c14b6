import type { InvoiceAccount, InvoiceApplication, InvoiceRequest, InvoiceRow } from '@/shell/api/app/invoice';
import type { Id } from '@/shell/api/endpoint';
import { DecimalMath } from '@/shell/money';
import { OrderStatusEnum, OrderTypeEnum, PayTypeEnum } from '@/widgets/enums';
import { pictureUrl } from '../../origin';
import { Refusal } from '../../endpoints';
import { newId, lazyState } from '../../state';
import { sumOf } from '../sums';
import { refundable } from './aftersale/afterSaleRecord';
import type { KeptOrder } from './orders/orderRecord';
import { findOrder, orders } from './orders/orders';

type KeptAccount = InvoiceAccount & { userId: number };
interface KeptInvoice extends InvoiceApplication {
  userId: number;
  /** As it was when the invoice was handled; until then it follows the account's changes. */
  account: InvoiceAccount;
  /** Of the issued invoice. */
  amount?: number;
}
type FileKind = 'jpg' | 'pdf' | null;

const [PENDING, HANDLED] = [0, 1];
const [ISSUING, ISSUED, FAILED, WAITING] = [0, 1, 2, 3];

const invoiceAccounts = lazyState((): KeptAccount[] => [
  { id: 1, userId: 1, invoiceType: 0, titleType: 0, title: '林小禾', email: 'xiaohe@example.com' },
  { id: 2, userId: 1, invoiceType: 0, titleType: 1, title: '杭州青禾设计工作室', taxNumber: '92330106MA2H8K3X5L' },
  {
    id: 3,
    userId: 1,
    invoiceType: 1,
    titleType: 1,
    title: '杭州晴川文化传媒有限公司',
    taxNumber: '91330106MA2B07TQ4R',
    address: '浙江省杭州市西湖区文三路258号6楼',
    phone: '0571-88001234',
    openBank: '杭州银行文三支行',
    bankAccount: '3301040160001234567',
  },
]);

export const invoiceAccountsOf = (userId: number) => invoiceAccounts().filter((one) => one.userId === userId);

export function findInvoiceAccount(userId: number, id: Id): KeptAccount {
  const account = invoiceAccountsOf(userId).find((one) => one.id === Number(id));
  if (!account) throw new Refusal('开票账号不存在');
  return account;
}

export function saveInvoiceAccount(userId: number, { id, ...fields }: Omit<InvoiceAccount, 'id'> & { id?: number }) {
  if (!fields.title) throw new Refusal('请输入发票抬头');
  const all = invoiceAccounts();
  const account = { ...fields, id: id ?? newId(), userId };
  if (!id) return void all.unshift(account);
  all[all.indexOf(findInvoiceAccount(userId, id))] = account;
  for (const one of invoicesOf(userId)) {
    if (one.invoiceAccountId === id && one.status === PENDING) one.account = account;
  }
}

export function deleteInvoiceAccount(userId: number, id: Id) {
  invoiceAccounts().splice(invoiceAccounts().indexOf(findInvoiceAccount(userId, id)), 1);
}

const { PAID, COMMENT, DONE } = OrderStatusEnum;
const isPaid = ({ status }: KeptOrder) => status === PAID || status === COMMENT || status === DONE;

const newInvoice = (order: KeptOrder, account: InvoiceAccount, contentType: number): KeptInvoice => ({
  id: newId(),
  userId: order.userId,
  orderId: order.id,
  tradeNo: order.tradeNo,
  contentType,
  invoiceAccountId: account.id,
  account,
  status: PENDING,
  resultStatus: WAITING,
});

function issue(invoice: KeptInvoice, file: FileKind) {
  const amount = refundable(findOrder(invoice.orderId));
  const fileUrl = file && pictureUrl(`invoice/${invoice.id}-${DecimalMath.mul(amount, 100)}.${file}`);
  Object.assign(invoice, { status: HANDLED, resultStatus: file ? ISSUED : FAILED, fileUrl, amount: file ? amount : 0 });
}

/** The newest first. The first demo user has applied for the oldest orders. */
const invoices = lazyState((): KeptInvoice[] => {
  const accounts = invoiceAccountsOf(1);
  const invoiced = orders()
    .filter((order) => order.userId === 1 && order.orderType === OrderTypeEnum.ONLINE_EXPRESS)
    .filter((order) => isPaid(order) && order.payType !== PayTypeEnum.VIP_CARD)
    .slice(accounts.length ? -22 : Infinity);
  return invoiced.map((order, index) => {
    const invoice = newInvoice(order, accounts[index % accounts.length]!, index % 2);
    if (index % 7) issue(invoice, (['pdf', 'jpg', 'pdf', null, 'jpg'] as const)[index % 5] ?? null);
    else if (index) invoice.resultStatus = ISSUING;
    return invoice;
  });
});

export const invoicesOf = (userId: number) => invoices().filter((one) => one.userId === userId);
export const invoiceOfOrder = (orderId: Id) => invoices().find((one) => one.orderId === Number(orderId));

export function invoiceRow({ account, userId: _, amount: __, ...application }: KeptInvoice): InvoiceRow {
  return { ...application, title: account.title, invoiceType: account.invoiceType, titleType: account.titleType };
}

export function countInvoices(userId: number) {
  const issued = invoicesOf(userId).filter(({ resultStatus }) => resultStatus === ISSUED);
  return { count: issued.length, totalAmount: sumOf(issued) };
}

export function applyForInvoice(userId: number, { id, orderId, contentType, invoiceAccountId }: InvoiceRequest) {
  const order = findOrder(orderId, userId);
  if (!isPaid(order)) throw new Refusal('当前订单不能开票');
  const account = findInvoiceAccount(userId, invoiceAccountId);
  const old = invoiceOfOrder(orderId);
  if ((old?.id ?? null) !== (id ?? null)) throw new Refusal(old ? '该订单已申请过发票' : '开票申请不存在');
  if (old?.status === HANDLED) throw new Refusal('开票申请已处理');
  if (old) Object.assign(old, { contentType, invoiceAccountId, account });
  else invoices().unshift(newInvoice(order, account, contentType));
}

export const invoiceHandles = {
  /** Customer service handles an order's application; with `file` null the invoice couldn't be issued. */
  issueInvoice({ orderId, file = 'jpg' }: { orderId: Id; file?: FileKind }) {
    const invoice = invoiceOfOrder(orderId);
    if (invoice?.status !== PENDING) throw new Refusal('没有待处理的开票申请');
    issue(invoice, file);
  },
};
