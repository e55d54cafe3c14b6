import type { Id } from '@/shell/api/endpoint';
import { screensOf, type RouteTable } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';

export const screen = screensOf(() => import('./screens'));

export interface AccountRoutes {
  // Signing in
  Login: undefined;
  /** `status` as `getPhoneStatus` returns it. */
  Verification: { phone: string; status: string };
  Register: undefined;
  ForgetPassword: undefined;

  // Security
  Security: undefined;
  Phone: undefined;
  PayPassword: undefined;
  /** `status` is a code of `RealNameStatus`, if the caller knows it already. */
  RealName: { status?: Id } | undefined;
  IdCard: undefined;
  CloseUser: undefined;

  // Settings and help
  Config: undefined;
  Nickname: undefined;
  IdCode: undefined;
  AboutKivo: undefined;
  Help: undefined;
  Recruitment: undefined;

  // Lists
  Collection: undefined;
  Track: undefined;
  ShopCollectList: undefined;
  StoreCollection: undefined;
}

export const accountRoutes: RouteTable<AccountRoutes> = {
  // Signing in
  Login: { title: '登录', screen: screen('Login') },
  Verification: { title: '验证码', screen: screen('Verification') },
  Register: { title: '注册账号', screen: screen('Register') },
  ForgetPassword: { title: '修改密码', screen: screen('ForgetPassword') },

  // Security
  Security: { title: '账户安全', screen: screen('Security') },
  Phone: { title: '修改手机号', screen: screen('Phone') },
  PayPassword: { title: '设置安全密码', background: palette.bgColor, screen: screen('PayPassword') },
  RealName: { title: '实名认证', screen: screen('RealName') },
  IdCard: { title: '实名认证', screen: screen('IdCard') },
  CloseUser: { title: '账号注销', screen: screen('CloseUser') },

  // Settings and help
  Config: { title: '我的设置', background: palette.bgColor, screen: screen('Config') },
  Nickname: { title: '修改昵称', screen: screen('Nickname') },
  IdCode: { title: '我的身份码', screen: screen('IdCode') },
  AboutKivo: { title: '关于KIVO', screen: screen('AboutKivo') },
  Help: { title: '帮助', screen: screen('Help') },
  Recruitment: { title: '招贤纳才', screen: screen('Recruitment') },

  // Lists
  Collection: { title: '我的收藏', screen: screen('Collection') },
  Track: { title: '我的足迹', screen: screen('Track') },
  ShopCollectList: { title: '我的订阅', background: '#f2f3f3', screen: screen('ShopCollectList') },
  StoreCollection: { title: '店铺列表', screen: screen('StoreCollection') },
};
