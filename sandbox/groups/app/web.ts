import { web as endpoints } from '@/shell/api/app/web';
import { answer } from '../../endpoints';
import { customPages } from '../../world/pages';
import { withdrawSetting } from '../../world/withdrawalRecord';

export const web = answer(endpoints, {
  getCustomPageDetail: ({ id }) => customPages().find(({ customPage }) => customPage?.id === Number(id)) ?? {},
  getWebConfigList: () => [{ name: 'WITHDRAW_SETTING', value: JSON.stringify(withdrawSetting) }],
});
