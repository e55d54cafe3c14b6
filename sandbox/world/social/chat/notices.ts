/*
 * Makes up the notices of a catalogue by repeating a few templates, with times counted back from
 * the sandbox's clock.
 */
import type { ShopAnnouncementRow } from '@/shell/api/app/shop';
import { clock, HOUR, timeText } from '../../../state';

type Notice = [title: string, content: string, button: string, page: string, query?: object];

/** By `NoticeEnum`. */
const notices: Notice[][] = [
  [
    ['发货时效提醒', '请在买家付款后 48 小时内发货，超时将影响店铺评分。', '查看规则', 'article', { id: 28 }],
    ['平台服务协议更新', '平台服务协议已更新，请及时阅读，继续经营即视为同意。', '阅读协议', 'article', { id: 6 }],
    ['账户安全提示', '平台不会以任何理由索要验证码或支付密码，请勿向他人透露。', '了解详情', 'article', { id: 35 }],
  ],
  [
    ['您有新的订单', '买家已付款，请尽快安排发货。', '查看商品', 'home/productDetail', { spuId: 1 }],
    ['买家已确认收货', '货款将在售后期结束后结算到店铺余额。', '查看商品', 'home/productDetail', { spuId: 2 }],
    ['收到新的评价', '买家给出了五星好评，快去看看吧。', '查看商品', 'home/productDetail', { spuId: 3 }],
  ],
  [
    ['商品审核通过', '您提交的商品已通过审核并上架。', '查看商品', 'home/productDetail', { spuId: 4 }],
    ['库存不足提醒', '有商品库存低于 10 件，请及时补货。', '查看商品', 'home/productDetail', { spuId: 5 }],
  ],
  [
    ['好物节开始报名', '报名商品可获得首页推荐位，名额有限，先到先得。', '查看活动', 'customPage', { id: 10 }],
    ['商家课堂', '三分钟学会拍出让人想下单的商品主图。', '去学习', 'article', { id: 101 }],
  ],
];
/**
 * Rows per catalogue, by the same index as the templates.
 */
const counts = [23, 18, 14, 12];

/** What the platform has told every shop, the newest first. */
export function noticesOf(catalog: number): ShopAnnouncementRow[] {
  // An unknown catalogue gets length 0 below, so the remainder by zero is not reached.
  const kinds = notices[catalog] ?? [];
  // Rounding down keeps the times the same for calls within one hour. Row 1 of catalogue 2 lies
  // 33.37 hours before it.
  const hour = Math.floor(clock.now() / HOUR) * HOUR;
  return Array.from({ length: counts[catalog] ?? 0 }, (_, at) => {
    // Row 4 of catalogue 0 repeats its second template.
    const [title, content, button, page, query] = kinds[at % kinds.length]!;
    // JSON leaves out the query when a template has none.
    const path = JSON.stringify({ path: `/pages/${page}`, query });
    return {
      updatedAt: timeText(hour - (at * 31.37 + catalog) * HOUR),
      announcement: { title, content, button, path },
    };
  });
}
