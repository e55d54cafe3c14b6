import type { Id } from '@/shell/api/endpoint';
import type { AnyParams, RouteTable } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';

export interface SocialRoutes {
  VideoUpload: AnyParams;
  SelectionSquare: AnyParams;
  CommodityWindow: AnyParams;
  LiveGoods: AnyParams;
  WindowPage: AnyParams;
  AnchorCenter: AnyParams;
  Room: AnyParams;
  HostIncome: AnyParams;
  AnchorRoom: AnyParams;
  OnePost: undefined;
  Chat: { from?: 'history' } | undefined;
  History: undefined;
  NoticeSys: AnyParams;
  VideoList: undefined;
  VideoDetail: { id: Id };
  OpenRoom: AnyParams;
  Authority: AnyParams;
  Margin: AnyParams;
  MarginWithdrawal: AnyParams;
  MarginPay: AnyParams;
  HomePage: { userId?: Id } | undefined;
}

export const socialRoutes: RouteTable<SocialRoutes> = {
  VideoUpload: { header: 'hidden' },
  SelectionSquare: { title: '选品广场', action: { text: '粘贴链接', to: 'Home' } },
  CommodityWindow: { title: '商品橱窗' },
  LiveGoods: { title: '直播商品', action: { text: '管理', to: 'Home' } },
  WindowPage: { title: '橱窗' },
  AnchorCenter: { title: '主播中心' },
  Room: { header: 'hidden' },
  HostIncome: { title: '主播收入' },
  AnchorRoom: { header: 'hidden' },
  OnePost: { title: '一键发圈' },
  Chat: {},
  History: { title: '消息' },
  NoticeSys: { title: '系统通知' },
  VideoList: { title: '视频列表' },
  VideoDetail: { title: '视频详情', header: 'hidden' },
  OpenRoom: { header: 'hidden' },
  Authority: { title: '成为带货达人', background: palette.bgColor },
  Margin: { title: '主播保证金', action: { text: '常见问题', to: 'Help' } },
  MarginWithdrawal: { title: '主播保证金提现' },
  MarginPay: { title: '保证金充值' },
  HomePage: { title: '个人主页' },
};
