/*
 * Answers a shop's requests to change its particulars, its booking settings and its registered
 * activities. Edits of particulars go through editShop, which works on the shop named in the
 * request. Booking settings and registrations are tied to the caller's current shop instead, so an
 * id from another shop isn't found among them. Changes are written onto the kept objects, and the
 * edits answer null.
 */
import { settings } from '@/shell/api/app/merchant/settings';
import { shop as shopEndpoints } from '@/shell/api/app/shop';
import type { Id } from '@/shell/api/endpoint';
import { formatTime } from '@/widgets/data/time';
import { answer, paged, Refusal } from '../../../endpoints';
import { timeText } from '../../../state';
import type { User } from '../../../world/account/accountRecord';
import { findSpu } from '../../../world/catalogue/goods';
import { findShop, type KeptShop } from '../../../world/catalogue/shops/shops';
import { currentShop, worksFor } from '../../../world/merchant/centre/staff';
import { bookingSettings, type KeptSetting } from '../../../world/merchant/store/bookingSettings';
import {
  deleteRegistration,
  findRegistration,
  registrationsOf,
  saveRegistration,
} from '../../../world/merchant/store/registrations';

/**
 * The shop comes from the request, so membership is checked before anything is written.
 */
function editShop(user: User, id: Id | undefined, change: Partial<KeptShop>) {
  const shop = findShop(id ?? 0);
  if (!shop || !worksFor(user, shop.id)) throw new Refusal('您不是该店铺的成员');
  // One empty or absent value refuses the whole change, so nothing is half written.
  if (!Object.values(change).every(Boolean)) throw new Refusal('内容不能为空');
  Object.assign(shop, change, { updatedAt: timeText() });
  return null;
}

/**
 * filter doesn't copy the settings, so editAppointmentSetting can change what it finds here.
 * Settings of deleted goods are left out.
 */
function settingsOf(user: User) {
  const shop = currentShop(user);
  return bookingSettings().filter(({ shopId, spuId }) => shopId === shop.id && !findSpu(spuId)?.deleted);
}

/**
 * Drops regulars from what is sent, and looks up names and picture afresh for each row.
 */
function settingRow({ regulars: _, ...setting }: KeptSetting) {
  const spu = findSpu(setting.spuId);
  return {
    ...setting,
    spuName: spu?.name,
    shopMainImage: spu?.mainImage,
    shopName: findShop(setting.shopId)?.shopName,
  };
}

/** What a shop sets for itself: its particulars, its bookable hours and the activities that it registers. */
export const merchantSettings = answer(
  { ...settings, ...shopEndpoints },
  {
    editShopAvatar: ({ id, avatar }, { user }) => editShop(user, id, { avatar }),
    editShopNickname: ({ id, shopName }, { user }) => editShop(user, id, { shopName }),
    // Both fields get the same number, so they can't drift apart here.
    editShopAfterSalePhone: ({ id, afterSalePhone }, { user }) =>
      editShop(user, id, { afterSalePhone, phone: afterSalePhone }),

    getAppointmentSettingPage(query, { user }) {
      const wanted = settingsOf(user).filter(({ id }) => !query.id || id === query.id);
      return paged(wanted.map(settingRow), query);
    },
    editAppointmentSetting({ id, status, day, hour, activityDate }, { user }) {
      const setting = settingsOf(user).find((one) => one.id === id);
      if (!setting) throw new Refusal('预约设置不存在');
      // A date that formats to empty text becomes undefined, so that it equals a setting without a
      // date in the comparison below.
      const date = formatTime(activityDate, 'yyyy-MM-dd hh:mm:ss') || undefined;
      // New hours begin empty, so that a demo can fill them.
      if (hour !== setting.hour || date !== setting.activityDate) setting.regulars = [];
      // This has to follow the comparison, since it overwrites the hour and date that are
      // compared.
      Object.assign(setting, { status, day, hour, activityDate: date });
      return null;
    },

    getActivityRegisterPage: (page, { user }) => paged(registrationsOf(currentShop(user).id), page),
    getActivityRegisterDetail: ({ id }, { user }) => findRegistration(id, currentShop(user).id),
    editActivityRegister(sent, { user }) {
      saveRegistration(currentShop(user).id, sent);
      return null;
    },
    deleteActivityRegister({ id }, { user }) {
      deleteRegistration(id, currentShop(user).id);
      return null;
    },
  },
);
