/*
 * Keeps a user's personal lists: favourites, footprints, followed shops and search history. The
 * first three are changed through keep and drop, which take the name of the list, while searches
 * sit in a map by user id.
 */
import { lists } from '@/shell/api/app/user/lists';
import { answer, paged } from '../../../endpoints';
import { drop, favouritesOf, followedShopsOf, footprintsOf, keep } from '../../../world/account/personal';
import { rememberSearch, searches } from '../../../world/home/searches';

export const userLists = answer(lists, {
  getCollectionPage: (page, { user }) => paged(favouritesOf(user.id), page),
  // The answered id is that of the kept row, and it is what deleteCollection expects, not the
  // spuId.
  createCollection: ({ spuId }, { user }) => ({ id: keep(user.id, 'favourites', Number(spuId)).id }),
  deleteCollection({ id }, { user }) {
    drop(user.id, 'favourites', (row) => row.id === Number(id));
    return null;
  },
  getTracksPage: (page, { user }) => paged(footprintsOf(user.id), page),
  deleteTracks({ id }, { user }) {
    drop(user.id, 'footprints', (row) => row.id === Number(id));
    return null;
  },
  getShopCollectionPage: ({ name, ...page }, { user }) => paged(followedShopsOf(user.id, name), page),
  addShopCollection({ shopId }, { user }) {
    keep(user.id, 'follows', Number(shopId));
    return null;
  },
  deleteShopCollection({ shopId }, { user }) {
    // Shops are unfollowed by their own id, held in target; favourites and footprints are removed
    // by row id.
    drop(user.id, 'follows', (row) => row.target === Number(shopId));
    return null;
  },
  // A user who has not searched yet has no entry in the map and gets an empty list.
  getSearchHistory: (_, { user }) => (searches().get(user.id) ?? []).map((content) => ({ content })),
  createSearchHistory({ content }, { user }) {
    rememberSearch(user.id, content);
    return null;
  },
  clearSearchHistory(_, { user }) {
    searches().delete(user.id);
    return null;
  },
});
