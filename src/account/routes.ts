import type { Id } from '@/shell/api/endpoint';
import { screensOf, type RouteTable } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';

const screen = screensOf(() => import('./screens'));

export interface AccountRoutes {
  ShopCollectList: undefined;
  Security: undefined;
  Recruitment: undefined;
  CloseUser: undefined;
  PayPassword: undefined;
  Nickname: undefined;
  Phone: undefined;
  Login: undefined;
  ForgetPassword: undefined;
  Help: undefined;
  Register: undefined;
  Collection: undefined;
  Config: undefined;
  AboutKivo: undefined;
  IdCard: undefined;
  StoreCollection: undefined;
  Track: undefined;
  /** `status` is a code of `RealNameStatus`, for who knows it already. */
  RealName: { status?: Id } | undefined;
  /** `status` as `getPhoneStatus` answers it. */
  Verification: { phone: string; status: string };
  IdCode: undefined;
}

export const accountRoutes: RouteTable<AccountRoutes> = {
  ShopCollectList: { title: '我的订阅', background: '#f2f3f3', screen: screen('ShopCollectList') },
  Security: { title: '账户安全', screen: screen('Security') },
  Recruitment: { title: '招贤纳才', screen: screen('Recruitment') },
  CloseUser: { title: '账号注销', screen: screen('CloseUser') },
  PayPassword: { title: '设置安全密码', background: palette.bgColor, screen: screen('PayPassword') },
  Nickname: { title: '修改昵称', screen: screen('Nickname') },
  Phone: { title: '修改手机号', screen: screen('Phone') },
  Login: { title: '登录', screen: screen('Login') },
  ForgetPassword: { title: '修改密码', screen: screen('ForgetPassword') },
  Help: { title: '帮助', screen: screen('Help') },
  Register: { title: '注册账号', screen: screen('Register') },
  Collection: { title: '我的收藏', screen: screen('Collection') },
  Config: { title: '我的设置', background: palette.bgColor, screen: screen('Config') },
  AboutKivo: { title: '关于KIVO', screen: screen('AboutKivo') },
  IdCard: { title: '实名认证', screen: screen('IdCard') },
  StoreCollection: { title: '店铺列表', screen: screen('StoreCollection') },
  Track: { title: '我的足迹', screen: screen('Track') },
  RealName: { title: '实名认证', screen: screen('RealName') },
  Verification: { title: '验证码', screen: screen('Verification') },
  IdCode: { title: '我的身份码', screen: screen('IdCode') },
};
