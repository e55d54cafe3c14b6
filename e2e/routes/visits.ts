import type { Endpoint } from '@/shell/api/endpoint';
import type { AppRoutes } from '@/shell/navigation/route';
import { order } from '@/shell/api/app/order';
import { OrderListTypeEnum, OrderStatusEnum, SpuTypeEnum } from '@/widgets/enums';

/** Calls the sandbox as the one who is signed in: for ids that the seed hands out. */
export type Ask = <Request, Reply>(endpoint: Endpoint<Request, Reply>, data: Request) => Promise<Reply>;

export interface Visit<Params = object | undefined> {
  params?: Params | ((ask: Ask) => Promise<Params>);
  /** Whom the handle `phoneOf` signs in: the buyer when absent, nobody with null. */
  as?: string | null;
  /** For a screen that takes its subject from the store: an address, and the button there that leads to the screen. */
  via?: { address: string; press: string };
}

export const BUYER = '13800000001';

async function shippedOrder(ask: Ask) {
  const query = { orderType: OrderListTypeEnum.USER, status: OrderStatusEnum.COMMENT, pageNo: 1, pageSize: 1 };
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
  CustomPage: { params: { id: 10 } },
  Zone: { params: { zoneId: 1 } },

  // catalogue
  CommentList: { params: { spuId: 1 } },
  ProductDetail: { params: { spuId: 1 } },

  // checkout
  Address: { params: { id: 1 } },
  ConfirmOrder: { via: { address: '/OrderList', press: '去支付' } },
  ConfirmSuccess: { params: { type: SpuTypeEnum.EXCHANGE, price: 12.5 } },
  LogisticsTrace: { params: shippedOrder },
  OrderDetail: { params: shippedOrder },

  // wallet

  // membership

  // rewards

  // social

  // merchant/centre

  // merchant/goods

  // merchant/store

  // backoffice
};
