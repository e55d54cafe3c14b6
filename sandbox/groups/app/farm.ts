/*
 * Runs the farm game, in which a user keeps a cow and trees, does tasks and exchanges what was
 * earned for products. Most calls find the player by user id and hand it to the ranch or orchard
 * functions, which do the actual work. The detail pages, the mailbox and the ledgers read through
 * `rewardedPlayer`, while feeding, milking and planting take `playerOf`. Tasks and exchanges are
 * given the user id itself.
 */
import { farm as endpoints } from '@/shell/api/app/farm';
import { FarmTypeEnum } from '@/widgets/enums/farm';
import { answer, paged } from '../../endpoints';
import { exchangeMilk, exchangeTree, farmOrders, farmProducts } from '../../world/rewards/farm/exchange';
import { activate, plant, removeTree, saplings, tend } from '../../world/rewards/farm/orchard';
import { farmUserOf, playerOf, ranking, unreadOf } from '../../world/rewards/farm/players';
import { feed, milk } from '../../world/rewards/farm/ranch';
import { claimTask, reportOpenedLink, rewardedPlayer, tasksOf } from '../../world/rewards/farm/tasks';

export const farm = answer(endpoints, {
  getCowDetail(_, { user }) {
    const player = rewardedPlayer(user.id);
    // The unread number is asked for by farm type, so the cow page and the tree page have separate
    // counts.
    const unreadNumber = unreadOf(player, FarmTypeEnum.COW);
    return { farmUser: farmUserOf(player), unreadNumber, cow: { decorate: player.decorate } };
  },
  eatGrass: ({ grass }, { user }) => feed(playerOf(user.id), Number(grass)),
  milking: (_, { user }) => milk(playerOf(user.id)),
  // The assignment writes straight into the player object, and `void` drops its value so that the
  // handler answers undefined.
  editCow: ({ decorate }, { user }) => void (playerOf(user.id).decorate = decorate),
  getCowRank: () => ranking('historyMilk'),

  getTreeDetail(_, { user }) {
    const player = rewardedPlayer(user.id);
    const unreadNumber = unreadOf(player, FarmTypeEnum.TREE);
    return { farmUser: farmUserOf(player), unreadNumber, trees: player.trees, saplingList: saplings() };
  },
  addTree: ({ saplingId }, { user }) => plant(playerOf(user.id), saplingId),
  editTreeIsActive: ({ treeId }, { user }) => activate(playerOf(user.id), treeId),
  giveUpTree: ({ treeId }, { user }) => removeTree(playerOf(user.id), treeId),
  // Water and fertilizer share `tend`; the third argument says which of them is used up.
  waterTree: ({ treeId, water }, { user }) => tend(playerOf(user.id), treeId, 'water', Number(water)),
  applyFertilizer: ({ treeId, fertilizer }, { user }) =>
    tend(playerOf(user.id), treeId, 'fertilizer', Number(fertilizer)),
  getTreeRank: () => ranking('growth'),

  getMailBoxPage({ type, ...page }, { user }) {
    const mails = rewardedPlayer(user.id).mails.filter((mail) => mail.type === type);
    // Asking for any page marks every mail of this type as read, not just the rows on it: with 30
    // mails and pages of 10, the first page clears all 30. Mails of the other type keep their
    // flag.
    for (const mail of mails) mail.unread = false;
    return paged(mails, page);
  },
  getFarmTaskPage: ({ type, ...page }, { user }) => paged(tasksOf(user.id, type), page),
  editUserTask: ({ taskId }, { user }) => claimTask(user.id, taskId),
  doneUserTask: ({ relateId }, { user }) => reportOpenedLink(user.id, relateId),
  getGrassFlowPage: (page, { user }) => paged(rewardedPlayer(user.id).ledgers.grass, page),
  getWaterFlowPage: (page, { user }) => paged(rewardedPlayer(user.id).ledgers.water, page),

  getFarmProductPage({ type, id, ...page }) {
    // A missing or zero `id` means products of all groups.
    const offered = farmProducts().filter((product) => product.type === type && (!id || product.group === id));
    return paged(offered, page);
  },
  exchangeFarmProduct: (wish, { user }) => exchangeMilk(user.id, wish),
  exchangeTreeProduct: (wish, { user }) => exchangeTree(user.id, wish),
  getMyExchangeProductPage({ status, ...page }, { user }) {
    // The orders of all users are kept together, so the owner is matched before the status.
    const own = farmOrders().filter(({ userId }) => userId === user.id);
    // The test is against undefined, not for a falsy value, so that a status of 0 would still
    // filter.
    return paged(status === undefined ? own : own.filter(({ logisticsStatus }) => logisticsStatus === status), page);
  },
});
