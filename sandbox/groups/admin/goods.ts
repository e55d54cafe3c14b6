import { product as endpoints } from '@/shell/api/admin/product';
import { HiddenEnum, PriceAuditEnum } from '@/widgets/enums';
import { answer, paged, Refusal } from '../../endpoints';
import { bySorts } from '../../world/catalogue/goods';
import { editDetail } from '../../world/merchant/goods/publishing';
import { auditPrices, productToAudit, productToChange, shelfRows } from '../../world/merchant/goods/shelf';

export const adminGoods = answer(endpoints, {
  getSpuPage({ auditStatus, ...query }) {
    const rows = shelfRows(query).filter((row) => auditStatus == null || row.auditStatus === auditStatus);
    const { data, total } = paged(rows.sort(bySorts), query);
    return { data: data.map((row) => ({ ...row, shopId: row.tenantId })), total };
  },
  batchOfflineProduct({ spuIds, hidden }) {
    if (!Object.values<number>(HiddenEnum).includes(hidden)) throw new Refusal('商品状态有误');
    for (const { spu } of spuIds.map((id) => productToChange(id))) spu.hidden = hidden;
    return null;
  },
  editSpuSort({ id, sorts }) {
    if (sorts != null && !/^\d{1,9}$/.test(String(sorts).trim())) throw new Refusal('请输入正确的商品排序');
    productToChange(id).spu.sorts = sorts == null ? null : Number(sorts);
    return null;
  },

  getSpuEditDetail: ({ id }, { token }) => editDetail(productToAudit(id, token)),
  auditProduct({ spuId, type, message }, { token }) {
    auditPrices({ spuId, pass: Number(type) === PriceAuditEnum.PASS, message, token });
    return null;
  },
});
