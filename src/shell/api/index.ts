import { config } from '../config';
import { showError, showToast } from '../dialogs';
import { forgetUser } from '../forgetUser';
import { NavigationService } from '../navigation/service';
import { adminGroups } from './admin';
import { appGroups } from './app';
import { createClient } from './client';

export { ApiError, isRefusal } from './client';

export const api = createClient({
  baseUrl: config.apiUrl,
  tokenKey: 'token',
  contentType: ['content-type', 'application/json'],
  signedOut(byError, hasLeft) {
    if (!byError) return hasLeft ? undefined : NavigationService.navigate('Login');
    void forgetUser();
    showError('温馨提示', '请登录', [
      { text: '取消' },
      { text: '确定', onPress: () => NavigationService.navigate('Login') },
    ]);
  },
}).inject(appGroups);

export const adminApi = createClient({
  baseUrl: config.adminUrl,
  tokenKey: 'adminToken',
  contentType: ['Content-Type', 'application/json;charset=UTF-8'],
  signedOut() {
    // An operator who has left the back office in the meantime stays where they are.
    const here = NavigationService.current();
    if (here?.startsWith('Admin') && here !== 'AdminLogin') NavigationService.replace('AdminLogin');
    showToast({ title: '请登录', icon: 'fail' });
  },
}).inject(adminGroups);

export type AppApi = typeof api;
export type AdminApi = typeof adminApi;
