import { screensOf, type AnyParams, type RouteTable } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';

const screen = screensOf(() => import('./screens'));

export interface AccountRoutes {
  ShopCollectList: AnyParams;
  Security: AnyParams;
  Recruitment: AnyParams;
  CloseUser: AnyParams;
  PayPassword: AnyParams;
  Nickname: AnyParams;
  Phone: AnyParams;
  Login: AnyParams;
  ForgetPassword: AnyParams;
  Help: AnyParams;
  Register: AnyParams;
  Collection: AnyParams;
  Config: AnyParams;
  AboutKivo: AnyParams;
  IdCard: AnyParams;
  StoreCollection: AnyParams;
  Track: AnyParams;
  RealName: AnyParams;
  Verification: AnyParams;
  IdCode: AnyParams;
}

export const accountRoutes: RouteTable<AccountRoutes> = {
  ShopCollectList: { title: '我的订阅', background: '#f2f3f3' },
  Security: { title: '账户安全' },
  Recruitment: { title: '招贤纳才' },
  CloseUser: { title: '账号注销' },
  PayPassword: { title: '设置安全密码', background: palette.bgColor },
  Nickname: { title: '修改昵称' },
  Phone: { title: '修改手机号' },
  Login: { title: '登录' },
  ForgetPassword: { title: '修改密码' },
  Help: { title: '帮助', screen: screen('Help') },
  Register: { title: '注册账号' },
  Collection: { title: '我的收藏' },
  Config: { title: '我的设置', background: palette.bgColor },
  AboutKivo: { title: '关于KIVO' },
  IdCard: { title: '实名认证' },
  StoreCollection: { title: '店铺列表' },
  Track: { title: '我的足迹' },
  RealName: { title: '实名认证' },
  Verification: { title: '验证码' },
  IdCode: { title: '我的身份码' },
};
