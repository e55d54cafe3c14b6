/*
 * Serves a user's shop application and the industries and categories to choose from. The endpoints
 * of two API modules are spread into one set, so a single group answers both.
 */
import { shop } from '@/shell/api/app/shop';
import { shopApplication } from '@/shell/api/app/user/shopApplication';
import { answer } from '../../../endpoints';
import { saveApplication, shopApplications } from '../../../world/merchant/store/shopApplications';
import { businessCategories, firstIndustries, secondIndustries } from '../../../world/merchant/store/trades';

export const userShopApplication = answer(
  { ...shopApplication, ...shop },
  {
    // A user who has not applied gets null.
    getShopApply: (_, { user }) => shopApplications().get(user.id) ?? null,
    editShopApply(apply, { user }) {
      saveApplication(user, apply);
      return null;
    },
    getIndustryFirstList: () => firstIndustries,
    // Without an id the second-level industries of all parents are listed; with '2', only those
    // whose pid is 2.
    getIndustrySecondList: ({ id }) => secondIndustries.filter(({ pid }) => !id || pid === Number(id)),
    getCatalogList: () => businessCategories,
  },
);
