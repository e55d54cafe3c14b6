/*
 * Runs the coin shop: products are searched and shown, orders placed and then listed for their
 * owner. Products can be viewed without signing in, while ordering needs a user.
 */
import { coin as endpoints } from '@/shell/api/app/coin';
import { answer, paged } from '../../endpoints';
import { addressesOf } from '../../world/account/addresses';
import { coinOrdersOf, placeCoinOrder, takenBy } from '../../world/rewards/coinOrders';
import { coinProducts, findCoinProduct, shownProduct } from '../../world/rewards/coinProducts';

export const coin = answer(endpoints, {
  getCoinProductPage({ name = '', type, ...page }) {
    // An empty or blank name matches every product, as each string includes the empty one. A null
    // or undefined type skips the type test.
    const found = coinProducts().filter(
      (product) => product.productName.includes(name.trim()) && (type == null || product.type === type),
    );
    return paged(found.map(shownProduct), page);
  },
  getCoinProductDetail({ id }, { visitor }) {
    const product = findCoinProduct(id);
    // Without a visitor, the address and the count taken stay empty; otherwise the first saved
    // address is offered.
    return {
      coinProduct: shownProduct(product),
      spu: product.spu,
      userAddress: visitor && addressesOf(visitor.id)[0],
      totalCount: visitor && takenBy(visitor.id, product),
    };
  },
  createCoinOrder({ coinProductId, count, userAddressId }, { user }) {
    const product = findCoinProduct(coinProductId);
    placeCoinOrder(user, product, count, userAddressId);
    // Products without `wins` answer null.
    return product.wins === undefined ? null : { value: product.wins };
  },
  getCoinOrderPage: (page, { user }) =>
    paged(
      coinOrdersOf(user.id).map(({ coinOrderAddress: _, ...order }) => order),
      page,
    ),
});
