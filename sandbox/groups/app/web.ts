import { web as endpoints } from '@/shell/api/app/web';
import { answer } from '../../endpoints';

export const web = answer(endpoints, {
  getWebConfigList: () => [{ name: 'WITHDRAW_SETTING', value: JSON.stringify({ min: 10, max: 5000 }) }],
});
