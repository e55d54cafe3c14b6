import type { FreightRule, ProvinceFreight } from '@/shell/api/app/product';
import { FreightTypeEnum } from '@/widgets/enums';

interface FreightTemplate {
  name: string;
  freight: FreightRule;
  /** Provinces that pay other amounts than the rest. */
  freightLists: ProvinceFreight[];
}

const yangtzeDelta = '310000,320000,330000,340000';
const farWest = '540000,650000';

const everywhereFree: FreightTemplate = {
  name: '全国包邮',
  freight: { id: 1, type: FreightTypeEnum.COUNT, firstWeight: 0, additionalWeight: 0, codes: '', notDelivery: '' },
  freightLists: [],
};
/** Fresh goods don't survive the longest ways. */
const fresh: FreightTemplate = {
  name: '生鲜冷链（按重量）',
  freight: {
    id: 2,
    type: FreightTypeEnum.WEIGHT,
    firstWeight: 8,
    additionalWeight: 2,
    codes: yangtzeDelta,
    notDelivery: farWest,
  },
  freightLists: [
    { province: 150000, firstWeight: 15, additionalWeight: 5 },
    { province: 460000, firstWeight: 18, additionalWeight: 6 },
  ],
};
const byPiece: FreightTemplate = {
  name: '普通快递（按件数）',
  freight: {
    id: 3,
    type: FreightTypeEnum.COUNT,
    firstWeight: 10,
    additionalWeight: 2,
    codes: `${yangtzeDelta},110000,440000`,
    notDelivery: '',
  },
  freightLists: [{ province: 650000, firstWeight: 20, additionalWeight: 8 }],
};
const bulky: FreightTemplate = {
  name: '大件物流（按重量）',
  freight: {
    id: 4,
    type: FreightTypeEnum.WEIGHT,
    firstWeight: 12,
    additionalWeight: 0.8,
    codes: '440000',
    notDelivery: '460000,540000,650000',
  },
  freightLists: [],
};

const ofStore: Record<number, FreightTemplate> = { 1: fresh, 2: byPiece, 3: byPiece, 4: bulky, 9: bulky, 10: fresh };

export const freightTemplates = [everywhereFree, fresh, byPiece, bulky];

/** The template that a store's demo goods start with. */
export const demoFreightId = (tenantId: number) => (ofStore[tenantId] ?? everywhereFree).freight.id;

export function freightOf({ freightId }: { freightId?: number | null }): Omit<FreightTemplate, 'name'> {
  const { freight, freightLists } = freightTemplates.find((one) => one.freight.id === freightId) ?? everywhereFree;
  return { freight, freightLists };
}
