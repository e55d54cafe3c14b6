/*
 * Lists the packages on offer and tells the details of one, with its items and the after-sale
 * terms.
 */
import { product } from '@/shell/api/app/product';
import { answer, paged, Refusal } from '../../../endpoints';
import { afterSaleTerms } from '../../../world/checkout/aftersale/afterSaleTerms';
import { findPackage, packagesOnOffer } from '../../../world/catalogue/packages';

export const packages = answer(product, {
  getPackagePage: (page) =>
    paged(
      packagesOnOffer().map(({ offer }) => offer),
      page,
    ),
  getPackageDetail({ id }) {
    const found = findPackage(id);
    // A missing package is refused, so the fields below can be read without further checks.
    if (!found) throw new Refusal('套餐不存在或已结束');
    return { packages: found.offer, packageSkuVOList: found.items, afterSaleContent: afterSaleTerms };
  },
});
