import { web as endpoints } from '@/shell/api/app/web';
import { answer } from '../../endpoints';
import { customPages } from '../../world/pages';

export const web = answer(endpoints, {
  getCustomPageDetail: ({ id }) => customPages().find(({ customPage }) => customPage?.id === Number(id)) ?? {},
  getWebConfigList: () => [{ name: 'WITHDRAW_SETTING', value: JSON.stringify({ min: 10, max: 5000 }) }],
});
