import type { AnotherPayRecord } from '@/shell/api/app/afterPurchase';
import { clock, HOUR, lazyState, timeText } from '../../state';
import { crowd } from '../account/crowd';

const requests: [remark: string, status: number, amount: number, refunded?: number][] = [
  ['明前龙井 狮峰山核心产区绿茶 250克罐装', 0, 168],
  ['丝绒哑光口红 显白不拔干', 1, 69],
  ['赣南脐橙 带箱10斤', 3, 49.9, 12.5],
  ['法式碎花连衣裙 收腰显瘦 夏季新款', 2, 139, 139],
  ['无线静音鼠标 可充电', 1, 49.9],
  ['原切谷饲牛排套餐 家庭装10片 送黄油酱包', 1, 278],
  ['可水洗蜡笔 24色', 0, 26.9],
  ['麦饭石不粘平底锅', 1, 99],
  ['莱阳秋月梨 脆甜无渣9斤', 1, 45.8],
  ['室内外耐磨篮球 7号标准', 2, 79, 79],
  ['桂圆红枣枸杞茶 独立小包30袋', 1, 65.6],
  ['泰国椰青 4个装', 1, 46],
];

const friendPayments = lazyState(() =>
  requests.map(([remark, status, orderTotalAmount, refundAmount = 0], index): AnotherPayRecord => ({
    id: index + 1,
    orderUserAvatar: crowd()[index % 5]!.avatar,
    orderUserNickname: crowd()[index % 5]!.nickname!,
    status,
    remark,
    createdAt: timeText(clock.now() - (2.4 + index * 77.3) * HOUR),
    orderTotalAmount,
    refundAmount,
  })),
);

/** What others have asked a user to pay, the newest first. */
export const friendPaymentsOf = (userId: number) => (userId === 1 ? friendPayments() : []);
