/*
 * Runs the bargain deals: lists the products on offer, opens a buyer's attempt on one variant and
 * lets friends take money off it, throwing a Refusal where a rule forbids the step. startBargain
 * puts a new record at the front of the shared bargainRecords list, findBargain hands out that
 * same live object, and helpBargain changes it through cut. toldBargain turns a stored record into
 * what a viewer gets. Expiry is worked out on reading from createdAt and validTime, so no step has
 * to close old records.
 */
import type { BargainActivity, BargainHelp, BargainRecordDetail } from '@/shell/api/app/marketing';
import type { ActivityFilters, Sku } from '@/shell/api/app/product';
import { DecimalMath } from '@/shell/money';
import { parseTime } from '@/widgets/data/time';
import { SpuTypeEnum } from '@/widgets/enums';
import { pictureUrl } from '../../origin';
import { Refusal } from '../../endpoints';
import { clock, DAY, HOUR, newId, lazyState, timeText } from '../../state';
import type { User } from '../account/accountRecord';
import { findUser } from '../account/accounts';
import {
  activities,
  dealProducts,
  dealStock,
  isRunning,
  sortDeals,
  type BargainActivity as Activity,
} from './activities';
import { nicknames } from './demoReviews';
import { findSku, findSpu } from './goods';
import { neatPrice } from './productRecord';

/** One buyer's attempt to have a price cut. */
interface BargainRecord extends Omit<BargainRecordDetail, 'nickname' | 'avatar' | 'helperCount' | 'hasBargain'> {
  /** The newest first. Those of people outside the demo have no `userId`. */
  helps: (BargainHelp & { userId?: number })[];
}

/**
 * Capped at the price itself, so rounding cannot push the lowest price below zero.
 */
const mostOff = (price: number, { maxRate }: Activity) => Math.min(price, neatPrice(price * maxRate));

/** What runs comes first, then what is still to come. */
export function bargainRows(filters: ActivityFilters): BargainActivity[] {
  // toSorted makes a copy, which leaves the order of the shared activities alone. Between two that
  // both run, or both don't, the later start comes first.
  const rows = activities()
    .bargains.toSorted((a, b) => Number(isRunning(b)) - Number(isRunning(a)) || b.startTime.localeCompare(a.startTime))
    .flatMap((bargain) =>
      dealProducts(bargain.spuIds, filters).map(({ spu }): BargainActivity => {
        const { id: activityId, startTime, endTime, helperCount } = bargain;
        const minPrice = DecimalMath.sub(spu.minPrice, mostOff(spu.minPrice, bargain));
        const { sales, left } = dealStock(activityId, spu.id);
        // Activity 12 with product 29 gets the id 12029; ids stay distinct while product ids are
        // below 1000. minDiscount is the share of the price that remains, not the part taken off.
        return {
          id: activityId * 1000 + spu.id,
          spuId: spu.id,
          activityId,
          spuName: spu.name,
          mainImage: spu.mainImage,
          originalPrice: spu.minPrice,
          minPrice,
          minDiscount: minPrice / spu.minPrice,
          activity: { startTime, endTime, helperCount },
          bargainSku: { sales, stock: left },
        };
      }),
    );
  return sortDeals(rows, filters);
}

/**
 * Lacks id and createdAt, which both callers add. The limits are fixed here, so a later change of
 * the activity doesn't alter a bargain under way.
 */
const newRecord = (userId: number, sku: Sku, count: number, activity: Activity) => ({
  userId,
  spuId: sku.spuId,
  skuId: sku.id,
  activityId: activity.id,
  spuName: findSpu(sku.spuId)!.name,
  mainImage: sku.image || sku.mainImage,
  specValues: sku.specValues,
  shopType: sku.type,
  skuPrice: sku.price,
  // The checkout sells one piece of a local shop's deal.
  count: sku.type === SpuTypeEnum.SHOP ? 1 : count,
  bargainAmount: 0,
  maxBargainAmount: mostOff(sku.price, activity),
  maxHelperCount: activity.helperCount,
  status: 0,
  validTime: DAY,
  helps: [],
});

/** Takes off an uneven share of what is open; the last friend takes off the rest. */
function cut(record: BargainRecord, friend: Omit<BargainRecord['helps'][number], 'id' | 'bargainAmount'>) {
  const open = DecimalMath.sub(record.maxBargainAmount, record.bargainAmount);
  const turn = record.helps.length;
  // Must be at least 1, or the division below breaks; helpBargain refuses a full record before it
  // gets here.
  const friendsLeft = record.maxHelperCount - turn;
  // Between 0.6 and 1.39, and repeatable for a given id and turn. Record 1 without helps gets 0.6
  // + 31 / 100 = 0.91: with 60 open and 6 friends left the cut is 10 * 0.91 = 9.1.
  const luck = 0.6 + ((record.id * 31 + turn * 53) % 80) / 100;
  const bargainAmount = friendsLeft === 1 ? open : DecimalMath.format((open / friendsLeft) * luck, 2);
  record.bargainAmount = DecimalMath.add(record.bargainAmount, bargainAmount);
  record.helps.unshift({ ...friend, id: record.id * 100 + turn, bargainAmount });
  return bargainAmount;
}

/**
 * The rows go by rising hoursAgo, since the list keeps their order. The fourth is closed by its
 * status, the last by its age: 70 hours against a validTime of one day.
 */
const demo: [userId: number, skuId: number, activityId: number, hoursAgo: number, helps: number, status: number][] = [
  [1, 2901, 12, 3, 3, 0],
  [2, 4701, 12, 5, 2, 0],
  [1, 40801, 14, 9, 11, 0],
  [1, 3801, 12, 18, 5, 1],
  [1, 2201, 11, 70, 4, 0],
];

/** The newest first. */
export const bargainRecords = lazyState(() =>
  demo.map(([userId, skuId, activityId, hoursAgo, helps, status], index) => {
    // Counts minutes from the start of the bargain: in the first row the helps come 13, 26 and 39
    // minutes after it.
    const at = (minutes: number) => timeText(clock.now() - (hoursAgo - minutes / 60) * HOUR);
    const activity = activities().bargains.find(({ id }) => id === activityId)!;
    const record: BargainRecord = {
      ...newRecord(userId, findSku(skuId)!, 1, activity),
      id: index + 1,
      status,
      createdAt: at(0),
    };
    for (let turn = 1; turn <= helps; turn++) {
      const avatar = pictureUrl(`avatar/${((index + turn + 2) % 12) + 1}.png`);
      // Uses the same cut as a real help, so bargainAmount agrees with the helps.
      cut(record, { avatar, nickname: nicknames[index * 4 + turn]!, createdAt: at(turn * 13) });
    }
    return record;
  }),
);

export function findBargain(id: number | string) {
  const record = bargainRecords().find((one) => one.id === Number(id));
  if (!record) throw new Refusal('砍价记录不存在');
  return record;
}

/** A record as somebody sees it. */
export function toldBargain({ helps, ...record }: BargainRecord, viewer: User | undefined): BargainRecordDetail {
  const { nickname = '', avatar = '' } = findUser(record.userId) ?? {};
  // Tells whether the viewer has helped, not whether the bargain is theirs.
  const hasBargain = !!viewer && helps.some(({ userId }) => userId === viewer.id);
  return { ...record, nickname, avatar, helperCount: helps.length, hasBargain };
}

const isOpen = ({ status, createdAt, validTime }: BargainRecord) =>
  !status && parseTime(createdAt)!.getTime() + validTime > clock.now();

/** A buyer's open bargain for a variant. */
export function bargainRecordOf(userId: number, skuId: number) {
  const record = bargainRecords().find((one) => one.userId === userId && one.skuId === skuId && isOpen(one));
  return record && toldBargain(record, undefined);
}

/** Returns the id of the record. */
export function startBargain(userId: number, sku: Sku, count: number, activityId: number): number {
  const activity = activities().bargains.find(({ id }) => id === activityId);
  if (!activity?.spuIds.includes(sku.spuId) || !isRunning(activity)) throw new Refusal('砍价活动未开始或已结束');
  // Tested before newId and the insert, so a refused start leaves nothing behind. Closed and
  // expired records don't block a new attempt.
  if (bargainRecordOf(userId, sku.id)) throw new Refusal('该商品已有进行中的砍价');
  const id = newId();
  bargainRecords().unshift({ ...newRecord(userId, sku, count, activity), id, createdAt: timeText() });
  return id;
}

/** Returns what the friend has taken off. */
export function helpBargain(record: BargainRecord, { id: userId, nickname = '', avatar = '' }: User): number {
  if (!isOpen(record)) throw new Refusal('砍价已结束');
  if (record.userId === userId) throw new Refusal('不能帮自己砍价');
  if (record.helps.some((help) => help.userId === userId)) throw new Refusal('您已经帮好友砍过价了');
  if (record.helps.length >= record.maxHelperCount) throw new Refusal('砍价名额已满');
  return cut(record, { userId, nickname, avatar, createdAt: timeText() });
}
