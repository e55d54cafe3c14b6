import type {
  SelectionApply,
  SelectionApplyRequest,
  SelectionOffer,
  SelectionProduct,
} from '@/shell/api/app/selection';
import type { Id } from '@/shell/api/endpoint';
import { splitList } from '@/widgets/data/records';
import { ValidationPatterns } from '@/widgets/data/validation';
import { ProductApplyDetailList, ProductApplyEnum } from '@/widgets/enums';
import { pictureUrl, videoUrl } from '../../../origin';
import { Refusal } from '../../../endpoints';
import { daysAgo, newId, lazyState, timeText } from '../../../state';

const { PENDING, PASS, REJECT } = ProductApplyEnum;

interface KeptApplication extends SelectionApply {
  userId: number;
}

const branches = '赣南 烟台 阿克苏 丹东 蒲江 奉节 洛川 库尔勒 平和 会理 茂名 三亚'.split(' ');

/** The newest first. The second demo user has twelve, of which the current one was refused. */
const applications = lazyState(() =>
  branches.map((branch, index): KeptApplication => {
    const refused = index % 4 === 0;
    return {
      id: branches.length - index,
      userId: 2,
      shopName: '山野鲜果集',
      company: `${branch}禾田农业发展有限公司`,
      name: '田小满',
      phone: '13800000002',
      returnAddress: '江西省赣州市果园路18号',
      auditStatus: refused ? REJECT : PASS,
      remark: refused ? '公司名称与营业执照不一致，请核对后重新提交' : '资料齐全，欢迎提交商品',
      updatedAt: timeText(daysAgo(2.3 + index * 17.1)),
    };
  }),
);

const products = lazyState((): SelectionProduct[] => [
  {
    id: 1,
    selectionApplyId: branches.length,
    title: '丹东红颜草莓 3斤礼盒装',
    imageList: [1, 2, 3].map((view) => pictureUrl(`goods/strawberry-${view}.png`)).join(),
    supplyPrice: 32.5,
    stock: 2000,
    otherPlatformPrices: 59.9,
    status: 1,
    remark: '请寄两箱样品',
    description: '单果25克以上，清晨采摘，当天冷链发出。每盒约48颗。',
    video: videoUrl('fruit'),
  },
]);

export const applicationsOf = (userId: number) => applications().filter((one) => one.userId === userId);

/** The current one without an id. */
function ownApplication(userId: number, id?: Id) {
  const found = applicationsOf(userId).find((one) => id === undefined || one.id === Number(id));
  if (!found) throw new Refusal(id === undefined ? '请先提交选品申请' : '选品申请不存在');
  return found;
}

const drop = (application: KeptApplication) => void applications().splice(applications().indexOf(application), 1);

/** Filed again, a refused application becomes the current one and loses its reply. */
export function fileApplication(userId: number, request: SelectionApplyRequest) {
  const { shopName, company, name, phone, returnAddress } = request;
  if (!company || !name || !phone || !returnAddress) throw new Refusal('请填写完整的申请资料');
  if (applicationsOf(userId)[0]?.auditStatus === PENDING) throw new Refusal('您的申请正在审核中，请勿重复提交');
  const old = request.id ? ownApplication(userId, request.id) : undefined;
  if (old?.auditStatus === PASS) throw new Refusal('申请已通过，无需重新提交');
  if (old) drop(old);
  const fields = { shopName, company, name, phone, returnAddress };
  applications().unshift({ ...fields, id: old?.id ?? newId(), userId, auditStatus: PENDING, updatedAt: timeText() });
}

export const deleteApplication = (userId: number, id: Id) => drop(ownApplication(userId, id));

export function offersOf(userId: number, selectionApplyId?: Id) {
  const { id } = ownApplication(userId, selectionApplyId);
  return products().filter((product) => product.selectionApplyId === id);
}

export function ownOffer(userId: number, id: Id) {
  const found = products().find((product) => product.id === Number(id));
  if (!found || !applicationsOf(userId).some((one) => one.id === found.selectionApplyId))
    throw new Refusal('选品不存在');
  return found;
}

function readPrice(text: string) {
  if (!ValidationPatterns.float_2.test(text)) throw new Refusal('价格格式有误');
  return Number(text);
}

function readOffer(userId: number, { imageList, supplyPrice, stock, selectionApplyId }: SelectionOffer) {
  if (!imageList) throw new Refusal('请上传商品图片');
  if (!/^\d+$/.test(stock)) throw new Refusal('库存必须是整数');
  const { id } = ownApplication(userId, selectionApplyId);
  return { imageList, supplyPrice: readPrice(supplyPrice), stock: Number(stock), selectionApplyId: id };
}

/** All or none. A product that comes again is known by its first picture, and keeps its state unless it has changed. */
export function sendOffers(userId: number, list: SelectionOffer[] = []) {
  if (!list.length) throw new Refusal('请先添加商品');
  for (const offer of list.map((one) => readOffer(userId, one))) {
    const { supplyPrice, stock } = offer;
    const known = offersOf(userId, offer.selectionApplyId).find(
      ({ imageList }) => splitList(imageList)[0] === splitList(offer.imageList)[0],
    );
    if (!known) products().push({ ...offer, id: newId(), status: PENDING });
    else if (known.supplyPrice !== supplyPrice || known.stock !== stock)
      Object.assign(known, { supplyPrice, stock, status: PENDING, remark: null });
  }
}

/** Absent fields are cleared, and the product waits for its audit again. */
export function saveOffer(userId: number, offer: SelectionOffer & { id?: Id }) {
  const old = offer.id ? ownOffer(userId, offer.id) : undefined;
  const { title, description, video, otherPlatformPrices = '' } = offer;
  const saved = {
    ...readOffer(userId, { ...offer, selectionApplyId: offer.selectionApplyId ?? old?.selectionApplyId }),
    title,
    description,
    video,
    otherPlatformPrices: readPrice(otherPlatformPrices),
    status: PENDING,
    remark: null,
  };
  if (old) Object.assign(old, saved);
  else products().push({ ...saved, id: newId() });
}

const deciding =
  (auditStatus: number, usual: string) =>
  ({ id, remark = usual }: { id: number; remark?: string }) => {
    const application = applications().find((one) => one.id === id && one.auditStatus === PENDING);
    if (!application) throw new Refusal('没有待审核的选品申请');
    Object.assign(application, { auditStatus, remark, updatedAt: timeText() });
  };

export const selectionHandles = {
  passSelectionApply: deciding(PASS, '资料齐全，欢迎提交商品'),
  refuseSelectionApply: deciding(REJECT, '资料不完整，请补充后重新提交'),
  /** `status` is a key of `ProductApplyDetailList`. */
  auditSelectionProduct({ id, status, remark }: { id: number; status: number; remark?: string }) {
    const product = products().find((one) => one.id === id);
    if (!product || !ProductApplyDetailList[status]) throw new Refusal('选品或状态不存在');
    Object.assign(product, { status, remark });
  },
};
