import type { CategoryInfo, CategoryNode, SpuEditDetail } from '@/shell/api/app/merchant';
import type { SpuFeature } from '@/shell/api/app/product';
import { parseJson, splitList } from '@/widgets/data/records';
import { SpuTypeEnum } from '@/widgets/enums';
import { loadMatrix, valuesOf, type SpecItem } from './matrix';

export interface AttributeItem {
  id: number;
  name: string;
  values: string[];
  /** Empty once a value was chosen and unchosen again; absent while none ever was. */
  chosen?: string;
}

/** What a third-level category brings, with the merchant's choices. */
export interface CategoryOffer {
  attributes: AttributeItem[];
  brands: { label: string; value: number }[];
  specs: SpecItem[];
}

/** The editor's form, all but the rows of the matrix. */
export interface Draft {
  /** Absent for a new product. */
  stored?: SpuEditDetail;
  type?: number;
  /** Attributes, unit and variants can only be read. */
  locked: boolean;
  name: string;
  advertise: string;
  description: string;
  originalPrice: string;
  anchorProportion: string;
  isVirtual: boolean;
  onShelf: boolean;
  tags: string[];
  /** Positions in `ServicesList`. */
  services: number[];
  unit: string;
  freightId?: number;
  brandId?: number;
  mainImage: string;
  video: string;
  imageList: string[];
  content: string[];
  /** From the first level down, as far as chosen. */
  categories: CategoryNode[];
  /** Absent until it has been loaded. */
  offer?: CategoryOffer;
  isSkuChange: boolean;
}

export const newDraft = (type?: number): Draft => ({
  type,
  locked: false,
  name: '',
  advertise: '',
  description: '',
  originalPrice: '',
  anchorProportion: '0',
  isVirtual: false,
  onShelf: true,
  tags: [],
  services: [0, 1, 2],
  unit: '',
  mainImage: '',
  video: '',
  imageList: [],
  content: [],
  categories: [],
  isSkuChange: false,
});

const text = (value?: string | number | null) => String(value || '');

export function loadDraft(stored: SpuEditDetail): Draft {
  const { spu, skuList, categoryList } = stored;
  const { services, advertise } = parseJson<SpuFeature>(spu.feature, {});
  return {
    stored,
    type: spu.type,
    locked: spu.type !== SpuTypeEnum.ORDINARY,
    name: text(spu.name),
    advertise: text(advertise),
    description: text(spu.description),
    originalPrice: text(spu.originalPrice),
    anchorProportion: text(spu.anchorProportion) || '0',
    isVirtual: !!spu.isVirtual,
    onShelf: !spu.hidden,
    tags: splitList(spu.tagList),
    services: Array.isArray(services) ? services.map(Number) : [],
    unit: text(skuList?.length ? skuList[0]!.stockUnit : spu.unit),
    freightId: spu.freightId || undefined,
    brandId: spu.brandId || undefined,
    mainImage: text(spu.mainImage),
    video: text(spu.video),
    imageList: splitList(spu.imageList),
    content: splitList(spu.content),
    categories: categoryList ?? [],
    isSkuChange: false,
  };
}

export const attributeOf = (stored: SpuEditDetail | undefined, id: number) =>
  stored?.spuAttributeList?.find(({ attributeId }) => attributeId === id)?.attributeValue ?? undefined;

const texts = (options?: string | null) => [...new Set(parseJson<unknown[]>(options, []).map(String))];

/** What a stored product has is chosen from the start. */
export function readOffer(info: CategoryInfo | null, stored?: SpuEditDetail): CategoryOffer {
  const rows = loadMatrix(stored?.skuList ?? [], false);
  return {
    attributes: (info?.attributeList ?? []).map(({ id, name, options }) => {
      const values = texts(options);
      const chosen = attributeOf(stored, id);
      // A value of the merchant's own needs its chip too.
      if (chosen && !values.includes(chosen)) values.push(chosen);
      return { id, name, values, chosen };
    }),
    brands: (info?.brandList ?? []).map(({ id, name }) => ({ label: name, value: id })),
    specs: (info?.specList ?? []).map(({ name, options }) => ({
      name,
      options: texts(options).map((value) => ({ value, active: false })),
      option: valuesOf(rows, name),
    })),
  };
}

const HIGHEST_RATIO = 0.3;

/** The anchor's commission as the field shows it once it is left. What is no number stays, for the save to refuse. */
export function clampRatio(typed: string): string {
  const ratio = parseFloat(typed || '0');
  return Number.isNaN(ratio) ? typed : String(Math.min(Math.max(ratio, 0), HIGHEST_RATIO));
}
