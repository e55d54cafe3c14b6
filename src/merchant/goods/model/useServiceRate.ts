import { api } from '@/shell/api';
import { useStore } from '@/shell/store';
import { useLoad } from '@/widgets/hooks';

/** The platform's fee for the merchant's shop, as a part of the sale price. */
export function useServiceRate() {
  const shopId = useStore(({ user }) => user.detail.shopId);
  async function ask() {
    const shop = await api.getShop({ id: shopId });
    return shop ? Number(shop.serviceRate) || 0 : undefined;
  }
  // After a reload of the page the user's detail comes a moment later than the screen.
  const { value, set } = useLoad(async () => (shopId ? ask() : undefined), [shopId]);
  return {
    known: value,
    /** For whatever stores or works out a price: asks the server if it hasn't answered yet. */
    async need() {
      if (value !== undefined) return value;
      const rate = await ask();
      set(rate);
      return rate ?? 0;
    },
  };
}
export type ServiceRate = ReturnType<typeof useServiceRate>;
