import type { Endpoint } from '@/shell/api/endpoint';
import type { AppRoutes } from '@/shell/navigation/route';
import { coin } from '@/shell/api/app/coin';
import { order } from '@/shell/api/app/order';
import { OrderListTypeEnum, OrderStatusEnum, ShopTypeEnum, SpuTypeEnum } from '@/widgets/enums';

/** Calls the sandbox as the one who is signed in: for ids that the seed hands out. */
export type Ask = <Request, Reply>(endpoint: Endpoint<Request, Reply>, data: Request) => Promise<Reply>;

export interface Visit<Params = object | undefined> {
  params?: Params | ((ask: Ask) => Promise<Params>);
  /** Whom the handle `phoneOf` signs in: the buyer when absent, nobody with null. */
  as?: string | null;
  /**
   * For a screen that takes its subject from the store: an address, and the button there that leads to the screen.
   * `before` is what must be tapped until that button works.
   */
  via?: { address: string; press: string; before?: [role: 'button' | 'checkbox', name: string][] };
}

export const BUYER = '13800000001';
const CAPTAIN = '13800000004';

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

/** What a route needs to show something. Every other registered route is opened by the buyer, without parameters. */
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
  InvoiceApply: { params: shippedOrder },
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

  // merchant/centre

  // merchant/goods

  // merchant/store

  // backoffice
};
