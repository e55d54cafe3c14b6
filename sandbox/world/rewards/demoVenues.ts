import type { Venue } from '@/shell/api/app/meeting';
import { MeetingStatusEnum, VerifyStatusEnum } from '@/widgets/enums';
import { pictureUrl } from '../../origin';
import { daysAgo, HOUR, newId, timeText } from '../../state';
import { CAPTAIN, FIRST_OF_CROWD } from '../account/crowd';
import { places } from '../catalogue/shops/places';
import { newHashId } from '../checkout/orders/orderRecord';

export interface KeptSignUp {
  id: number;
  hashId: string;
  userId: number;
  status: number;
  verifyStatus: number;
  createdAt: string;
}
export interface KeptVenue extends Omit<Venue, 'currentCount' | 'distance' | 'isSignUp'> {
  hostId: number;
  /** The newest first. */
  signUps: KeptSignUp[];
}

export const newSignUp = (userId: number, more?: Partial<KeptSignUp>): KeptSignUp => ({
  id: newId(),
  hashId: newHashId(),
  userId,
  status: MeetingStatusEnum.SIGN,
  verifyStatus: VerifyStatusEnum.NOT_VERIFY,
  createdAt: timeText(),
  ...more,
});

// title | description | picture | place | places | how many of the crowd came
const lines = `
新人成长训练营 | 从选品到分享，半天学会经营自己的小店 | graduation-cap | 黄龙体育中心 | 60 | 24
龙井春茶品鉴会 | 茶农现场炒茶，三款明前茶任你品 | teapot | 龙井村 | 20 | 12
直播带货实战沙龙 | 一线主播手把手教你开播，名额有限 | studio-microphone | 星光大道 | 8 | 8
会员亲子采摘日 | 带上孩子，一起到果园摘草莓 | strawberry | 西溪湿地 | 40 | 15
年度合伙人峰会 | 发布全年新品计划，表彰优秀团队 | trophy | 奥体中心 | 300 | 36
周末花艺体验课 | 做一束应季鲜花带回家，花材已备好 | bouquet | 植物园 | 12 | 11
手机摄影分享会 | 用手机拍出让人想买的商品图 | camera | 小河直街 | 30 | 9
产地好物试吃会 | 二十款新品抢先尝，好不好吃你说了算 | pot-of-food | 河坊街 | 50 | 21
手冲咖啡入门课 | 认识三种豆子，亲手冲一杯 | hot-beverage | 大兜路 | 16 | 6
西湖晨跑交流会 | 五公里轻松跑，结束后一起吃早餐 | running-shoe | 断桥残雪 | 25 | 7
社群运营读书会 | 共读一本书，聊聊怎样留住老顾客 | books | 玉泉校区 | 18 | 5
江畔露营音乐夜 | 帐篷、晚风和民谣，会员可带一位朋友 | guitar | 城市阳台 | 80 | 18
`;
const districts: Record<string, number> = { 上城区: 330102, 拱墅区: 330105, 西湖区: 330106, 滨江区: 330108 };
const hosts = [CAPTAIN, 2, CAPTAIN, CAPTAIN, CAPTAIN, 1];

const cancelled = { status: MeetingStatusEnum.CANCEL };
const writtenOff = { verifyStatus: VerifyStatusEnum.VERIFIED };
/** The buyer's sign-ups, by the venue's id. */
const buyers: Record<number, Partial<KeptSignUp>> = { 2: {}, 4: cancelled, 5: {}, 8: writtenOff };

export const demoVenues = () =>
  lines
    .trim()
    .split('\n')
    .map((line, index): KeptVenue => {
      const [title = '', description = '', icon, address = '', limit, guests] = line.split(' | ');
      const { poiaddress, latlng } = places.find(({ poiname }) => poiname === address)!;
      const district = poiaddress.slice(0, 3);
      const id = index + 1;
      const start = new Date(daysAgo(-2 - index)).setHours(index % 2 ? 14 : 9, 30, 0);
      const came = (at: number) => ({ createdAt: timeText(daysAgo(0.1 + index * 0.3 + at * 0.07)) });
      const signUps = Array.from({ length: Number(guests) }, (_, at) =>
        newSignUp(FIRST_OF_CROWD + index * 3 + at, {
          ...came(at + 1),
          ...(id === 1 && [{}, writtenOff, {}, cancelled, {}][at % 5]),
        }),
      );
      if (buyers[id]) signUps.unshift(newSignUp(1, { ...came(0), ...buyers[id] }));
      return {
        id,
        hostId: hosts[index % hosts.length]!,
        title,
        description,
        verifyUserPhone: '13800000004',
        limitCount: Number(limit),
        startTime: timeText(start),
        endTime: timeText(start + 3 * HOUR),
        mainImage: pictureUrl(`venue/${icon}.png`),
        province: 330000,
        city: 330100,
        area: districts[district],
        mergerName: `浙江省,杭州市,${district}`,
        address,
        longitude: latlng.lng,
        latitude: latlng.lat,
        createdAt: timeText(daysAgo(4.2 + index)),
        signUps,
      };
    });
