/*
 * Keeps a shop's customers and the remarks on them. The list may name a shop, while reading,
 * saving and deleting a remark use the caller's current one.
 */
import { staff } from '@/shell/api/app/staff';
import { answer, paged, Refusal } from '../../../endpoints';
import { customersOf, deleteCustomer, findCustomer, saveCustomer } from '../../../world/merchant/store/customers';
import { currentShop, worksFor } from '../../../world/merchant/centre/staff';

export const merchantCustomers = answer(staff, {
  getCustomerPage({ shopId, type, ...page }, { user }) {
    const id = shopId ?? currentShop(user).id;
    // The shop id can come from the request, so the caller's place in that shop is checked before
    // any customer is read.
    if (!worksFor(user, id)) throw new Refusal('您无权查看该店铺的客户');
    const ofClass = customersOf(id).filter((customer) => type == null || customer.type === type);
    return paged(ofClass, page);
  },
  getCustomerRemarkDetail: ({ id }, { user }) => findCustomer(currentShop(user).id, id),
  editCustomerRemark(customer, { user }) {
    saveCustomer(currentShop(user).id, customer);
    return null;
  },
  deleteCustomerRemark({ id }, { user }) {
    deleteCustomer(currentShop(user).id, id);
    return null;
  },
});
