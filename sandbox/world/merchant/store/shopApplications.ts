import type { ShopApply } from '@/shell/api/app/user/shopApplication';
import { splitList } from '@/widgets/data/records';
import { ApplyShopType, ShopApplyAuditEnum } from '@/widgets/enums';
import { pictureUrl } from '../../../origin';
import { Refusal } from '../../../endpoints';
import { newId, lazyState, timeText } from '../../../state';
import type { User } from '../../account/accountRecord';
import { userOfPhone } from '../../account/accounts';
import { CAPTAIN } from '../../account/crowd';
import { shops, type KeptShop } from '../../catalogue/shops/shops';

const { EDIT, TO_AUDIT, PASS, REJECT } = ShopApplyAuditEnum;

const pictures = (...paths: string[]) => paths.map((path) => pictureUrl(`${path}.png`)).join();
const papers = () => ({
  licenseImage: pictures('resource/kivo/licence-upright'),
  permitImage: pictures('resource/kivo/permit'),
  idCardPositive: pictures('resource/kivo/id-card-front'),
  idCardBack: pictures('resource/kivo/id-card-back'),
  province: 330000,
  city: 330100,
  area: 330106,
  mergerName: '浙江省 杭州市 西湖区',
  isRead: 1,
});

const passed = (): ShopApply => ({
  id: 1,
  shopType: ApplyShopType.PRODUCER,
  auditStatus: PASS,
  name: '田小满',
  phone: '13800000002',
  tenantName: '杭州禾田农业有限公司',
  industryFirstId: 1,
  industrySecondId: 101,
  industryName: '零售百货,生鲜食品',
  typeId: 10101,
  typeName: '食品生鲜,水果蔬菜,时令水果',
  account: '6222020200000000002',
  bank: '中国工商银行',
  openBank: '杭州转塘支行',
  openName: '田小满',
  frontImage: pictures('front/red-apple-3'),
  environmentImage: pictures('front/red-apple-1', 'front/tangerine-2'),
  location: '转塘街道龙坞路66号',
  address: '龙坞茶镇',
  latitude: 30.1853,
  longitude: 120.0412,
  ...papers(),
});

const refused = (): ShopApply => ({
  id: 2,
  shopType: ApplyShopType.BUSINESS,
  auditStatus: REJECT,
  auditMessage: '开户名称与法人姓名不一致，请核对后重新提交',
  name: '何丰收',
  phone: '13800000004',
  tenantName: '丰收姐烘焙坊',
  industryFirstId: 3,
  industrySecondId: 303,
  industryName: '餐饮美食,烘焙甜品',
  typeId: 20203,
  typeName: '到店餐饮,饮品甜点,面包蛋糕',
  account: '6217000200000000004',
  bank: '中国建设银行',
  openBank: '杭州文三路支行',
  openName: '丰收姐',
  frontImage: pictures('front/croissant-1'),
  environmentImage: pictures('front/croissant-2'),
  location: '文三路398号一层',
  address: '文三数字生活街区',
  latitude: 30.2772,
  longitude: 120.1275,
  ...papers(),
});

/** By the id of their user. */
export const shopApplications = lazyState(
  () =>
    new Map([
      [2, passed()],
      [CAPTAIN, refused()],
    ]),
);

/** Replaces the user's application. Of its audit, the applicant can only ask for it. */
export function saveApplication(user: User, sent: ShopApply) {
  const kept = shopApplications().get(user.id) ?? { id: newId(), shopType: sent.shopType, auditStatus: EDIT };
  if (kept.auditStatus === TO_AUDIT) throw new Refusal('资料正在审核中，不能修改');
  if (kept.auditStatus === PASS) throw new Refusal('资料已审核通过，不能修改');
  if (sent.shopType !== kept.shopType) throw new Refusal('不能更改合作类型');
  const { auditStatus, auditMessage } = sent.auditStatus === TO_AUDIT ? ({ auditStatus: TO_AUDIT } as ShopApply) : kept;
  shopApplications().set(user.id, { ...sent, id: kept.id, auditStatus, auditMessage });
}

function shopOf(apply: ShopApply, boss: User): KeptShop {
  const front = apply.frontImage ?? '';
  return {
    id: newId(),
    bossId: boss.id,
    type: Number(apply.shopType),
    shopName: apply.tenantName ?? '',
    description: splitList(apply.typeName).at(-1) ?? '',
    trade: splitList(apply.industryName).at(-1),
    industryFirstId: Number(apply.industryFirstId),
    avatar: front,
    imageUrl: front,
    mainImage: front,
    imageList: [front, ...splitList(apply.environmentImage)].join(),
    phone: apply.phone,
    mergerName: apply.province ? splitList(apply.mergerName, ' ').join() : null,
    address: apply.location,
    longitude: apply.longitude || null,
    latitude: apply.latitude || null,
    businessEnd: '09:00',
    businessStart: '21:00',
    overallStar: 5,
    serviceStar: 5,
    environmentStar: 5,
    valueStar: 5,
    serviceRate: 0.1,
    createdAt: timeText(),
    updatedAt: timeText(),
  };
}

function underAudit(username: string) {
  const user = userOfPhone(username);
  const apply = user && shopApplications().get(user.id);
  if (!user || apply?.auditStatus !== TO_AUDIT) throw new Refusal('没有待审核的入驻申请');
  return { user, apply };
}

export const shopApplicationHandles = {
  /** The applicant becomes the boss of a new shop, whose id is the answer. */
  passShopApplication({ username }: { username: string }) {
    const { user, apply } = underAudit(username);
    const shop = shopOf(apply, user);
    apply.auditStatus = PASS;
    shops().push(shop);
    user.shopId = shop.id;
    return shop.id;
  },
  refuseShopApplication({ username, message = '资料不清晰，请重新上传' }: { username: string; message?: string }) {
    Object.assign(underAudit(username).apply, { auditStatus: REJECT, auditMessage: message });
  },
};
