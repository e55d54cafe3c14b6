import { anchor } from '@/shell/api/app/anchor';
import { answer, paged } from '../../endpoints';
import { applyForRefund, askForDeposit, depositOf } from '../../world/social/anchors/deposits';
import { homeOf, showcaseOf } from '../../world/social/anchors/homes';

export const anchors = answer(anchor, {
  getAnchorHome: ({ userId }, { visitor }) => homeOf(Number(userId), visitor?.id),
  getAnchorWindowsPage({ anchorId, title = '', ...page }) {
    const found = showcaseOf(Number(anchorId)).filter(({ name }) => name.includes(title.trim()));
    return paged(found, page);
  },

  paidAnchorDeposit: (_, { user }) => depositOf(user),
  createAnchorDeposit: (_, { user }) => askForDeposit(user),
  refundDeposit({ id }, { user }) {
    applyForRefund(user, Number(id));
    return null;
  },
});
