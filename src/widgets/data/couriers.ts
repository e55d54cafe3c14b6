import { api } from '@/shell/api';
import { storage, WEEK } from '@/shell/storage';

export interface CourierOption {
  /** The courier's code. */
  value: string;
  label: string;
}

const key = 'logisticsCompany';

/** The courier companies, asked for once a week. */
export async function getCouriers(): Promise<CourierOption[]> {
  const kept = await storage.find<CourierOption[]>({ key });
  if (kept) return kept;
  const companies = (await api.getLogisticsCompanyList()) ?? [];
  const couriers = companies.map(({ code, name }) => ({ value: code, label: name }));
  if (couriers.length) void storage.save({ key, data: couriers, expires: WEEK });
  return couriers;
}
