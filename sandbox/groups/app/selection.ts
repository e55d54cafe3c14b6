/*
 * Carries a user's applications for selection and the offers that belong to them. Every call
 * passes the signed-in user's id along, and the imported functions do the keeping.
 */
import { selection as endpoints } from '@/shell/api/app/selection';
import { answer, paged } from '../../endpoints';
import {
  applicationsOf,
  deleteApplication,
  fileApplication,
  offersOf,
  ownOffer,
  saveOffer,
  sendOffers,
} from '../../world/merchant/goods/selection';

export const selection = answer(endpoints, {
  // The first application in the list stands for the detail, or null if there are none.
  getSelectionApplyDetail: (_, { user }) => applicationsOf(user.id)[0] ?? null,
  getMySelectionApplyPage: (page, { user }) => paged(applicationsOf(user.id), page),
  editSelectionApply(request, { user }) {
    fileApplication(user.id, request);
    return null;
  },
  deleteSelectionApply({ id = '' }, { user }) {
    deleteApplication(user.id, id);
    return null;
  },

  // Offers are listed by application, whereas getSelectionDetail finds a single one by its own id.
  getMySelectionList: ({ selectionApplyId }, { user }) => offersOf(user.id, selectionApplyId),
  getSelectionDetail: ({ id }, { user }) => ownOffer(user.id, id),
  uploadSelection({ list }, { user }) {
    sendOffers(user.id, list);
    return null;
  },
  editSelection(offer, { user }) {
    saveOffer(user.id, offer);
    return null;
  },
});
