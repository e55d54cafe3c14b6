/*
 * Makes up waybill numbers and the journey of a parcel. Nothing is stored per stop: the trace is
 * worked out from the shipping time and the clock at every call, so a parcel moves on as time
 * passes.
 */
import { randomInt } from 'node:crypto';
import type { CourierTrace, Order } from '@/shell/api/app/order';
import { splitList } from '@/widgets/data/records';
import { clock, HOUR, timeText } from '../../../state';

export const couriers = [
  { code: 'SF', name: '顺丰速运' },
  { code: 'ZTO', name: '中通快递' },
  { code: 'YTO', name: '圆通速递' },
  { code: 'YD', name: '韵达速递' },
  { code: 'STO', name: '申通快递' },
  { code: 'JD', name: '京东快递' },
  { code: 'JTSD', name: '极兔速递' },
  { code: 'EMS', name: 'EMS' },
  { code: 'DBL', name: '德邦快递' },
  { code: 'OTHER', name: '其他' },
];

/**
 * The upper bound is exclusive, so there are always 13 digits, with a prefix for SF alone.
 */
export const newWaybill = (courier: string) => (courier === 'SF' ? 'SF' : '') + String(randomInt(1e12, 9e12));

export const PARCEL_HOURS = 31;

/** Where a parcel has been until now. */
export function traceOf({ logisticsCompany, logisticsNumber, orderAddress }: Order, shippedAt: number): CourierTrace {
  // Expects province, city and area in this order; missing parts become empty text. Where province
  // and city are equal, the station names the place once.
  const [province = '', city = '', area = ''] = splitList(orderAddress?.mergerName);
  const way: [hours: number, state: number, station: string][] = [
    [0, 1, '【商家仓库】快件已由快递员揽收'],
    [4, 1, '【始发分拨中心】快件已发往下一站'],
    [19, 2, `【${city}转运中心】快件已到达${province === city ? '' : province}${city}`],
    [28, 2, `【${area}营业点】快递员正在为您派送，请保持电话畅通`],
    [PARCEL_HOURS, 3, '快件已签收，签收人：本人。感谢使用，期待再次为您服务'],
  ];
  // Shipped 20 hours ago, a parcel has passed the stops at 0, 4 and 19 hours, so the state is 2.
  // `OTHER` has no stops and falls back to state 0.
  const been = logisticsCompany === 'OTHER' ? [] : way.filter(([hours]) => shippedAt + hours * HOUR <= clock.now());
  return {
    ShipperCode: logisticsCompany ?? '',
    LogisticCode: logisticsNumber ?? '',
    Reason: been.at(-1)?.[2] ?? '暂无轨迹信息',
    State: been.at(-1)?.[1] ?? 0,
    Traces: been.map(([hours, , AcceptStation]) => ({
      AcceptStation,
      AcceptTime: timeText(shippedAt + hours * HOUR),
    })),
  };
}
