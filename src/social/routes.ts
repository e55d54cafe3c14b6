import type { Id } from '@/shell/api/endpoint';
import { screensOf, type AnyParams, type RouteTable } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';

export const screen = screensOf(() => import('./screens'));

export interface SocialRoutes {
  // Chat
  Chat: { from?: 'history' } | undefined;

  // Messages
  History: undefined;
  NoticeSys: AnyParams;

  // Live rooms
  Room: AnyParams;
  OpenRoom: AnyParams;
  AnchorRoom: AnyParams;

  // Anchors
  Authority: AnyParams;
  Margin: AnyParams;
  MarginPay: AnyParams;
  MarginWithdrawal: AnyParams;
  HostIncome: AnyParams;
  AnchorCenter: AnyParams;
  LiveGoods: AnyParams;
  WindowPage: AnyParams;

  // Personal page and videos
  HomePage: { userId?: Id } | undefined;
  VideoList: undefined;
  VideoDetail: { id: Id };
  VideoUpload: AnyParams;
  OnePost: undefined;

  // Product selection
  CommodityWindow: AnyParams;
  SelectionSquare: AnyParams;
}

export const socialRoutes: RouteTable<SocialRoutes> = {
  // Chat
  Chat: {},

  // Messages
  History: { title: '消息' },
  NoticeSys: { title: '系统通知' },

  // Live rooms
  Room: { header: 'hidden' },
  OpenRoom: { header: 'hidden' },
  AnchorRoom: { header: 'hidden' },

  // Anchors
  Authority: { title: '成为带货达人', background: palette.bgColor },
  Margin: { title: '主播保证金', action: { text: '常见问题', to: 'Help' } },
  MarginPay: { title: '保证金充值' },
  MarginWithdrawal: { title: '主播保证金提现' },
  HostIncome: { title: '主播收入' },
  AnchorCenter: { title: '主播中心' },
  LiveGoods: { title: '直播商品', action: { text: '管理', to: 'Home' } },
  WindowPage: { title: '橱窗' },

  // Personal page and videos
  HomePage: { title: '个人主页' },
  VideoList: { title: '视频列表' },
  VideoDetail: { title: '视频详情', header: 'hidden' },
  VideoUpload: { header: 'hidden' },
  OnePost: { title: '一键发圈' },

  // Product selection
  CommodityWindow: { title: '商品橱窗' },
  SelectionSquare: { title: '选品广场', action: { text: '粘贴链接', to: 'Home' } },
};
