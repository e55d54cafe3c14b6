import { api } from '@/shell/api';
import type { AfterSaleRecord } from '@/shell/api/app/afterPurchase';
import type { Id } from '@/shell/api/endpoint';
import { NavigationService } from '@/shell/navigation/service';
import { store } from '@/shell/store';
import { loadLine, type Bought } from '../parts/handedLine';

export interface Subject extends Bought {
  record?: AfterSaleRecord;
}

/** The stored request `id` with its line, or the line of a new one. Nothing when either is missing. */
export async function loadSubject(id?: Id, orderSkuId?: Id): Promise<Subject | undefined> {
  if (!id) return loadLine(orderSkuId ?? store.getState().order.orderSku.id, { withOrder: true });
  const record = await api.getAfterSale({ id });
  if (!record) return undefined;
  const bought = await loadLine(record.orderSkuId, { withOrder: true });
  return bought && { ...bought, record };
}

export function openReturnForm({ id, tenantId, returnLogisticsCompany, returnLogisticsNumber }: AfterSaleRecord) {
  const shipment = returnLogisticsNumber ? { returnLogisticsCompany, returnLogisticsNumber } : {};
  NavigationService.navigate('Logistics', { id, tenantId, ...shipment });
}
