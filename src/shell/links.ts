import { showToast } from './dialogs';
import type { RouteName } from './navigation/route';
import { NavigationService } from './navigation/service';

/** A link of the operators' content: a page of the platform's mini-program. */
export interface MiniProgramLink {
  path: string;
  query?: Record<string, unknown>;
}

/** Pages that only the mini-program has: a link to one of them opens nothing. */
type WithoutScreen =
  | 'Alipay'
  | 'CustomerService'
  | 'EditAddress'
  | 'EditAvatar'
  | 'EditBankCard'
  | 'EditNickname'
  | 'EditPhone'
  | 'Live'
  | 'RecommendIndex'
  | 'WechatRegister';

const MiniProgramRouteTable: Record<string, RouteName | WithoutScreen> = {
  '/pages/home/index': 'Home',
  '/pages/home/commentList': 'CommentList',
  '/pages/home/flashSale': 'FlashSale',
  '/pages/home/bargain': 'Bargain',
  '/pages/home/productDetail': 'ProductDetail',
  '/pages/home/productList': 'ProductList',
  '/pages/home/confirmOrder': 'ConfirmOrder',
  '/pages/mine/track': 'Track',
  '/pages/mine/logistics': 'Logistics',
  '/pages/mine/logisticsTrace': 'LogisticsTrace',
  '/pages/mine/afterSaleList': 'AfterSaleList',
  '/pages/mine/afterSale': 'AfterSale',
  '/pages/mine/afterSaleSelect': 'AfterSaleSelect',
  '/pages/mine/edit/addressList': 'AddressList',
  '/pages/auth/phone': 'Phone',
  '/pages/auth/login': 'Login',
  '/pages/auth/register': 'Register',
  '/pages/auth/forgetPassword': 'ForgetPassword',
  '/pages/mine/index': 'Mine',
  '/pages/shop/index': 'Shop',
  '/pages/recommend/index': 'RecommendIndex',
  '/pages/mine/orderList': 'OrderList',
  '/pages/mine/shopOrderList': 'ShopOrderList',
  '/pages/mine/orderDetail': 'OrderDetail',
  '/pages/mine/config': 'Config',
  '/pages/mine/comment': 'Comment',
  '/pages/mine/idCard': 'IdCard',
  '/pages/mine/collection': 'Collection',
  '/pages/mine/wallet': 'Wallet',
  '/pages/home/activitySpuDetail': 'ActivitySpuDetail',
  '/pages/mine/alipay': 'Alipay',
  '/pages/mine/videoList': 'VideoList',
  '/pages/mine/videoDetail': 'VideoDetail',
  '/pages/article': 'Article',
  '/pages/mine/edit/address': 'EditAddress',
  '/pages/mine/edit/phone': 'EditPhone',
  '/pages/mine/edit/nickname': 'EditNickname',
  '/pages/mine/edit/avatar': 'EditAvatar',
  '/pages/mine/bankCard': 'EditBankCard',
  '/pages/mine/help': 'Help',
  '/pages/auth/wechatRegister': 'WechatRegister',
  '/pages/category/index': 'Category',
  '/pages/home/packageList': 'PackageList',
  '/pages/mine/friend': 'Friend',
  '/pages/mine/commission': 'Commission',
  '/pages/mine/coupon': 'Coupon',
  '/pages/home/couponList': 'CouponList',
  '/pages/home/packageDetail': 'PackageDetail',
  '/pages/mine/invoiceApply': 'InvoiceApply',
  '/pages/mine/edit/invoiceAccountEdit': 'InvoiceAccountEdit',
  '/pages/mine/edit/invoiceAccountList': 'InvoiceAccountList',
  '/pages/coin/coinProductList': 'CoinProductList',
  '/pages/coin/coinProductDetail': 'CoinProductDetail',
  '/pages/coin/coinOrderList': 'CoinOrderList',
  '/pages/home/store': 'Store',
  '/pages/home/shopList': 'ShopList',
  '/pages/customPage': 'CustomPage',
  '/pages/home/photoList': 'PhotoList',
  '/pages/mine/history': 'History',
  '/pages/mine/chat': 'Chat',
  '/pages/home/mall': 'Mall',
  '/pages/packageOne/regionalPage': 'RegionalPage',
  '/pages/home/regionalPage': 'RegionalPage',
  '/pages/category/free-mall': 'FreeMall',
  '/pages/packageFour/free-mall': 'FreeMall',
  '/pages/category/browse': 'Browse',
  '/pages/packageTwo/cardPackage': 'CardPackage',
  '/pages/live/index': 'Live',
  '/pages/packageTwo/zone': 'Zone',
  '/pages/mine/onePost': 'OnePost',
  '/pages/packageFour/selectFarm': 'SelectFarm',
  '/pages/mine/invite': 'Invite',
  '/pages/home/shopSpuDetail': 'ShopSpuDetail',
  '/pages/packageOne/promote': 'Promote',
  '/pages/packageFour/commissionMall': 'CommissionMall',
  '/pages/packageFour/cow': 'Cow',
  '/pages/packageFour/tree': 'Tree',
  '/pages/packageOne/customerService': 'CustomerService',
};

/** Follows a link, given as a record or as its JSON text. */
export function miniNavigate(link: MiniProgramLink | string | null | undefined) {
  try {
    const { path, query } = (typeof link === 'string' ? JSON.parse(link) : link) as MiniProgramLink;
    const route = Object.hasOwn(MiniProgramRouteTable, path) ? MiniProgramRouteTable[path] : undefined;
    if (!route) showToast({ title: '页面不存在', icon: 'fail' });
    else if (path === '/pages/customPage' && query?.id === 2) NavigationService.navigate('SelectFarm');
    else NavigationService.open(route, query);
  } catch {
    showToast({ title: '路径不合法', icon: 'fail' });
  }
}
