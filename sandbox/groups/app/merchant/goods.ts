/*
 * Lets a shop publish and manage its products, with the categories, freight templates and units
 * needed for the form. Reading for the form goes through `storedProduct`, while changes to a
 * product already listed go through `productToChange`; both are given the id of the caller's
 * current shop. The handlers then change the product returned, or hand it to a function that does.
 * Calls that name a SKU first find the product it belongs to.
 */
import { merchant as endpoints } from '@/shell/api/app/merchant';
import { AuditStatusEnum, HiddenEnum } from '@/widgets/enums';
import { answer, paged, Refusal } from '../../../endpoints';
import { backCategories } from '../../../world/merchant/goods/backCategories';
import { freightTemplates } from '../../../world/merchant/goods/freight';
import { findSku } from '../../../world/catalogue/goods';
import { categoryInfo, editDetail, saveProduct, units } from '../../../world/merchant/goods/publishing';
import {
  askForSupplyPrices,
  deleteProduct,
  productToChange,
  readStock,
  setPrices,
  setShelfAsMerchant,
  shelfRows,
  storedProduct,
  storedSku,
} from '../../../world/merchant/goods/shelf';
import { currentShop } from '../../../world/merchant/centre/staff';

export const merchantGoods = answer(endpoints, {
  // Without a `pid`, the categories directly under 0 are listed. A blank title matches all of
  // them.
  getCategoryPage: ({ level, pid = 0, title = '', ...page }) =>
    paged(
      backCategories().filter((one) => one.level === level && one.pid === pid && one.title.includes(title.trim())),
      page,
    ),
  getCategoryInfo: ({ id }) => categoryInfo(Number(id)),
  getFreightList: () => freightTemplates.map(({ name, freight: { id } }) => ({ id, name })),
  getUnitList: () => units().map((unit) => ({ unit })),

  getSpuEditDetail: ({ id }, { user }) => editDetail(storedProduct(id, currentShop(user).id)),
  editSpuAndSku(request, { user }) {
    saveProduct(request, currentShop(user).id);
    return null;
  },

  getMerchantSpuPage({ auditStatus, type, name, ...page }, { user }) {
    const rows = shelfRows({ tenantId: currentShop(user).id, type, name });
    const inState = (status: number) => rows.filter((row) => row.auditStatus === status);
    // The counts are taken from the rows before the audit status is applied, so they stay the same
    // whichever status is open. With 10 rows of which 3 are pending, a page of the pending ones
    // still reports a total count of 10. The type and name do narrow the counts.
    return {
      ...paged(auditStatus == null ? rows : inState(Number(auditStatus)), page),
      extra: {
        totalCount: rows.length,
        waitAuditCount: inState(AuditStatusEnum.PENDING).length,
        passCount: inState(AuditStatusEnum.PASS).length,
        refuseCount: inState(AuditStatusEnum.REJECT).length,
      },
    };
  },
  editProductHidden({ id }, { user }) {
    const product = productToChange(id, currentShop(user).id);
    // A switch: a product whose `hidden` is truthy goes back on the shelves, and any other is
    // taken down by the merchant.
    setShelfAsMerchant(product, product.spu.hidden ? HiddenEnum.SHELVES : HiddenEnum.MERCHANTS);
    return null;
  },
  deleteProduct({ id }, { user }) {
    deleteProduct(productToChange(id, currentShop(user).id));
    return null;
  },
  editSpuField({ spuId, field, value = '' }, { user }) {
    // The field name becomes a key in the write below, so without this list a request could
    // overwrite others, such as `tenantId`.
    if (!['imageList', 'content', 'video'].includes(field)) throw new Refusal('该字段不能修改');
    // A missing value empties the field.
    productToChange(spuId, currentShop(user).id).spu[field] = value;
    return null;
  },
  editSingleSkuStock({ skuId, stock }, { user }) {
    // The product is found through its SKU, then the stock is written to the stored SKU, not to a
    // copy made here.
    const product = productToChange(findSku(skuId)?.spuId, currentShop(user).id);
    storedSku(product, skuId).stock = readStock(stock);
    return null;
  },
  editSkuPrice({ list }, { user }) {
    // The first entry of the list decides which product is meant; an empty list looks up SKU 0.
    setPrices(productToChange(findSku(list[0]?.id ?? 0)?.spuId, currentShop(user).id), list);
    return null;
  },
  editChangePrice({ spuId, skuList }, { user }) {
    askForSupplyPrices(productToChange(spuId, currentShop(user).id), skuList);
    return null;
  },
});
