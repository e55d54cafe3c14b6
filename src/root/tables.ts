import { accountRoutes, type AccountRoutes } from '@/account/routes';
import { backofficeRoutes, type BackofficeRoutes } from '@/backoffice/routes';
import { catalogueRoutes, type CatalogueRoutes } from '@/catalogue/routes';
import { checkoutRoutes, type CheckoutRoutes } from '@/checkout/routes';
import { homeRoutes, type HomeRoutes } from '@/home/routes';
import { membershipRoutes, type MembershipRoutes } from '@/membership/routes';
import { centreRoutes, type CentreRoutes } from '@/merchant/centre/routes';
import { goodsRoutes, type GoodsRoutes } from '@/merchant/goods/routes';
import { storeRoutes, type StoreRoutes } from '@/merchant/store/routes';
import { rewardsRoutes, type RewardsRoutes } from '@/rewards/routes';
import { socialRoutes, type SocialRoutes } from '@/social/routes';
import { walletRoutes, type WalletRoutes } from '@/wallet/routes';
import { widgetRoutes, type WidgetRoutes } from '@/widgets/routes';
import type { Route } from '@/shell/navigation/route';

/** The tables of all areas, joined. */
export const areaRoutes: Record<string, Route> = {
  ...widgetRoutes,
  ...accountRoutes,
  ...homeRoutes,
  ...catalogueRoutes,
  ...checkoutRoutes,
  ...walletRoutes,
  ...membershipRoutes,
  ...rewardsRoutes,
  ...socialRoutes,
  ...centreRoutes,
  ...goodsRoutes,
  ...storeRoutes,
  ...backofficeRoutes,
};

declare module '@/shell/navigation/route' {
  interface AppRoutes
    extends
      WidgetRoutes,
      AccountRoutes,
      HomeRoutes,
      CatalogueRoutes,
      CheckoutRoutes,
      WalletRoutes,
      MembershipRoutes,
      RewardsRoutes,
      SocialRoutes,
      CentreRoutes,
      GoodsRoutes,
      StoreRoutes,
      BackofficeRoutes {}
}
