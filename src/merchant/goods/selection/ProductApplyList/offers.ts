import type { SelectionProduct } from '@/shell/api/app/selection';
import { storage } from '@/shell/storage';
import { splitList } from '@/widgets/data';
import { ProductApplyDetailList } from '@/widgets/enums';

/** A product as the phone keeps it, before it is sent and afterwards. */
export interface Offer {
  mainImage: string;
  supplyPrice: string;
  stock: string;
  /** Key of `ProductApplyDetailList`. */
  status: number;
  statusLabel?: string;
}

export const MOST_OFFERS = 20;
export const REFUSED = 3;
const UNSENT = '未提交';

/** One list for all applications. */
const key = 'apply-list';
export const storedOffers = async () => (await storage.find<Offer[]>({ key })) ?? [];
export const storeOffers = (data: Offer[]) => storage.save({ key, data });

export const newOffer = (mainImage: string): Offer => ({
  mainImage,
  supplyPrice: '',
  stock: '',
  status: 0,
  statusLabel: UNSENT,
});

export const isUnsent = ({ statusLabel }: Offer) => statusLabel === UNSENT;

/** Offers carry no id: the server's products are known by their first picture. */
export function withStates(offers: Offer[], products: Pick<SelectionProduct, 'imageList' | 'status'>[]): Offer[] {
  const states = new Map(products.map(({ imageList, status }) => [splitList(imageList)[0], status]));
  return offers.map((offer) => {
    const status = states.get(offer.mainImage);
    return status === undefined ? offer : { ...offer, status, statusLabel: ProductApplyDetailList[status] };
  });
}
