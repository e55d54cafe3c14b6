/*
 * Serves areas, couriers and jobs to the app; the area level is made a number first, while `pid`
 * passes on as received.
 */
import { common as endpoints } from '@/shell/api/app/common';
import { answer, paged } from '../../endpoints';
import { areasOf } from '../../world/account/areas';
import { jobs } from '../../world/home/jobs';
import { couriers } from '../../world/checkout/orders/parcels';

export const common = answer(endpoints, {
  getAreaList: ({ level, pid }) => areasOf(Number(level), pid),
  getLogisticsCompanyList: () => couriers,
  getJobPage: (page) => paged(jobs(), page),
});
