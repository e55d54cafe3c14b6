/*
 * Manages a user's invoice accounts and the invoices applied for on orders. The caller's id goes
 * into each lookup and change, so the handlers themselves hold no state. Stored invoices are
 * turned into rows by `invoiceRow` for both the list and the detail.
 */
import { invoice as endpoints } from '@/shell/api/app/invoice';
import { answer, paged } from '../../endpoints';
import {
  applyForInvoice,
  countInvoices,
  deleteInvoiceAccount,
  findInvoiceAccount,
  invoiceAccountsOf,
  invoiceOfOrder,
  invoiceRow,
  invoicesOf,
  saveInvoiceAccount,
} from '../../world/checkout/invoices';
import { findOrder } from '../../world/checkout/orders/orders';

export const invoice = answer(endpoints, {
  getInvoiceAccountList: (_, { user }) => invoiceAccountsOf(user.id),
  getInvoiceAccountDetail: ({ id }, { user }) => findInvoiceAccount(user.id, id),
  editInvoiceAccount(account, { user }) {
    saveInvoiceAccount(user.id, account);
    return null;
  },
  deleteInvoiceAccount({ id }, { user }) {
    deleteInvoiceAccount(user.id, id);
    return null;
  },

  countInvoice: (_, { user }) => countInvoices(user.id),
  getInvoiceApplyPage: (page, { user }) => paged(invoicesOf(user.id).map(invoiceRow), page),
  getInvoiceApplyDetail({ orderId }, { user }) {
    // The order is looked up with the caller's id first, and its own id then leads to the invoice.
    const kept = invoiceOfOrder(findOrder(orderId, user.id).id);
    // Null means that the order has no invoice yet. The account shown is the one kept with the
    // invoice, not one looked up in the user's account list.
    return kept ? { invoiceApply: invoiceRow(kept), invoiceAccount: kept.account } : null;
  },
  editInvoiceApply(request, { user }) {
    applyForInvoice(user.id, request);
    return null;
  },
});
