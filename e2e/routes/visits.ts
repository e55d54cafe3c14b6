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
  via?: { address: string; press: string | RegExp; before?: [role: 'button' | 'checkbox', name: string][] };
}

export const BUYER = '13800000001';
const OPERATOR = 'admin';
export const CAPTAIN = '13800000004';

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
      address: '/ShopSpuDetail?spuId=472',
      before: [
        ['button', '立即预约'],
        ['checkbox', '15:00 预约'],
      ],
      press: '立即报名',
    },
  },
  ConfirmOrder: { via: { address: '/OrderList', press: '去支付' } },
  ConfirmSuccess: { params: { type: SpuTypeEnum.EXCHANGE, price: 12.5 } },
  InvoiceAccountEdit: { params: { id: 3 } },
  InvoiceApply: { params: invoicedOrder },
  Logistics: { params: agreedAfterSale },
  LogisticsTrace: { params: shippedOrder },
  OrderDetail: { params: shippedOrder },
  ShopOrderDetail: { params: paidBooking },

  // wallet
  DirectCommission: { as: '13800000002' },
  IncomeDetail: { as: '13800000002', params: { businessType: 0 } },
  Revenue: { as: '13800000002' },
  Withdrawal: { as: '13800000002', params: { businessType: 0 } },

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
  VenueEdit: { as: '13800000004', params: { id: 1 } },
  VenueLook: { as: '13800000004', params: { id: 1 } },

  // social
  HomePage: { params: { userId: 2 } },
  HostIncome: { alwaysEmpty: true },
  Margin: { as: CAPTAIN },
  VideoDetail: { params: { id: 1 } },
  WindowPage: { params: { userId: 2 } },
  AnchorRoom: { as: CAPTAIN, params: { id: 1 } },
  Chat: { via: { address: '/History', press: /丰收姐/ } },
  NoticeSys: { as: '13800000002' },
  Room: { params: { id: 1 } },

  // merchant/centre
  BusinessAdmin: { as: '13800000002' },
  BusinessBill: { as: '13800000002' },
  BusinessIncomeDetail: { as: '13800000002' },
  BusinessWallet: { as: '13800000002' },
  BusinessWithdrawal: { as: '13800000002' },
  IndicatorDetails: { as: '13800000002' },
  MemberList: { as: '13800000002' },
  ShopSetting: { as: '13800000002' },
  BusinessAfterSaleDetail: { as: '13800000002', params: shopAfterSale },
  BusinessAfterSaleEdit: { as: '13800000002', params: shopAfterSale },
  BusinessAfterSaleList: { as: '13800000002' },
  BusinessOrderDetail: { as: '13800000002', params: async (ask) => ({ orderId: (await shopOrder(ask)).id }) },
  BusinessOrderList: { as: '13800000002', params: { shopType: 1 } },
  BusinessSipping: { as: '13800000002', params: shopOrder },
  EmptyPage: { as: CAPTAIN, params: signUpCode },
  OrderRemark: { as: '13800000002', params: shopOrder },
  RecommendOrder: { as: '13800000002' },
  BusinessLogin: { as: '13800000002', params: { loginType: 0 } },

  // merchant/goods
  ChangePrice: { as: '13800000002', params: { id: 212 } },
  GoodsDetail: { as: '13800000002', params: { id: 1 } },
  GoodsEdit: { as: '13800000002', params: { id: 1 } },
  GoodsManagement: { as: '13800000002' },
  GoodsSku: { as: '13800000002', via: { address: '/GoodsEdit?id=1', press: /规格:5斤装,10斤装,/ } },
  ModifyInventory: { as: '13800000002', params: { id: 1 } },
  ModifyPrice: { as: '13800000002', params: { id: 1 } },
  PosterUpload: { as: '13800000002', params: { id: 1 } },
  ProductVideoUpload: { as: '13800000002', params: { id: 1 } },
  ProductApplyDetail: { as: '13800000002', params: { id: 1, selectionApplyId: 12 } },
  ProductApplyList: { as: '13800000002', params: { id: 12 }, stored: keptOffers },
  PromotionData: { as: '13800000002', params: { id: 1 } },
  SalesVolume: { as: '13800000002' },
  SelectProductApply: { as: '13800000002' },
  SelectProductList: { as: '13800000002' },
  StoreLevel: { as: '13800000002' },
  StoreRanking: { as: '13800000002' },

  // merchant/store
  ActivityList: { as: '13800000003' },
  ApplicationStatus: { as: CAPTAIN },
  BasicInformation: { as: '13800000002', params: { id: 1, afterSalePhone: '13700000001' } },
  BusinessActivities: { as: '13800000003', params: { id: 4 } },
  Certification: { as: '13800000002' },
  Cooperation: { params: { shopType: 0 } },
  MyShop: { as: '13800000002' },
  ShopInformation: { as: '13800000002' },
  ShopName: { as: '13800000002', params: { id: 1, shopName: '禾田农场' } },
  SoreManagement: { as: '13800000002' },
  StoreInformation: { as: CAPTAIN, params: { shopType: 0 } },
  StoreList: { as: '13800000003' },
  StoreSettings: { as: '13800000003', params: { id: 401 } },
  CustomerClassification: { as: '13800000002' },
  CustomerEdit: { as: '13800000002', params: { id: 20 } },
  CustomerList: { as: '13800000002' },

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
