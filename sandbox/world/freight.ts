/*
 * Defines a handful of freight templates and picks one by store number. A store without an entry
 * falls back to the template that costs nothing anywhere. Templates are shared objects, so
 * changing one changes it for all stores that use it.
 */
import type { FreightRule, ProvinceFreight } from '@/shell/api/app/product';
import { FreightTypeEnum } from '@/widgets/enums';

interface FreightTemplate {
  freight: FreightRule;
  /** Provinces that pay other amounts than the rest. */
  freightLists: ProvinceFreight[];
}

/**
 * Province codes are kept as comma-separated text, so lists can be joined into longer ones, as
 * `byPiece` does.
 */
const yangtzeDelta = '310000,320000,330000,340000';
const farWest = '540000,650000';

const everywhereFree: FreightTemplate = {
  freight: { id: 1, type: FreightTypeEnum.COUNT, firstWeight: 0, additionalWeight: 0, codes: '', notDelivery: '' },
  freightLists: [],
};
/** Fresh goods don't survive the longest ways. */
const fresh: FreightTemplate = {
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
/**
 * Province 650000 has amounts of its own here, 20 and 8 instead of 10 and 2, whereas `fresh` and
 * `bulky` name it under `notDelivery`.
 */
const byPiece: FreightTemplate = {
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

/**
 * Stores 2 and 3 share a template, as do 1 and 10, and 4 and 9.
 */
const ofStore: Record<number, FreightTemplate> = { 1: fresh, 2: byPiece, 3: byPiece, 4: bulky, 9: bulky, 10: fresh };

/** Each store has one template for all of its goods. */
export const freightOf = (tenantId: number) => ofStore[tenantId] ?? everywhereFree;
