import type { Id } from '@/shell/api/endpoint';
import { colors } from '@/shell/colors';
import { screensOf, type RouteTable } from '@/shell/navigation/route';
import { palette } from '@/shell/palette';

const screen = screensOf(() => import('./screens'));

export interface SocialRoutes {
  // Chat
  Chat: { from?: 'history' } | undefined;

  // Messages
  History: undefined;
  /** `type` is a code of `NoticeEnum`. */
  NoticeSys: { type?: Id } | undefined;

  // Live rooms
  LiveRoomList: undefined;
  Room: { id: Id };
  OpenRoom: undefined;
  AnchorRoom: { id: Id };

  // Anchors
  Authority: undefined;
  Margin: undefined;
  MarginPay: { returnData?: (paid: true) => void } | undefined;
  MarginWithdrawal: undefined;
  HostIncome: undefined;
  AnchorCenter: undefined;
  LiveGoods: { status?: Id } | undefined;
  WindowPage: { userId: Id };

  // Personal page and videos
  HomePage: { userId?: Id } | undefined;
  VideoList: undefined;
  VideoDetail: { id: Id };
  VideoUpload: { returnData?: (result: { videoUrl: string }) => void } | undefined;
  OnePost: undefined;

  // Product selection
  CommodityWindow: undefined;
  SelectionSquare: undefined;
}

export const socialRoutes: RouteTable<SocialRoutes> = {
  // Chat
  Chat: { screen: screen('Chat') },

  // Messages
  History: { title: '消息', screen: screen('History') },
  NoticeSys: { title: '系统通知', screen: screen('NoticeSys') },

  // Live rooms
  LiveRoomList: { header: 'hidden', screen: screen('LiveRoomList') },
  Room: { header: 'hidden', screen: screen('Room') },
  OpenRoom: { header: 'hidden', screen: screen('OpenRoom') },
  AnchorRoom: { header: 'hidden', screen: screen('AnchorRoom') },

  // Anchors
  Authority: { title: '成为带货达人', background: palette.bgColor, screen: screen('Authority') },
  Margin: { title: '主播保证金', action: { text: '常见问题', to: 'Help' }, screen: screen('Margin') },
  MarginPay: { title: '保证金充值', screen: screen('MarginPay') },
  MarginWithdrawal: { title: '主播保证金提现', screen: screen('MarginWithdrawal') },
  HostIncome: { title: '主播收入', screen: screen('HostIncome') },
  AnchorCenter: { title: '主播中心', background: '#141515', tint: colors.inverse, screen: screen('AnchorCenter') },
  LiveGoods: { title: '直播商品', action: { text: '管理', to: 'Home' }, screen: screen('LiveGoods') },
  WindowPage: { title: '橱窗', screen: screen('WindowPage') },

  // Personal page and videos
  HomePage: { title: '个人主页', screen: screen('HomePage') },
  VideoList: { title: '视频列表', screen: screen('VideoList') },
  VideoDetail: { title: '视频详情', header: 'hidden', screen: screen('VideoDetail') },
  VideoUpload: { header: 'hidden', screen: screen('VideoUpload') },
  OnePost: { title: '一键发圈', screen: screen('OnePost') },

  // Product selection
  CommodityWindow: { title: '商品橱窗', screen: screen('CommodityWindow') },
  SelectionSquare: { title: '选品广场', action: { text: '粘贴链接', to: 'Home' }, screen: screen('SelectionSquare') },
};
