/*
 * Serves custom pages, post materials searched by title, and the web settings.
 */
import { web as endpoints } from '@/shell/api/app/web';
import { answer, paged } from '../../endpoints';
import { materials } from '../../world/home/materials';
import { customPages } from '../../world/home/pages';
import { withdrawSetting } from '../../world/wallet/withdrawalRecord';

export const web = answer(endpoints, {
  // An unknown id gets an empty object, and entries without a customPage are passed over.
  getCustomPageDetail: ({ id }) => customPages().find(({ customPage }) => customPage?.id === Number(id)) ?? {},
  getOnePostPage({ name = '', ...page }) {
    const found = materials().filter(({ title }) => title.includes(name.trim()));
    return paged(found, page);
  },
  // The setting travels as JSON text inside value, so the reader has to parse it.
  getWebConfigList: () => [{ name: 'WITHDRAW_SETTING', value: JSON.stringify(withdrawSetting) }],
});
