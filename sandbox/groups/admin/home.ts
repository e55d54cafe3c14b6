import { shop } from '@/shell/api/admin/shop';
import { web } from '@/shell/api/admin/web';
import { AfterSaleStatusEnum, DetailTime, OrderStatusEnum, OrderTypeEnum } from '@/widgets/enums';
import { answer, paged, Refusal } from '../../endpoints';
import { clock } from '../../state';
import { accounts } from '../../world/account/accounts';
import { distributionSettings } from '../../world/backoffice/distribution';
import { shops } from '../../world/catalogue/shops/shops';
import { afterSales } from '../../world/checkout/aftersale/afterSales';
import type { KeptOrder } from '../../world/checkout/orders/orderRecord';
import { orders } from '../../world/checkout/orders/orders';
import { startOf, within } from '../../world/periods';

const awaitsShipment = ({ orderType, status, logisticsNumber }: KeptOrder) =>
  orderType === OrderTypeEnum.ONLINE_EXPRESS && status === OrderStatusEnum.PAID && !logisticsNumber;

const requestsIn = (wanted: number) => afterSales().filter(({ status }) => status === wanted).length;

/** Days count from today, which is 0. */
const ordersOfDay = (day: number) => orders().filter(within(DetailTime.DAY_DETAIL, clock.now(), day)).length;
const usersSince = (day: number) =>
  accounts().users.filter(({ joinedAt }) => joinedAt >= startOf(DetailTime.DAY_DETAIL, clock.now(), day)).length;

export const adminHome = answer(
  { ...web, ...shop },
  {
    getHomeStatistics: () => ({
      waitDelivery: orders().filter(awaitsShipment).length,
      afterSale: requestsIn(AfterSaleStatusEnum.PROCESSING),
      returnConfirm: requestsIn(AfterSaleStatusEnum.CONFIRM),
      yesterdayUser: usersSince(-1) - usersSince(0),
      totalUser: accounts().users.length,
      weekUser: usersSince(-6),
      yesterdayOrder: ordersOfDay(-1),
      todayOrder: ordersOfDay(0),
    }),

    getKivoConfigList: ({ pageNo, pageSize }) =>
      paged(distributionSettings(), { pageNo: Number(pageNo), pageSize: Number(pageSize) }).data,
    modifyKivoConfig({ id, name, remark, value }) {
      const setting = distributionSettings().find((one) => one.id === Number(id));
      if (!setting) throw new Refusal('配置不存在');
      Object.assign(setting, { name, remark, value });
      return null;
    },

    getShopPage({ title = '', pageNo, pageSize }) {
      const found = shops().filter(({ shopName }) => shopName.includes(title.trim()));
      return { ...paged(found, { pageNo, pageSize }), pageNo, pageSize };
    },
  },
);
