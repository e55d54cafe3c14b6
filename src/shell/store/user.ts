import { desensitization } from '../format';
import type { AdminDetail } from '../api/admin/admin';
import type { UserDetail } from '../api/app/user';
import type { Action } from './actions';

const defaults = {
  /** The signed-in user; nobody while it has no `id`. */
  detail: { coin: 0, chatToken: '' } as UserDetail,
  isShop: false,
  isClerk: false,
  adminDetail: {} as AdminDetail,
  permission: {} as Record<string, boolean>,
  permissionArray: [] as string[],
};
export type UserState = typeof defaults;

export function user(state: UserState = defaults, action: Action): UserState {
  switch (action.type) {
    case 'UPDATE_USER_DETAIL': {
      const { username } = action.payload;
      const detail = { ...action.payload, phone: username ? desensitization(username, 4, -3) : '' };
      const has = (role: string) => !!detail.roles?.some(({ name }) => name === role);
      return { ...state, detail, isShop: has('ROLE_SHOP'), isClerk: has('ROLE_CLERK') };
    }
    case 'FORGET_USER':
      return { ...state, detail: { ...defaults.detail, phone: '' }, isShop: false, isClerk: false };
    case 'UPDATE_SHOP_ID': {
      const detail = { ...state.detail, shopId: action.payload };
      return { ...state, detail };
    }
    case 'UPDATE_ADMIN_DETAIL': {
      const permissionArray = (action.payload.adminPermissions ?? []).map(({ permission }) => permission);
      const permission = Object.fromEntries(permissionArray.map((code) => [code, true]));
      return { ...state, adminDetail: action.payload, permission, permissionArray };
    }
    default:
      return state;
  }
}
