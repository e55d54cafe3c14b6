import type { Endpoint } from '@/shell/api/endpoint';
import type { AppRoutes } from '@/shell/navigation/route';
import { afterSale as adminAfterSale } from '@/shell/api/admin/afterSale';
import { order as adminOrder } from '@/shell/api/admin/order';
import { coin } from '@/shell/api/app/coin';
import { invoice } from '@/shell/api/app/invoice';
import { meeting } from '@/shell/api/app/meeting';
import { merchant } from '@/shell/api/app/merchant';
import { order } from '@/shell/api/app/order';
import { selection } from '@/shell/api/app/selection';
import { splitList } from '@/widgets/data/records';
import { OrderListTypeEnum, OrderStatusEnum, ShopTypeEnum, SpuTypeEnum } from '@/widgets/enums';
import { BUYER, CAPTAIN, CLERK, OWNER } from '../../sandbox/demoPhones';

/** Calls the sandbox as the one who is signed in: for ids that the seed hands out. */
export type Ask = <Request, Reply>(endpoint: Endpoint<Request, Reply>, data: Request) => Promise<Reply>;

export interface Visit<Params = object | undefined> {
  params?: Params | ((ask: Ask) => Promise<Params>);
  /** Whom the handle `phoneOf` signs in: the buyer when absent, nobody with null. */
  as?: string | null;
  /** What else the phone's storage holds, by key. */
  stored?: (ask: Ask) => Promise<object>;
  /** It asks the server for nothing and has nothing to list: saying so hides no failure. */
  alwaysEmpty?: boolean;
  /**
   * For a screen that takes its subject from the store: a URL, and the button there that leads to the screen. `before`
   * is what must be tapped until that button works.
   */
  via?: { url: string; press: string | RegExp; before?: [role: 'button' | 'checkbox', name: string][] };
}

const OPERATOR = 'admin';

async function shippedOrder(ask: Ask) {
  const query = { orderType: OrderListTypeEnum.USER, status: OrderStatusEnum.COMMENT, pageNo: 1, pageSize: 1 };
  return { orderId: (await ask(order.getOrderPage, query)).data[0]!.id };
}

async function agreedAfterSale(ask: Ask) {
  const { id, tenantId } = (await ask(order.getAfterSalePage, { pageNo: 1, pageSize: 1 })).data[0]!;
  return { id, tenantId };
}

async function arrivedLine(ask: Ask) {
  return { id: (await ask(order.getOrderDetail, await shippedOrder(ask))).orderSkuList[0]!.id };
}

async function paidBooking(ask: Ask) {
  const query = { orderType: OrderListTypeEnum.SHOP, status: OrderStatusEnum.PAID, pageNo: 1, pageSize: 1 };
  return { orderId: (await ask(order.getOrderPage, query)).data[0]!.id };
}

async function invoicedOrder(ask: Ask) {
  const { orderId, tradeNo } = (await ask(invoice.getInvoiceApplyPage, { pageNo: 1, pageSize: 1 })).data[0]!;
  return { orderId, tradeNo };
}

/** The list shows only the offers that the phone keeps. */
async function keptOffers(ask: Ask) {
  const { imageList, supplyPrice, stock } = (await ask(selection.getSelectionDetail, { id: 1 }))!;
  return { 'apply-list': [{ mainImage: splitList(imageList)[0], supplyPrice: `${supplyPrice}`, stock: `${stock}` }] };
}

async function shopOrder(ask: Ask) {
  const query = { status: OrderStatusEnum.COMMENT, pageNo: 1, pageSize: 1 };
  return { id: (await ask(order.getShopOrderPage, query)).data[0]!.id };
}

async function shopAfterSale(ask: Ask) {
  const query = { orderType: OrderListTypeEnum.USER, pageNo: 1, pageSize: 1 };
  return { id: (await ask(merchant.mGetAfterSalePage, query)).data[0]!.id };
}

/** The captain hosts the first venue. Looking a sign-up up takes only its id. */
async function signUpCode(ask: Ask) {
  const { id } = (await ask(meeting.getMeetingUserPage, { meetingId: 1, pageNo: 1, pageSize: 1 })).data[0]!;
  return { result: `/meetingQrcode?meetingHashId=0&id=${id}` };
}

/** What a route needs to show something. Every other route is opened by the buyer, without parameters. */
export const visits: { [Name in keyof AppRoutes]?: Visit<AppRoutes[Name]> } = {
  // account
  Login: { as: null },
  Register: { as: null },
  Verification: { as: null, params: { phone: BUYER, status: 'REGISTER_APP' } },

  // home
  Article: { params: { id: 101 } },
  BrowseDetail: { params: { id: 1 } },
  BrowseVideoDetail: { params: { id: 2 } },
  CustomPage: { params: { id: 10 } },
  Zone: { params: { zoneId: 1 } },

  // catalogue
  ActivitySpuDetail: { params: { spuId: 471 } },
  BargainHome: { params: { id: 1 } },
  CommentList: { params: { spuId: 1 } },
  PackageDetail: { params: { id: 21 } },
  GoodsList: { params: { shopSpuType: ShopTypeEnum.APPLY } },
  ProductDetail: { params: { spuId: 1 } },
  ShopDetail: { params: { id: 101 } },
  ShopSpuDetail: { params: { spuId: 401 } },
  StoreData: { params: { tenantId: 1 } },
  StoreIntroduce: { params: { tenantId: 1 } },

  // checkout
  Address: { params: { id: 1 } },
  AfterSale: { params: agreedAfterSale },
  AfterSaleSelect: { params: agreedAfterSale },
  Comment: { params: arrivedLine },
  AppointmentConfirmOrder: {
    via: {
      url: '/ShopSpuDetail?spuId=472',
      before: [
        ['button', '立即预约'],
        ['checkbox', '15:00 预约'],
      ],
      press: '立即报名',
    },
  },
  ConfirmOrder: { via: { url: '/OrderList', press: '去支付' } },
  ConfirmSuccess: { params: { type: SpuTypeEnum.EXCHANGE, price: 12.5 } },
  InvoiceAccountEdit: { params: { id: 3 } },
  InvoiceApply: { params: invoicedOrder },
  Logistics: { params: agreedAfterSale },
  LogisticsTrace: { params: shippedOrder },
  OrderDetail: { params: shippedOrder },
  ShopOrderDetail: { params: paidBooking },

  // wallet
  DirectCommission: { as: OWNER },
  IncomeDetail: { as: OWNER, params: { businessType: 0 } },
  Revenue: { as: OWNER },
  Withdrawal: { as: OWNER, params: { businessType: 0 } },

  // membership
  AgentAreaList: { as: CAPTAIN },
  AgentBenefit: { as: CAPTAIN },
  AgentCEdit: { params: { id: 330100, name: '杭州市', pName: '浙江省' } },
  AgentDetail: { as: CAPTAIN, params: { id: 1 } },
  AgentList: { as: CAPTAIN },
  AgentPEdit: { params: { id: 330000, name: '浙江省' } },
  Award: { as: CAPTAIN },
  Boss: { as: CAPTAIN },
  BossList: { as: CAPTAIN },
  CreateCard: { params: { id: 1 } },
  DirectorIncome: { as: CAPTAIN },
  Dividend: { as: CAPTAIN },
  FriendList: { as: CAPTAIN, params: { captainType: 0 } },
  FriendPage: { as: CAPTAIN },
  InviteAttention: { as: CAPTAIN },
  NavPlus: { params: { type: 'venue' } },
  PromoteDetail: { as: CAPTAIN },
  Team: { as: CAPTAIN },

  // rewards
  CoinProductDetail: { params: { id: 1 } },
  CouponDetail: { params: { id: 1, status: 0 } },
  LotteryOrder: {
    params: async (ask) => ({
      coinOrderId: (await ask(coin.getCoinOrderPage, { pageNo: 1, pageSize: 3 })).data[2]!.id,
    }),
  },
  Detail: { params: { type: 1 } },
  VenueEdit: { as: CAPTAIN, params: { id: 1 } },
  VenueLook: { as: CAPTAIN, params: { id: 1 } },

  // social
  HomePage: { params: { userId: 2 } },
  HostIncome: { alwaysEmpty: true },
  Margin: { as: CAPTAIN },
  VideoDetail: { params: { id: 1 } },
  WindowPage: { params: { userId: 2 } },
  AnchorRoom: { as: CAPTAIN, params: { id: 1 } },
  Chat: { via: { url: '/History', press: /丰收姐/ } },
  NoticeSys: { as: OWNER },
  Room: { params: { id: 1 } },

  // merchant/centre
  BusinessAdmin: { as: OWNER },
  BusinessBill: { as: OWNER },
  BusinessIncomeDetail: { as: OWNER },
  BusinessWallet: { as: OWNER },
  BusinessWithdrawal: { as: OWNER },
  IndicatorDetails: { as: OWNER },
  MemberList: { as: OWNER },
  ShopSetting: { as: OWNER },
  BusinessAfterSaleDetail: { as: OWNER, params: shopAfterSale },
  BusinessAfterSaleEdit: { as: OWNER, params: shopAfterSale },
  BusinessAfterSaleList: { as: OWNER },
  BusinessOrderDetail: { as: OWNER, params: async (ask) => ({ orderId: (await shopOrder(ask)).id }) },
  BusinessOrderList: { as: OWNER, params: { shopType: 1 } },
  BusinessSipping: { as: OWNER, params: shopOrder },
  EmptyPage: { as: CAPTAIN, params: signUpCode },
  OrderRemark: { as: OWNER, params: shopOrder },
  RecommendOrder: { as: OWNER },
  BusinessLogin: { as: OWNER, params: { loginType: 0 } },

  // merchant/goods
  ChangePrice: { as: OWNER, params: { id: 212 } },
  GoodsDetail: { as: OWNER, params: { id: 1 } },
  GoodsEdit: { as: OWNER, params: { id: 1 } },
  GoodsManagement: { as: OWNER },
  GoodsSku: { as: OWNER, via: { url: '/GoodsEdit?id=1', press: /规格:5斤装,10斤装,/ } },
  ModifyInventory: { as: OWNER, params: { id: 1 } },
  ModifyPrice: { as: OWNER, params: { id: 1 } },
  PosterUpload: { as: OWNER, params: { id: 1 } },
  ProductVideoUpload: { as: OWNER, params: { id: 1 } },
  ProductApplyDetail: { as: OWNER, params: { id: 1, selectionApplyId: 12 } },
  ProductApplyList: { as: OWNER, params: { id: 12 }, stored: keptOffers },
  PromotionData: { as: OWNER, params: { id: 1 } },
  SalesVolume: { as: OWNER },
  SelectProductApply: { as: OWNER },
  SelectProductList: { as: OWNER },
  StoreLevel: { as: OWNER },
  StoreRanking: { as: OWNER },

  // merchant/store
  ActivityList: { as: CLERK },
  ApplicationStatus: { as: CAPTAIN },
  BasicInformation: { as: OWNER, params: { id: 1, afterSalePhone: '13700000001' } },
  BusinessActivities: { as: CLERK, params: { id: 4 } },
  Certification: { as: OWNER },
  Cooperation: { params: { shopType: 0 } },
  MyShop: { as: OWNER },
  ShopInformation: { as: OWNER },
  ShopName: { as: OWNER, params: { id: 1, shopName: '禾田农场' } },
  SoreManagement: { as: OWNER },
  StoreInformation: { as: CAPTAIN, params: { shopType: 0 } },
  StoreList: { as: CLERK },
  StoreSettings: { as: CLERK, params: { id: 401 } },
  CustomerClassification: { as: OWNER },
  CustomerEdit: { as: OWNER, params: { id: 20 } },
  CustomerList: { as: OWNER },

  // backoffice
  AdminHome: { as: OPERATOR },
  AdminKivoConfig: { as: OPERATOR },
  AdminConfigEdit: { as: OPERATOR, params: { id: 1, remark: '会员直推佣金比例', value: '0.2' } },
  AdminShopList: { as: OPERATOR },
  AdminShopInformation: { as: OPERATOR, params: { shopId: 101 } },
  AdminGoodsManagement: { as: OPERATOR, params: { type: SpuTypeEnum.ORDINARY } },
  AdminPriceEdit: { as: OPERATOR, params: { id: 203, auditStatus: 0 } },
  AdminBusinessOrderList: { as: OPERATOR, params: { shopType: 1 } },
  AdminBusinessOrderDetail: {
    as: OPERATOR,
    params: async (ask) => ({
      orderId: (await ask(adminOrder.getOrderPage, { status: OrderStatusEnum.PAID, pageNo: 1, pageSize: 1 })).data[0]!
        .id,
    }),
  },
  AdminBusinessAfterSaleList: { as: OPERATOR },
  AdminBusinessAfterSaleDetail: {
    as: OPERATOR,
    params: async (ask) => ({
      id: (await ask(adminAfterSale.getAfterSalePage, { pageNo: 1, pageSize: 1 })).data[0]!.id,
    }),
  },
};
