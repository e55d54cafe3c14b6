import { PayLoginTypeEnum } from '@/widgets/enums';
import { Refusal, type Mounted } from '../../../endpoints';
import { backOfficesOf } from '../../../world/account/accounts';
import { findCurrentShop } from '../../../world/merchant/centre/staff';

/** The scanner of the home tab leads to a guest's orders and their remarks without any second sign-in. */
const isGuarded = ({ name, endpoint }: Mounted) =>
  /^\/(merchant|staff)\//.test(endpoint.url) && name !== 'editOrderRemark';

/** Keeps a shop's people out of the merchant centre until they have signed in to it. Others have nothing there. */
export function behindSecondSignIn(mounted: Mounted): Mounted {
  if (!isGuarded(mounted)) return mounted;
  return {
    ...mounted,
    handler(data, call) {
      if (findCurrentShop(call.user) && !backOfficesOf(call).has(PayLoginTypeEnum.SHOP))
        throw new Refusal('请先登录商家后台');
      return mounted.handler(data, call);
    },
  };
}
